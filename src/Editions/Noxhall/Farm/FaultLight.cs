/*
 * Remembers how the lamp below it looks on waking, then sets it anew at each update: amber while
 * the processor above reports work, otherwise as it was.
 */
namespace Fairground.Noxhall;

/// <summary>A red lamp that turns amber, and flickers, while somebody works below it.</summary>
public sealed class FaultLight : Component
{
    Lamp lamp = null!;
    Color usual;
    float strength;
    bool isWorkedOn;

    protected override void OnWake()
    {
        lamp = GetBelow<Lamp>()!;
        (usual, strength) = (lamp.Color, lamp.Strength);
        // Without a processor above, the lamp just keeps its usual look.
        if (GetAbove<InteractiveSimpleProcessor>() is not { } work)
            return;
        work.OnStartCallback += _ => isWorkedOn = true;
        work.OnCompleteStop += () => isWorkedOn = false;
    }

    protected override void OnUpdate()
    {
        lamp.Color = isWorkedOn ? Lantern.Amber : usual;
        // Swings between 0.7 and 1.7.
        lamp.Strength = isWorkedOn ? 1.2f + 0.5f * MathF.Sin((float)Time.Now * 14) : strength;
    }
}
