namespace Fairground.Rookmere;

/// <summary>What belongs to units of the city, and knows their outfits.</summary>
public abstract class BehaviourGangs : BehaviourBase
{
    protected static DataUnitsPellix? DataUnits => Records.Skins.Data;
}
