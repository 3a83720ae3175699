namespace Fairground.Noxhall;

/// <summary>Each blow at a thing undoes a part of the work at it.</summary>
public sealed class Wear : BehaviourBase
{
    public SimpleHPSystem Life { get; set; } = null!;

    public InteractiveSimpleProcessor Work { get; set; } = null!;

    protected override void OnStart()
    {
        Life.OnChangeHPPercentCallback += Strike;
        Life.OnDeathCallback += () => Strike(0);
    }

    void Strike(float left)
    {
        Work.ForceTimer(left);
        Work.GetBelow<WorkVoice>()?.Strike();
    }
}
