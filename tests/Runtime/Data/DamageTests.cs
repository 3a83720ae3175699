/*
 * Damages saved files in many ways and checks that the next start recovers a consistent profile.
 * The tests save through SavedGame, overwrite a file with PlayerFiles or TestGame.Damage, restart,
 * and compare balances and records with what an earlier save held. Two small profiles add a table
 * that throws while reading and one that throws while writing. All of them run on the one TestGame
 * in game.Test, where expected log lines are announced and failures are collected.
 */
using System.Text;

namespace Fairground.Runtime.Tests;

/// <summary>A disk can do anything to a file. The player must not pay for it.</summary>
public sealed class DamageTests : IDisposable
{
    const string Path = "resources.json";
    const int FramesToLoad = 20;

    readonly SavedGame game = new();
    /// <summary>
    /// A fixed seed gives the same damages in each run, so a failure can be repeated.
    /// </summary>
    readonly Random random = new(1);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_thousand_damaged_files_cost_no_table()
    {
        // Each expected line must be announced before the damage that provokes it.
        foreach (var fault in (string[])["resources.json is damaged", "Can't convert"])
            game.Test.Expect(fault);
        game.Start();
        SavedGame.Balance("resources.gold").Set(1234);
        game.Restart();
        var good = PlayerFiles.Read(Path)!;
        // Taken in turn by i % 7, so each kind is tried 142 or 143 times with different random
        // places.
        Func<string, string>[] damages = [Cut, TurnBit, ChangeType, Enlarge, Nest, RepeatId, AddUnknown];
        for (var i = 0; i < 1000; i++)
        {
            // The game itself has written nonsense, into the newer of the two saves.
            Put(good);
            // The good text was saved just before and so becomes the older save, the one to fall
            // back on when this newer one can't be read.
            Put(damages[i % damages.Length](good));
            game.Test.Restart(kill: true);
            game.Begin();
            game.Test.Frames(FramesToLoad);
            var balances = game.Profile.Resources;
            // Equal counts mean that no two records share an id, which RepeatId tries to bring
            // about. Both designed resources must be there whatever the file said.
            Assert.Equal(balances.Items.Count, balances.DictionaryId.Count);
            Assert.Superset(new HashSet<string>(["resources.gold", "resources.gems"]), balances.Dictionary.Keys.ToHashSet());
            // Only these two have a certain outcome. A cut file can't be parsed, so the older save
            // is used, and unknown keys are skipped. The others may leave a readable file with a
            // different amount in it.
            if (damages[i % damages.Length] == Cut || damages[i % damages.Length] == AddUnknown)
                Assert.Equal(1234, game.Gold);
        }
    }

    [Fact]
    public void Whatever_the_disk_does_to_a_file_the_player_has_the_gold_or_the_thing()
    {
        game.Test.Expect("is damaged");
        game.Design(new ReferenceLongs { ["longs.sessions"] = new() });
        game.Start();
        string[] files = [Path, "longs.json", "bools.json", "list"];
        // In turn: cut short at a random length, zeros of the same length, one bit turned in the
        // middle byte, and another file's whole content. The last is valid JSON, so parsing alone
        // can't tell that it is wrong.
        Func<byte[], byte[]>[] damages =
        [
            content => content[..random.Next(content.Length)],
            content => new byte[content.Length],
            content => [.. content.Select((value, place) => place == content.Length / 2 ? (byte)(value ^ 1) : value)],
            // One that is right in itself.
            content => Encoding.UTF8.GetBytes(PlayerFiles.Read("strings.json")!),
        ];
        var things = 0L;
        foreach (var damage in damages)
        {
            foreach (var file in files)
            {
                // Two saves per round, so there is an undamaged one behind the one that gets
                // damaged. In the first round they hold 1 thing with 990 gold and 2 things with
                // 980.
                for (var purchases = 0; purchases < 2; purchases++)
                {
                    ReferenceType.Longs.GetData<DataLong>("longs.sessions")!.Set(++things);
                    SavedGame.Balance("resources.gold").Set(1000 - 10 * things);
                    // Thing and gold are kept in different files but saved together, and so must
                    // be restored together.
                    game.Profile.SaveImmediate();
                    game.Test.Frames(1);
                }
                TestGame.Damage(file, damage);
                game.Restart(kill: true);
                // Damage to any one file takes back exactly the last purchase. The first round
                // ends at 1 thing and 990 gold, the next buys up to 3 and falls back to 2 and 980.
                things--;
                Assert.Equal((things, 1000 - 10 * things), (ReferenceType.Longs.GetData<DataLong>("longs.sessions")!.Value, game.Gold));
            }
        }
    }

