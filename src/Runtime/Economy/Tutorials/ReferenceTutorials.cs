namespace Fairground.Runtime;

/// <summary>The steps of one tutorial, in their order.</summary>
public sealed class ReferenceTutorialSteps() : ReferenceList<ReferenceTutorialStep>(ReferenceType.Tutorials)
{
    public override void Add(ReferenceTutorialStep step)
    {
        step.Order = Records.Count;
        base.Add(step);
    }

    /// <summary>Null beyond either end.</summary>
    public ReferenceTutorialStep? StepAt(long place) => place >= 0 && place < Records.Count ? Records[(int)place] : null;

    public override void Save(List<IReference> list)
    {
        base.Save(list);
        Number();
    }

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        Number();
    }

    public override IReference CreateItem(Dictionary<string, object?>? data) => new ReferenceTutorialStep().From(data);

    void Number()
    {
        for (var i = 0; i < Records.Count; i++)
            Records[i].Order = i;
    }
}

public sealed class ReferenceTutorial : ReferenceBase
{
    public ReferenceTutorialSteps Steps { get; init; } = [];

    /// <summary>Steps don't change the page.</summary>
    public bool KeepPage { get; set; }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("steps", Steps.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            Steps.Deserealize(data.Extract<Dictionary<string, object?>>("steps"));
    }
}

public sealed class ReferenceTutorials() : ReferenceTable<ReferenceTutorial>(ReferenceType.Tutorials)
{
    public override IReference CreateItem(Dictionary<string, object?>? data) => new ReferenceTutorial().From(data);
}
