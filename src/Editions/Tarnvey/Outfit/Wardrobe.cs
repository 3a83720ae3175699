namespace Fairground.Tarnvey;

/// <summary>
/// Dresses its unit: the player's own in what he has chosen, from the first moment on and whenever he changes his mind, all others
/// in whatever they have found.
/// </summary>
public sealed class Wardrobe : Component, ISubscriber
{
    static readonly WeaponSlot[] places = [WeaponSlot.Helmet, WeaponSlot.Neck, WeaponSlot.Bags];

    [NotAuthored]
    public string Description { get => $"[Wardrobe] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.WeaponChase && parameters.Get<IWeaponEntity>() is { } chosen && places.Contains(chosen.Slot))
            Wear(chosen);
        else if (message == Message.ToBattle && parameters.Get<IMapEntity>() is not null)
            ShownRifles.Show(Object, false);
    }

    /// <summary>Shows on him what he only thinks of, beside all that he has chosen; null for that alone.</summary>
    public void TryOn(IWeaponEntity? thing)
    {
        foreach (var place in places)
            Wear(place == thing?.Slot ? thing : Chosen(place));
    }

    protected override void OnStart()
    {
        var isMine = Get<CustomizationToon>() is { IsMine: true };
        foreach (var place in places)
            Wear(isMine ? Chosen(place) : Any(place));
        if (!isMine)
            return;
        this.Hear(StaticType.UI);
        ShownRifles.Show(Object, Get<IUnitController>() is null);
    }

    void Wear(IWeaponEntity? thing)
    {
        if (thing is null)
            return;
        Get<ItemModelSwitcher>()?.SetModel(thing.Slot, thing);
        GetBelow<LooseHat>()?.Fit();
    }

    static IWeaponEntity? Chosen(WeaponSlot place) =>
        StaticType.Profile.Instance<IProfile>()?.GetWeaponIdInSlot(place) is >= 0 and var id
            ? EntitiesContainer.Present?.GetWeaponByID(id)
            : null;

    static IWeaponEntity? Any(WeaponSlot place) =>
        EntitiesContainer.Present?.WeaponsEntities.Where(thing => thing.Slot == place).ToList().RandomElement();
}
