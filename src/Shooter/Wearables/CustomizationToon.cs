namespace Fairground.Shooter;

/// <summary>
/// What a unit looks like. The things right below its root that are called after a part of the body are the choices for that
/// part, and all of it that has a texture wears the same skin. The player's own choices last; others come as chance will have it.
/// </summary>
public sealed class CustomizationToon : BehaviourBase, ISubscriber
{
    readonly List<ICustomizationSlot> slots = [];
    readonly List<Texture> skins = [];
    Texture? skin;

    int currentSkin = -1;

    /// <summary>By default the unit itself.</summary>
    public Transform Root { get => field.Alive() ?? Transform; set; } = null!;

    public List<CustomizeType> CustomizationParameters { get; } =
        [CustomizeType.Head, CustomizeType.Body, CustomizeType.Extra, CustomizeType.Legs];

    public IReadOnlyList<ICustomizationSlot> Slots => slots;

    public bool Inited => slots.Count > 0;

    /// <summary>It is the player's own.</summary>
    [NotAuthored]
    public bool IsMine { get; private set; }

    [NotAuthored]
    public string Description { get => $"[CustomizationToon] {Name}"; set => Object.Name = value; }

    /// <summary>Whoever makes the unit says whose it is, and what there is to wear.</summary>
    public void SetValues(IReadOnlyCollection<Texture> newSkins, bool mine)
    {
        IsMine = mine;
        skins.AddRange(newSkins);
        Log.Told($"{Name} - set skins: {newSkins.Count}", this);
        if (newSkins.Count > 0)
            SetSkin(SavedSkin);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (!IsMine)
            return;
        if (message == Message.NextSkin)
            NextSkin(parameters.Int());
        else if (message == Message.InitSlots)
            TellLook();
    }

    public void NextSkin(int direction)
    {
        currentSkin += direction;
        if (currentSkin < 0)
            currentSkin = skins.Count - 1;
        else if (currentSkin >= skins.Count)
            currentSkin = 0;
        SetSkin(currentSkin);
    }

    public void SetSkin(int index)
    {
        if (skins.Count == 0)
        {
            Log.Error($"{Name} - Skins count is 0!", this);
            return;
        }
        (skin, currentSkin) = (skins[index], index);
        foreach (var part in Root.Object.GetAllBelow<MeshDrawer>(alsoInactive: true))
        {
            if (part.Material.Texture is not null)
                part.OwnMaterial.Texture = skin;
        }
        Log.Told("SkinSet", this);
        if (!IsMine)
            return;
        StaticType.UI.Reaction(Message.SkinSet, skin);
        SaveKey.Skin.SetSaved(index);
    }

    /// <summary>Finds the parts and what there is to choose for each.</summary>
    public void Init()
    {
        slots.Clear();
        foreach (var parameter in CustomizationParameters)
        {
            if (FindSlot(parameter) is { } slot)
                slots.Add(slot);
        }
        foreach (var slot in slots)
        {
            if (IsMine)
                slot.Load();
            else
                slot.Randomize();
        }
        // By now all parts are there.
        if (skins.Count > 0)
            SetSkin(IsMine ? SavedSkin : Chance.Range(0, skins.Count));
        if (IsMine)
            TellLook();
    }

    int SavedSkin => SaveKey.Skin.GetSaved(0) is var saved && saved >= 0 && saved < skins.Count ? saved : 0;

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        if (!Inited)
            Init();
    }

    void TellLook()
    {
        StaticType.UI.Reaction(Message.ItemsInited, slots);
        if (skin is not null)
            StaticType.UI.Reaction(Message.SkinSet, skin);
    }

    CustomizationSlot? FindSlot(CustomizeType parameter)
    {
        CustomizationSlot? slot = null;
        foreach (var child in Root.Object.Children)
        {
            if (!child.Name.Contains($"{parameter}", StringComparison.OrdinalIgnoreCase))
                continue;
            slot ??= new CustomizationSlot(parameter, IsMine);
            slot.Add(new CustomizationItem(child.Name.ToLowerInvariant(), child), child.Active);
        }
        return slot;
    }
}