    /// <summary>A table that is easily upset.</summary>
    sealed class DataMoods() : DataTable<DataBool>(ReferenceType.Floats)
    {
        /// <summary>
        /// Throws only after the base has taken in the records, so the loader meets a table that is
        /// already half filled. Null data, as when nothing is saved, passes.
        /// </summary>
        public override void Extract(Dictionary<string, object?>? data)
        {
            base.Extract(data);
            if (data is not null && (string)data["mood"]! != "good")
                throw new InvalidOperationException("Not today.");
        }

        /// <summary>
        /// Writes the mood that Extract insists on; without it the table could not read its own
        /// file.
        /// </summary>
        public override Dictionary<string, object?> Serialize() => base.Serialize().With("mood", "good");
    }

    internal sealed class MoodyProfile : ProfileBase
    {
        /// <summary>
        /// The table is declared with ReferenceType.Floats, which is why the tests find it in
        /// floats.json and not in a file called moods.
        /// </summary>
        public MoodyProfile() => Own("moods", new DataMoods());
    }

    [Fact]
    public void A_table_that_cannot_bear_its_file_gets_the_one_before()
    {
        using var moody = Moody();
        moody.Start();
        ReferenceType.Floats.GetData<DataBool>("floats.smile")!.Set(true);
        moody.Restart();
        game.Test.Expect("floats.json is damaged");
        // Still valid JSON, but Extract throws on it. This becomes the newer save, and the smile
        // has to come from the one before.
        PlayerFiles.Write("floats.json", PlayerFiles.Read("floats.json")!.Replace("good", "bad"));
        moody.Restart();
        Assert.True(ReferenceType.Floats.GetData<DataBool>("floats.smile")!.Value);
        Assert.Contains("loaded", moody.Heard);
        Assert.Contains("Not today", Assert.Single(game.Test.TakeFailures()).Text);
    }

    [Fact]
    public void Nor_does_it_cost_anybody_the_rest_of_the_older_single_file()
    {
        using var moody = Moody();
        moody.Begin();
        // Here a single file holds all tables and there is no older save. The moods fail, yet the
        // 50 gold must arrive, and the table still gets the one record its design asks for
        // although "items" is empty.
        BehaviourBase.Files!.PutIntoFile(FileType.Profile, JsonHelper.FromJSON("""
            {
                "resources": {"items": [{"id": "0", "refId": "resources.gold", "type": 1, "value": 50.0, "prevValue": 0.0}]},
                "moods": {"items": [], "mood": "bad"}
            }
            """));
        game.Test.Seconds(1);
        Assert.Contains("loaded", moody.Heard);
        Assert.Equal((50, 1), (moody.Gold, ReferenceType.Floats.GetDatas<DataMoods>()!.Items.Count));
        Assert.Contains("Not today", Assert.Single(game.Test.TakeFailures()).Text);
    }

    /// <summary>
    /// Builds a second SavedGame on the same TestGame, so lines and failures of the moody game are
    /// found through game.Test as well.
    /// </summary>
    SavedGame Moody()
    {
        var moody = new SavedGame(game.Test) { MakeProfile = static () => new MoodyProfile() };
        moody.Design(new ReferenceBools { Type = ReferenceType.Floats, ["floats.smile"] = new() });
        return moody;
    }

