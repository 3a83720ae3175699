namespace Fairground.World;

/// <summary>The sets of animations that units can have.</summary>
public enum AnimatorLogicType
{
    None = 0,
    RiflePack = 1,
    SoldierPack = 2,
    SimplePack = 3,
    Animation = 4,
    Noxhall = 5,
}
