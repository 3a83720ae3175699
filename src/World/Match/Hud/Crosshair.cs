using System.Numerics;

namespace Fairground.World;

/// <summary>Opens with every shot and closes again. Through a sight one sees another.</summary>
public sealed class Crosshair : BattlePanelBase
{
    float currentValue;

    public Image? Image { get; set; }

    /// <summary>The most that it opens.</summary>
    public float DumpForce { get; set; } = 1;

    /// <summary>So many shots open it fully.</summary>
    public float DumpDelta { get; set; } = 5;

    /// <summary>How much it closes in a second.</summary>
    public float DumpTime { get; set; } = 0.5f;

    protected override string Title => $"[Crosshair] {Name}";

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Zoom)
            Image?.Object.Active = !parameters.Get<bool>();
        else if (message == Message.Shot && DumpDelta > 0)
            currentValue = MathF.Min(DumpForce, currentValue + DumpForce / DumpDelta);
    }

    protected override void OnUpdate()
    {
        currentValue = MathF.Max(0, currentValue - DumpTime * Time.Delta);
        Transform.LocalScale = new Vector3(1 + currentValue, 1 + currentValue, 0);
    }
}
