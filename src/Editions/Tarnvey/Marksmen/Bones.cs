namespace Fairground.Tarnvey;

/// <summary>The parts of a marksman, by whose names others find them.</summary>
static class Bones
{
    /// <summary>Falls and gets up as a whole.</summary>
    public const string Body = "Figure";

    public const string Hips = "Hips", Head = "Head", ArmL = "ArmL", ArmR = "ArmR", LegL = "LegL", LegR = "LegR";

    /// <summary>What he wears. Others put something else there.</summary>
    public const string Hat = "Helmet", Scarf = "Neck", Pack = "Bags";

    /// <summary>Where he holds his weapon.</summary>
    public const string Weapon = "WeaponContainer";

    /// <summary>Where one aims who wants to be sure.</summary>
    public const string Chest = "Chest";

    /// <summary>What a camera follows that looks over his shoulder.</summary>
    public const string View = "CameraPoint";

    /// <summary>From the hips up to the top, and from the soles to the hips.</summary>
    public const float Leg = 0.64f;
}
