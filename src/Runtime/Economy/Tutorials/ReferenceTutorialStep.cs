namespace Fairground.Runtime;

/// <summary>One step of a tutorial: what the tutorial's panel shows, and what it waits for.</summary>
public sealed class ReferenceTutorialStep : ReferenceBase
{
    /// <summary>Its place in the tutorial, from 0.</summary>
    public long Level => Order;

    /// <summary>The name of what the step points at.</summary>
    public string Item { get; set; } = "";

    /// <summary>The message that tells of the awaited action.</summary>
    public Message Message { get; set; } = Message.None;

    public Page Page { get; set; }

    /// <summary>How many actions complete the step.</summary>
    public long Count { get; set; } = 1;

    /// <summary>The pointer's.</summary>
    public float Scale { get; set; } = 1;

    public bool GetCase { get; set; }

    public bool FindUnit { get; set; }

    public bool FindBox { get; set; }

    /// <summary>Where the next start goes on once this step is done; -1 is the step after it.</summary>
    public long StepToSave { get; set; } = -1;

    public bool Merge { get; set; }

    /// <summary>The character speaks.</summary>
    public bool Character { get; set; }

    public bool PutIntoWay { get; set; }

    public bool ShowHand { get; set; } = true;

    public bool QuickTransition { get; set; }

    public bool HiddenStep { get; set; }

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("item", Item)
        .With("message", (long)Message)
        .With("count", Count)
        .With("scale", (double)Scale)
        .With("getCase", GetCase)
        .With("findUnit", FindUnit)
        .With("findBox", FindBox)
        .With("stepToSave", StepToSave)
        .With("merge", Merge)
        .With("character", Character)
        .With("putIntoWay", PutIntoWay)
        .With("showHand", ShowHand)
        .With("quickTransition", QuickTransition);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Item = data.Extract<string>("item") ?? "";
        Message = (Message)data.Extract<long>("message");
        Count = data.Extract<long>("count");
        Scale = (float)data.Extract<double>("scale");
        GetCase = data.Extract<bool>("getCase");
        FindUnit = data.Extract<bool>("findUnit");
        FindBox = data.Extract<bool>("findBox");
        StepToSave = data.Extract<long>("stepToSave");
        Merge = data.Extract<bool>("merge");
        Character = data.Extract<bool>("character");
        PutIntoWay = data.Extract<bool>("putIntoWay");
        ShowHand = data.Extract<bool>("showHand");
        QuickTransition = data.Extract<bool>("quickTransition");
    }
}
