/*
 * Shows a bar with the player's remaining life while he is imprisoned, checking his state each
 * frame.
 */
namespace Fairground.Noxhall;

/// <summary>Tells a prisoner how much of his life is left.</summary>
public sealed class LifeLeft : BehaviourBase
{
    Clamper? life;

    public SceneObject Face { get; set; } = null!;

    public BarGauge Bar { get; set; } = null!;

    [NotAuthored]
    public string Description { get => $"[LifeLeft] {Name}"; set => Object.Name = value; }

    static Clamper? LifeOfPlayer =>
        GameManager?.Current?.Transform.Object.GetBelow<ISettingsContainer>(alsoInactive: true)?.GetSetting(SettingName.Life);

    protected override void OnUpdate()
    {
        var isCaged = GameManager?.Me is { State: PlayerState.Imprisoned };
        // Face.Active still holds the last frame's state, so the search below the unit runs only
        // when imprisonment begins or ends.
        if (Face.Active != isCaged)
            life = LifeOfPlayer;
        Face.Active = isCaged;
        if (isCaged)
            Bar.Value = life?.Percent ?? 0;
    }
}
