namespace Fairground.Rookmere;

/// <summary>A unit's tie to the group that it belongs to.</summary>
public sealed partial class Recruiter : BehaviourBase
{
    /// <summary>What moves the group's leader.</summary>
    public PController? PController { get; set; }
}
