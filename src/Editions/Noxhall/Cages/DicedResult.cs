namespace Fairground.Noxhall;

/// <summary>Says how well somebody has done what has no small game yet.</summary>
public sealed class DicedResult : BehaviourBase
{
    public string Ability { get; set; } = "";

    public int Least { get; set; }

    public int Dice { get; set; }

    protected override void OnStart()
    {
        if (Get<InteractiveSimpleProcessor>() is { } work)
            work.OnComplete += actor => work.OnResult?.Invoke([work, ReferenceType.Abilities.GetRef<ReferenceAbility>(Ability), actor, Least + Chance.Range(0, Dice)]);
    }
}
