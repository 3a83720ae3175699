/*
 * Shows one death as killer, picture and victim. KillLogPanel takes a line from its pool, fills it
 * through UpdateData and then lowers Alpha until the line goes back, so each call must overwrite
 * whatever the last death left.
 */
namespace Fairground.Rookmere;

/// <summary>One line of the list of the dead.</summary>
public sealed class KillLogItem : BehaviourBase
{
    public Label? KillerName { get; set; }

    public Label? KilledName { get; set; }

    public Image? KillIcon { get; set; }

    public CanvasGroup? CanvasGroup { get; set; }

    [NotAuthored]
    public float Alpha { set => CanvasGroup?.Alpha = value; }

    /// <summary>Water and the ring have no name.</summary>
    public void UpdateData(PlayerPellix? killer, PlayerPellix? dead, DamageConfig? kind)
    {
        Write(KillerName, killer);
        Write(KilledName, dead);
        KillIcon?.Picture = kind?.LogSprite is { } path ? ResourcesLoader?.Load<Picture>(path) : null;
        // Equal groups hide the killer's name, two nulls included. With no kind at all, only that
        // comparison decides.
        KillerName?.Object.Active = killer != dead && kind?.DamageType is not (DamageType.Water or DamageType.BattleRoyale);
    }

    static void Write(Label? name, PlayerPellix? player)
    {
        // Without a group the name is empty and white, which also clears a reused line.
        name?.Text = player?.Nick ?? "";
        name?.Tint = player?.Color.Lighter(0.25f) ?? Color.White;
    }
}
