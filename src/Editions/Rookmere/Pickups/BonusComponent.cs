namespace Fairground.Rookmere;

/// <summary>Something that lies in the street until somebody walks over it.</summary>
public sealed class BonusComponent : MultipleComponentBase<BonusComponent>
{
    public static readonly Signal<BonusComponent, UnitComponent> OnTake = new();

    public BonusType Type { get; set; }

    /// <summary>Bots leave it to the player.</summary>
    public bool IgnoreBots { get; set; }
}
