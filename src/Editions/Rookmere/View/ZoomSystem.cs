/*
 * Decides between the usual and the wide view, on a timer and at once when the player's own unit
 * enters or leaves a car. UpdateZoom compares the answer with the last one in zoomout and sends
 * Message.Zoom only on a change, so the camera's zoom routine isn't restarted at every check.
 */
namespace Fairground.Rookmere;

/// <summary>Steps back while the player drives or holds a gun that carries far.</summary>
public sealed class ZoomSystem : SceneSystem
{
    const float SecondsApart = 0.2f;

    /// <summary>Seconds that its bullets fly.</summary>
    const float FarShot = 0.7f;

    bool zoomout;

    /// <summary>
    /// Keeps the unit it found until that is no longer alive, then searches again at the next read;
    /// null while no unit is the player's.
    /// </summary>
    UnitComponent? MyUnit { get => field.Alive() ?? (field = FindMyUnit()); set; }

    protected override void Join()
    {
        Hear(CarComponent.OnEnter, OnCarChange);
        Hear(CarComponent.OnLeave, OnCarChange);
        Run(Check());
    }

    public void GameStart() => Tell(false);

    void OnCarChange(CarComponent car, UnitComponent unit)
    {
        if (unit == MyUnit)
            UpdateZoom();
    }

    IEnumerator<Wait> Check()
    {
        while (true)
        {
            UpdateZoom();
            yield return Wait.Seconds(SecondsApart);
        }
    }

    void UpdateZoom()
    {
        if (MyUnit is not { } unit)
            return;
        var wanted = unit.PController?.InCar == true || unit.Weapon()?.Item?.ItemConfig is WeaponConfig { Distance: > FarShot };
        if (wanted == zoomout)
            return;
        zoomout = wanted;
        Tell(wanted);
    }

    static void Tell(bool isOut) => StaticType.UI.Reaction(Message.Zoom, isOut ? 1f : 0f);

    static UnitComponent? FindMyUnit()
    {
        foreach (var unit in UnitComponent.Items)
        {
            if (unit.PController?.IsMine == true)
                return unit;
        }
        return null;
    }
}
