namespace Fairground.Fusemark;

/// <summary>What the player has of this game.</summary>
public sealed class ProfileFusemark : ProfileBase
{
    public ProfileFusemark()
    {
        Own("units", new DataUnitsMerge());
        Own("slots", new DataSlots());
        Own("permanentBonuses", new DataPermanentBonuses());
        Own("timeWarps", new DataTimeWarps());
        Own("tutorials", new DataTutorials());
    }
}
