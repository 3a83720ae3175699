namespace Fairground.Fusemark;

public enum RandomBonusType
{
    /// <summary>The earning boost.</summary>
    Earning = 0,

    /// <summary>Golden boxes, as many as the setting Count says.</summary>
    GoldBox = 1,
}

/// <summary>A gift that the helicopter brings now and then.</summary>
public sealed class ReferenceRandomBonus : Reference
{
    const int GoldBox = 1;

    public RandomBonusType BonusType { get; set; }

    /// <summary>How often it comes, beside the others.</summary>
    public long Weight { get; set; } = 1;

    /// <summary>Seconds. No game uses it yet.</summary>
    public long ShowTime { get; set; } = 15;

    /// <summary>It doesn't come before; without one, from the beginning. No game uses it yet.</summary>
    public Requirement? Requirement { get; set; }

    public ReferencePriceResource Price { get; set; } = new();

    public ReferencePriceAds AdsPrice { get; set; } = new();

    // Keys of what the window says.

    public string Title { get; set; } = "label_golden_box";

    public string Text { get; set; } = "label_golden_box_exclaim";

    public string Info { get; set; } = "x4";

    public Settings Settings { get; set; } = new();

    /// <summary>The boost is begun by whoever has bought it.</summary>
    public void Activate()
    {
        for (var box = 0; BonusType == RandomBonusType.GoldBox && box < Settings.ValueOf(SettingName.Count); box++)
            BehaviourBase.CaseGenerator?.AddToQueue(GoldBox);
    }
}

public sealed class ReferenceRandomBonuses() : ReferenceTable<ReferenceRandomBonus>(ReferenceType.RandomBonuses)
{
    /// <summary>Seconds between two visits: anything between the bounds.</summary>
    public Clamper Period { get; set; } = new(0, 90, 120);

    /// <summary>How long the helicopter waits in the air for somebody who didn't want the gift at once.</summary>
    public RequirementTimeResource TimeBonus { get; set; } = new();
}
