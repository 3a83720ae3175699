/*
 * Measures loading, saving and a frame with a save for a table of 500 balances. The first two go
 * through Rounds.Compare against System.Text.Json and give a ratio; the third plays whole frames
 * and gives microseconds. Design resets the game, so whatever goes into a scene has to be added
 * after it.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Fairground.Bench;

/// <summary>A table of 500 balances, against the system's own JSON tree for the same text. The disk has no part in it.</summary>
static class SavedData
{
    const int Records = 500;

    static readonly JsonSerializerOptions indented = new() { WriteIndented = true };

    public static double MeasureLoading(int rounds)
    {
        var design = Design();
        var text = JsonHelper.ToJSON(Fill(design).Serialize());
        // JsonNode reads its values only when they are asked for, so Read visits each of them;
        // otherwise little more than the parsing would be timed.
        return Rounds.Compare(Fewer(rounds),
            () => new DataResources { Reference = design }.Load(JsonHelper.FromJSON(text)),
            () => Read(JsonNode.Parse(text)));
    }

    public static double MeasureSaving(int rounds)
    {
        var table = Fill(Design());
        var tree = JsonNode.Parse(JsonHelper.ToJSON(table.Serialize()))!;
        // The table is serialized anew in each round, while the tree was made beforehand and is
        // only written out.
        return Rounds.Compare(Fewer(rounds), () => JsonHelper.ToJSON(table.Serialize()), () => tree.ToJsonString(indented));
    }

    /// <summary>A whole frame in which everything has changed and is saved.</summary>
    public static double MeasureFrame(int rounds)
    {
        var profile = new ProfileBase();
        var tables = new ReferencesContainerBase { Tables = { Design() } };
        // A first start has much to say about files that aren't there.
        Log.Handler = static _ => { };
        Scenes.Main.Add(new SceneObject { new Files(), tables, profile });
        // These frames belong to the start and aren't timed; the balance is looked up only after
        // them.
        for (var i = 0; i < 100; i++)
            Rounds.PlayFrame();
        var balance = (DataResource)profile.Resources.Items[0];
        return Rounds.Time(Fewer(rounds), () =>
        {
            // The change to the first balance, the request to save and the frame are timed
            // together.
            balance.Increment(1);
            profile.SaveImmediate();
            Rounds.PlayFrame();
        });
    }

    /// <summary>
    /// 5000 rounds become 250. Below 20 one is left, since a median needs at least one time.
    /// </summary>
    static int Fewer(int rounds) => Math.Max(1, rounds / 20);

    static ReferenceResources Design()
    {
        Game.Reset();
        var design = new ReferenceResources();
        // Every second default has a fraction: 0, 1.5, 3, 4.5 and so on.
        for (var i = 0; i < Records; i++)
            design[$"resources.number{i}"] = new() { DefaultValue = i * 1.5 };
        return design;
    }

    static DataResources Fill(ReferenceResources design)
    {
        var table = new DataResources { Reference = design };
        table.Load((Dictionary<string, object?>?)null);
        return table;
    }

    /// <summary>
    /// Adds up numbers and the lengths of texts, so that each value is really read. A null counts
    /// as 0. The text may hold no true or false, as GetValue would throw when asked for a string
    /// there.
    /// </summary>
    static double Read(JsonNode? node) => node switch
    {
        JsonObject members => members.Sum(member => Read(member.Value)),
        JsonArray items => items.Sum(Read),
        JsonValue value when value.GetValueKind() == JsonValueKind.Number => value.GetValue<double>(),
        JsonValue value => value.GetValue<string>().Length,
        _ => 0,
    };
}
