namespace Fairground.Noxhall;

/// <summary>Names what draws somebody, in the table of priorities. No game uses it yet.</summary>
public sealed class AIPrioritySettingsBehaviour : BehaviourBase
{
    public ReferenceGetter Settings { get; set; } = new(ReferenceType.Priorities, "");

    public ReferenceAIPriority? GetRef() => Settings.GetRef<ReferenceAIPriority>();
}
