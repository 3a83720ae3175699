namespace Fairground.Fusemark;

public enum HeliState
{
    /// <summary>On its way here, or away.</summary>
    NoMove = 0,

    OnLand = 1,
    WaitOnAir = 2,

    /// <summary>It leaves its slot for the air.</summary>
    Relocating = 3,
}

/// <summary>The visitor's helicopter: its rotor turns whenever it doesn't stand.</summary>
public sealed class ItemUnitHelicopter : UIBase
{
    public SceneObject? HelicopterProp { get; set; }

    public void SetState(HeliState state)
    {
        ActivateProp(state != HeliState.OnLand);
        Get<Animator>()?.Fire(state == HeliState.OnLand ? "Stand" : "Hover");
    }

    protected override void OnDestroy() => Transform.StopAllTweens();

    public void ActivateProp(bool active) => HelicopterProp?.Active = active;
}
