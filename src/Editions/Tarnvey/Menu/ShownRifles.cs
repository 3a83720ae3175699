namespace Fairground.Tarnvey;

/// <summary>
/// The rifle that the player's marksman holds on the stand, where it is only a likeness. Into a match he takes a real one.
/// </summary>
static class ShownRifles
{
    const string Folder = "Models/Shown", Name = "Shown";

    static IEnumerable<string> Names => Rifles.All.Select(static rifle => rifle.Name);

    /// <summary>Waits in his hands until somebody wants to see it.</summary>
    public static SceneObject Place()
    {
        var place = new SceneObject(Name) { new WeaponModelSwitcher { Path = Folder } };
        place.Active = false;
        return place;
    }

    public static void Show(SceneObject unit, bool value)
    {
        if (unit.Descendant(Name) is not { } place)
            return;
        // Both hands take hold of whatever comes.
        if (value && place.Get<ISender>() is { } switcher)
            switcher.AddSubscriber(unit.GetBelow<IKController>());
        place.Active = value;
    }

    [Template(Folder + "/Primary/Rifles/*", Names = nameof(Names))]
    static SceneObject? Make(string name)
    {
        if (Rifles.Find(name) is not { } rifle)
            return null;
        SceneObject left = new("LeftHand", RifleModels.Forend), right = new("RightHand", RifleModels.Grip);
        return new()
        {
            new ModelWeapon
            {
                WeaponClass = WeaponClass.SniperRifle,
                IKElements =
                {
                    new IKElement { Goal = IKGoal.LeftHand, TargetPosition = left.Transform },
                    new IKElement { Goal = IKGoal.RightHand, TargetPosition = right.Transform },
                },
            },
            RifleModels.Of(rifle),
            left,
            right,
        };
    }
}
