namespace Fairground.Valdren;

/// <summary>One stage, as the designers have it.</summary>
public sealed class ReferenceStageValdren : Reference
{
    /// <summary>What one hears of the place.</summary>
    public SoundGetter SoundEvent { get; set; } = Ambience.Of(Ambience.Grass);

    [Saved("isDefault")]
    public bool IsDefault { get; set; }

    [Saved("backgroundImagePath")]
    public string BackgroundImagePath { get; set; } = "BGImages/bg_default";

    [Saved("backgroundSmokeImagePath")]
    public string BackgroundSmokeImagePath { get; set; } = "BGImages/bg_smoke_default";

    /// <summary>The scenery of the menu behind which this stage waits.</summary>
    public string MenuTemplate { get; set; } = "Prefabs/Stages/stage.mainmenu";

    /// <summary>What the last chest holds.</summary>
    public ReferenceLootBox Reward { get; set; } = new();

    /// <summary>The stretches that it is made of, in their order: see <see cref="Pieces"/>.</summary>
    public string Way { get; init; } = "Stroll";

    /// <summary>From 1 to 5.</summary>
    public int Boss { get; init; } = 1;

    /// <summary>What he takes more than others of his kind.</summary>
    public int BossHits { get; init; }

    /// <summary>Each boss keeps somebody else.</summary>
    public AllyTypeValdren Ally => (AllyTypeValdren)Boss;

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("reward", Reward.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data.Extract<Dictionary<string, object?>>("reward") is { } reward)
            Reward.Deserealize(reward);
    }
}

/// <summary>All stages in their order. From the start of the cycle on they come again and again.</summary>
public sealed class ReferenceStagesValdren() : ReferenceTable<ReferenceStageValdren>(ReferenceType.Stages)
{
    public int StartCycle { get; set; } = 6;
}
