namespace Fairground.Rookmere;

/// <summary>Makes a number larger for a while.</summary>
public abstract class BonusValue : BonusPellix
{
    public float Value { get; set; }

    /// <summary>What it is afterwards.</summary>
    public float DefaultValue { get; set; }

    protected override void Give(PlayerPellix taker, UnitComponent unit) =>
        taker.StartBonus(Type, Duration, Value * K, DefaultValue, Sprite, PermanentEffect);
}

/// <summary>Gives its taker a longer reach. No game uses it yet.</summary>
public sealed class BonusMagnet : BonusValue
{
    public BonusMagnet() => (Type, Value, DefaultValue) = ("magnet", 24, 8);
}

/// <summary>The same, not quite as long. No game uses it yet.</summary>
public sealed class BonusRadius : BonusValue
{
    public BonusRadius() => (Type, Value, DefaultValue) = ("radius", 16, 8);
}

/// <summary>Shoes: nobody catches who has them on.</summary>
public sealed class BonusSpeed : BonusValue
{
    public BonusSpeed() => (Type, Value, DefaultValue) = ("speed", 20, 10);
}

/// <summary>Whatever its word says. No game uses it yet.</summary>
public sealed class BonusUniversal : BonusPellix
{
    protected override void Give(PlayerPellix taker, UnitComponent unit) => taker.StartBonus(Type, Duration, Sprite, PermanentEffect);
}
