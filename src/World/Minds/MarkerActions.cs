namespace Fairground.World;

/// <summary>Says that a bot attacks. What it does then, its brain knows: this one alone never ends. No game uses it yet.</summary>
public sealed class Attack : AIActionBase
{
    public override AIAction ActionType => AIAction.Attack;

    public override string ToString() => "{Action::Attack}";
}

/// <summary>The same for one who calls others. No game uses it yet.</summary>
public sealed class Alarm : AIActionBase
{
    public override AIAction ActionType => AIAction.Alarm;

    public override string ToString() => "{Action::Alarm}";
}
