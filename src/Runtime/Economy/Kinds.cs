namespace Fairground.Runtime;

/// <summary>
/// Makes the records of a family whose kinds go by words in their dictionaries. A game adds its own kinds in
/// <see cref="Edition.Begin"/>.
/// </summary>
public sealed class Kinds<T>(Dictionary<string, Func<T>> shared) : IPerRun where T : class, IReference
{
    readonly PerRun<Dictionary<string, Func<T>>> all = new(() => new(shared));

    public void Add(string word, Func<T> make) => all.Value[word] = make;

    /// <summary>Null for a word that nobody knows.</summary>
    public T? Make(string? word, Dictionary<string, object?>? data) =>
        word is not null && all.Value.TryGetValue(word, out var make) ? make().From(data) : null;
}
