namespace Fairground.Noxhall;

/// <summary>Who is told what beside whom. The texts have these keys with ".context" and ".panel".</summary>
static class FarmHints
{
    const int Survivors = 0, Hunters = 1;

    /// <summary>Hangs on a unit and speaks about him.</summary>
    public static SceneObject OfUnit(int team)
    {
        var hint = new SceneObject("Hint")
        {
            new UnitHintSystem { Interactables = team == Survivors ? OfSurvivor : OfHunter },
            new SphereCollider { IsTrigger = true, Radius = 1.6f, Center = new(0, 1, 0) },
        };
        hint.Layer = FarmLayers.Thing;
        return hint;
    }

    /// <param name="isLater">It has to wait for something else.</param>
    public static SimpleHintSystem Of(string deed, InteractiveSimpleBehaviour thing, bool isLater) => new()
    {
        MainInteractable = new() { Key = $"hint.{deed}", Interactable = thing },
        InactiveKey = isLater ? $"hint.{deed}.later" : "",
        BusyKey = deed is "repair" or "switch" or "pump" ? $"hint.{deed}.busy" : "",
    };

    static List<PlayerStateWithKey> OfSurvivor =>
    [
        new("hint.knocked", PlayerState.Knocked, Hunters, Survivors, IsInReach: true),
        new("hint.friendDown", PlayerState.Knocked, Survivors, Survivors),
        new("hint.caged", PlayerState.Imprisoned, Survivors, Survivors),
        new("hint.lockedUp", PlayerState.Imprisoned, Hunters, Survivors),
    ];

    static List<PlayerStateWithKey> OfHunter => [new("hint.hunter", PlayerState.Normal, Survivors, Hunters)];
}
