namespace Fairground.Runtime;

/// <summary>One step of a tutorial: what it points at, and what it waits for.</summary>
public sealed class ReferenceTutorialStep : ReferenceBase, IGrade
{
    /// <summary>Its place in the tutorial.</summary>
    public long Level { get => Order; set => Order = value; }

    /// <summary>The name of what it points at.</summary>
    [Saved("item")]
    public string Item { get; set; } = "";

    /// <summary>The action that it waits for.</summary>
    [Saved("message")]
    public Message Message { get; set; } = Message.None;

    public Page Page { get; set; }

    /// <summary>How often that must happen.</summary>
    [Saved("count")]
    public long Count { get; set; } = 1;

    /// <summary>The size of the pointer.</summary>
    [Saved("scale")]
    public float Scale { get; set; } = 1;

    [Saved("getCase")]
    public bool GetCase { get; set; }

    [Saved("findUnit")]
    public bool FindUnit { get; set; }

    [Saved("findBox")]
    public bool FindBox { get; set; }

    /// <summary>Where the player goes on after the next start once this step is done; -1 is the next step.</summary>
    [Saved("stepToSave")]
    public long StepToSave { get; set; } = -1;

    [Saved("merge")]
    public bool Merge { get; set; }

    [Saved("character")]
    public bool Character { get; set; }

    [Saved("putIntoWay")]
    public bool PutIntoWay { get; set; }

    [Saved("showHand")]
    public bool ShowHand { get; set; } = true;

    [Saved("quickTransition")]
    public bool QuickTransition { get; set; }

    public bool HiddenStep { get; set; }
}

public sealed class ReferenceTutorialSteps() : ReferenceGradeTable<ReferenceTutorialStep>(ReferenceType.TutorialSteps)
{
    public override void Save(List<IReference> list)
    {
        base.Save(list);
        CountAnew();
    }

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        CountAnew();
    }

    // Whatever a dictionary says, they follow each other without a gap.
    void CountAnew()
    {
        foreach (var (index, step) in Records.Index())
            step.Order = index;
    }
}

/// <summary>Shows new players how to play, step by step.</summary>
public sealed class ReferenceTutorial : ReferenceBase
{
    [Saved("steps")]
    public ReferenceTutorialSteps Steps { get; } = [];

    public bool KeepPage { get; set; }

    /// <summary>It gives hints, and the player goes where he likes meanwhile.</summary>
    public bool IsFree { get; set; }
}

public sealed class ReferenceTutorials() : ReferenceTable<ReferenceTutorial>(ReferenceType.Tutorials);
