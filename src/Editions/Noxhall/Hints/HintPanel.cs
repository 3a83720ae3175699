/*
 * Puts hint texts up at points of the world and takes them down. Reaction shows a text on
 * HintContextBegin and frees its row on HintContextEnd, while OnUpdate frees rows whose point is
 * gone. hintDict holds the rows in use, freeHints the hidden ones Take gives out again, and shown
 * remembers when each text came up, which keeps it from coming twice.
 */
namespace Fairground.Noxhall;

/// <summary>Says at things what can be done there, each hint once.</summary>
public sealed class HintPanel : BehaviourBase, ISubscriber
{
    /// <summary>Who had fewer seconds for a hint is given it again.</summary>
    const float ReadingTime = 1;

    readonly Dictionary<Transform, ItemHintInfo> hintDict = [];
    readonly List<ItemHintInfo> freeHints = [];
    readonly Dictionary<string, double> shown = [];

    /// <summary>Whether the player wants hints.</summary>
    public ReferenceGetter HintsResource { get; set; } = new(ReferenceType.Bools, Records.Hints.Id);

    [NotAuthored]
    public string Description { get => $"[HintPanel] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (parameters.Get<Transform>() is not { } point)
            return;
        if (message == Message.HintContextBegin && parameters.Str() is { } key)
        {
            var text = string.Format(key.Translate(), Input.NameOf(Key.E));
            // The finished text is the key, so a second thing with the same words stays silent
            // too.
            if (shown.TryAdd(text, Time.Now))
                Show(point, text);
        }
        else if (message == Message.HintContextEnd && hintDict.Remove(point, out var row))
        {
            // Looks up the text the row shows now. Put up at 10.0 and ended at 10.6, it is
            // forgotten and may return; ended at 11.5, it stays known.
            if (Time.Now - shown[row.Caption.Text] < ReadingTime)
                shown.Remove(row.Caption.Text);
            Free(row);
        }
    }

    protected override void OnStart()
    {
        if (HintsResource.GetData<DataBool>() is { Value: true })
            this.Hear(StaticType.UI);
    }

    // What a hint is about can go without a word.
    protected override void OnUpdate()
    {
        foreach (var (point, row) in hintDict)
        {
            if (point.IsAlive())
                continue;
            // A .NET Dictionary allows removal during its own loop; adding here would break the
            // enumeration.
            hintDict.Remove(point);
            Free(row);
        }
    }

    void Show(Transform point, string text)
    {
        // A point that already has a row keeps it and gets the new text. When Take gives null,
        // nothing is stored.
        if (!hintDict.TryGetValue(point, out var row) && (row = Take(point, text)) is not null)
            hintDict.Add(point, row);
        row?.UpdateItem(point, text);
        row?.Object.Active = true;
    }

    ItemHintInfo? Take(Transform point, string text)
    {
        freeHints.RemoveAll(static row => !row.IsAlive());
        if (freeHints.Count == 0)
            return UIItemType.ItemHintInfo.Create<ItemHintInfo>(Object, point, text);
        var row = freeHints[0];
        freeHints.RemoveAt(0);
        return row;
    }

    void Free(ItemHintInfo row)
    {
        if (!row.IsAlive())
            return;
        row.Object.Active = false;
        freeHints.Add(row);
    }
}
