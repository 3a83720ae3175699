namespace Fairground.Runtime;

/// <summary>One step of a tutorial: what it points at, and what it waits for.</summary>
public sealed class ReferenceTutorialStep : ReferenceBase, IGrade
{
    /// <summary>Its place in the tutorial.</summary>
    public long Level { get => Order; set => Order = value; }

    /// <summary>The name of what it points at.</summary>
    public string Item { get; set; } = "";

    /// <summary>The action that it waits for.</summary>
    public Message Message { get; set; } = Message.None;

    public Page Page { get; set; }

    /// <summary>How often that must happen.</summary>
    public long Count { get; set; } = 1;

    /// <summary>The size of the pointer.</summary>
    public float Scale { get; set; } = 1;

    public bool GetCase { get; set; }

    public bool FindUnit { get; set; }

    public bool FindBox { get; set; }

    /// <summary>Where the player goes on after the next start once this step is done; -1 is the next step.</summary>
    public long StepToSave { get; set; } = -1;

    public bool Merge { get; set; }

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
        Message = data.Extract<Message>("message");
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

public sealed class ReferenceTutorialSteps() : ReferenceGradeTable<ReferenceTutorialStep>(ReferenceType.TutorialSteps)
{
    public override void Save(List<IReference> list)
    {
        base.Save(list);
        foreach (var (index, step) in Records.Index())
            step.Order = index;
    }
}

/// <summary>Shows new players how to play, step by step.</summary>
public sealed class ReferenceTutorial : ReferenceBase
{
    public ReferenceTutorialSteps Steps { get; } = [];

    public bool KeepPage { get; set; }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("steps", Steps.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            Steps.Deserealize(data.Extract<Dictionary<string, object?>>("steps"));
    }
}

public sealed class ReferenceTutorials() : ReferenceTable<ReferenceTutorial>(ReferenceType.Tutorials);
