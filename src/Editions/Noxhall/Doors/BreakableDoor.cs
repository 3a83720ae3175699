namespace Fairground.Noxhall;

/// <summary>Who smashes a door sees how far he has come, and has done it when it breaks.</summary>
public sealed class BreakableDoor : BehaviourBase
{
    public SimpleHPSystem? Life { get; set; }

    public InteractiveSimpleProcessorObjectEnabler? Work { get; set; }

    protected override void OnStart()
    {
        Life?.OnChangeHPCallback += hp => Work?.OnChangePercent(hp);
        Life?.OnDeathCallback += () => Work?.SetCompleted();
    }
}