    /// <summary>A table that tells nothing before it is asked to.</summary>
    sealed class DataSecrets() : DataTable<DataBool>(ReferenceType.Floats)
    {
        /// <summary>
        /// Serialize throws until this is set. The test sets it at its end, before the using
        /// disposes the game.
        /// </summary>
        public bool Talks { get; set; }

        public override Dictionary<string, object?> Serialize() =>
            Talks ? base.Serialize() : throw new InvalidOperationException("Not a word.");
    }

    internal sealed class SecretiveProfile : ProfileBase
    {
        public SecretiveProfile() => Own("secrets", new DataSecrets());
    }

    [Fact]
    public void A_table_that_cannot_be_written_keeps_nobody_on_the_loading_screen()
    {
        using var secretive = new SavedGame(game.Test) { MakeProfile = () => new SecretiveProfile() };
        secretive.Design(new ReferenceBools { Type = ReferenceType.Floats });
        secretive.Start();
        Assert.Contains("loaded", secretive.Heard);
        Assert.Contains("Not a word", Assert.Single(game.Test.TakeFailures()).Text);
        ReferenceType.Floats.GetDatas<DataSecrets>()!.Talks = true;
    }

    /// <summary>
    /// Runs a frame after the write, so that two calls in a row make two saves.
    /// </summary>
    void Put(string text)
    {
        PlayerFiles.Write(Path, text);
        game.Test.Frames(1);
    }

    /// <summary>
    /// Next(length - 1) is at most length - 2, so at least two characters go and the outermost
    /// brace is never closed.
    /// </summary>
    string Cut(string text) => text[..random.Next(text.Length - 1)];

    /// <summary>
    /// Bytes that are no longer UTF-8 come back as replacement characters, so the result is a
    /// proper string in any case.
    /// </summary>
    string TurnBit(string text)
    {
        var bytes = Encoding.UTF8.GetBytes(text);
        bytes[random.Next(bytes.Length)] ^= (byte)(1 << random.Next(8));
        return Encoding.UTF8.GetString(bytes);
    }

    string ChangeType(string text) => ReplaceValue(text, new[] { "null", "true", "\"7\"", "7", "[]", "{}" }[random.Next(6)]);

    /// <summary>
    /// Between 10 and 499 nines, half of the time with a fraction: too long for a long from 19
    /// digits on, and beyond double at the far end.
    /// </summary>
    string Enlarge(string text) => ReplaceValue(text, "9".PadRight(random.Next(10, 500), '9') + (random.Next(2) == 0 ? ".5" : ""));

    string Nest(string text) => ReplaceValue(text, new string('[', 2000) + new string(']', 2000));

    /// <summary>
    /// Both numbers are drawn from 0 to 2. Drawing 1 and then 0 gives two records the id 0; drawing
    /// the same number twice changes nothing.
    /// </summary>
    string RepeatId(string text) => text.Replace($"\"id\": \"{random.Next(3)}\"", $"\"id\": \"{random.Next(3)}\"");

    /// <summary>
    /// The name is drawn once per call, and the unknown table goes in front of each "id" in the
    /// file.
    /// </summary>
    string AddUnknown(string text) => text.Replace("\"id\"", $"\"{random.Next()}\": {{\"a\": [1]}}, \"id\"");

    /// <summary>
    /// Relies on JSON written with one key per line, and needs at least one line with a value that
    /// doesn't open a list. The comma is kept: with "7", the line "value": 1234.0, becomes "value":
    /// 7, and the rest of the file stays as it was.
    /// </summary>
    string ReplaceValue(string text, string value)
    {
        var lines = text.Split('\n');
        var values = Enumerable.Range(0, lines.Length).Where(line => lines[line].Contains("\": ") && !lines[line].EndsWith('[')).ToList();
        var changed = values[random.Next(values.Count)];
        var end = lines[changed].EndsWith(',') ? "," : "";
        lines[changed] = lines[changed][..(lines[changed].IndexOf(": ") + 2)] + value + end;
        return string.Join('\n', lines);
    }
}
