/*
 * Checks QeltDictionary against the library's Dictionary under random writes, then pins down where
 * it differs: the slot order of its entries and the wording of its exceptions. The small ages
 * table is built anew for each test, since xUnit creates a fresh instance, so tests may change it
 * freely.
 */
namespace Fairground.Runtime.Tests;

public sealed class QeltDictionaryTests
{
    readonly QeltDictionary<string, int> ages = new() { { "Ann", 30 }, { "Bob", 40 }, { "Cid", 50 } };

    [Fact]
    public void It_holds_what_a_dictionary_of_the_library_holds()
    {
        // The fixed seed repeats the same run. A thousand possible keys over 20,000 steps make
        // overwrites, removals and re-adds frequent.
        var random = new Random(7);
        var (ours, theirs) = (new QeltDictionary<int, int>(), new Dictionary<int, int>());
        for (var i = 0; i < 20_000; i++)
        {
            var key = random.Next(-500, 500);
            if (random.Next(3) == 0)
                Assert.Equal(theirs.Remove(key), ours.Remove(key));
            else
                ours[key] = theirs[key] = i;
        }
        Assert.Equal(theirs.Count, ours.Count);
        Assert.Equal(theirs.OrderBy(pair => pair.Key), ours.OrderBy(pair => pair.Key));
        ours.Clear();
        Assert.Empty(ours);
        Assert.False(ours.ContainsKey(1));
    }

    [Fact]
    public void A_new_entry_takes_the_place_that_was_left()
    {
        // Only the key decides: the pair says 0 while 30 is stored, and it is still removed.
        Assert.True(ages.Remove(new KeyValuePair<string, int>("Ann", 0)));
        ages.Add("Dan", 60);
        Assert.Equal(["Dan", "Bob", "Cid"], ages.Keys);
        Assert.Equal(7, ages["Eve", 7]);
    }

    [Fact]
    public void What_goes_wrong_is_named()
    {
        Assert.Equal("Key already exists: Bob", Assert.Throws<ArgumentException>(() => ages.Add("Bob", 1)).Message);
        Assert.Equal("Eve", Assert.Throws<KeyNotFoundException>(() => ages["Eve"]).Message);
        Assert.Contains(
            "(3) is greater than the available space",
            Assert.Throws<ArgumentException>(() => ages.CopyTo(new KeyValuePair<string, int>[5], 3)).Message);
        // Three adds give version 3. Overwriting a value counts as a change too, so the next step
        // of the loop throws.
        var changed = Assert.Throws<InvalidOperationException>(() =>
        {
            foreach (var (name, age) in ages)
                ages[name] = age + 1;
        });
        Assert.Equal("Enumerator version 3 != Dictionary version 4", changed.Message);
    }
}
