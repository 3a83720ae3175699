using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>Beside each thing that the player's marksman wears there is a button, which leads to all others of its kind.</summary>
public sealed class WornButtons : UIBase, ISubscriber
{
    const string Template = "UI/Items/Worn";

    /// <summary>In metres.</summary>
    const float Away = 0.95f;

    const float Light = 0.5f, Larger = 1.12f;

    /// <summary>How far up from the bone that wears it.</summary>
    static readonly (string Part, ItemShopType Type, WeaponSlot Slot, float Up)[] things =
    [
        (Bones.Hat, ItemShopType.ItemHelmet, WeaponSlot.Helmet, 0.45f), (Bones.Scarf, ItemShopType.ItemNeck, WeaponSlot.Neck, 0.62f),
        (Bones.Pack, ItemShopType.ItemBags, WeaponSlot.Bags, 0.2f),
    ];

    readonly List<(ButtonContext Button, float Up)> buttons = [];

    [NotAuthored]
    public string Description { get => $"[WornButtons] {Name}"; set => Object.Name = value; }

    static SceneObject? Unit => StaticType.UnitsLoader.Instance<UnitsLoader>()?.CurrentUnit;

    [Template(Template)]
    static SceneObject Make()
    {
        var button = IconButton(Icons.Arrow).Size(84, 84).AtLeast(84, 84).As(out Button press);
        press.Clicked.Runs<ButtonContext>(static thing => thing.Click());
        var group = new CanvasGroup();
        var place = new SceneObject { new ButtonContext { CanvasGroup = group }, group, button.At(Spot.Middle) }.Size(0, 0);
        place.Rect!.AnchorMin = place.Rect.AnchorMax = default;
        return place;
    }

    /// <summary>While the pointer is on a button, what it belongs to is larger, and lit.</summary>
    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.HighlightItem)
            return;
        var worn = Array.Find(things, thing => thing.Slot == parameters.Get<WeaponSlot>()).Part;
        if (Unit?.Descendant(worn)?.Get<ItemPoint>()?.Skin is not { } skin)
            return;
        var isOn = parameters.Get<bool>();
        skin.OwnMaterial.Glow = isOn ? Light : 0;
        skin.Transform.LocalScale = new(isOn ? Larger : 1);
    }

    protected override void OnStart() => this.Hear(StaticType.UI);

    // To the right of him, from wherever one looks at him. An upright window has no room there.
    protected override void OnUpdate()
    {
        foreach (var (button, up) in buttons)
        {
            button.Object.Active = Canvas.IsWide;
            if (MainCamera is { } eye)
                button.LocalOffset = Away * eye.Camera.Transform.Right + up * Vector3.UnitY;
        }
    }

    // Somebody else may stand there by now.
    protected override void OnEnable()
    {
        buttons.ForEach(static thing => thing.Button.DestroySelf());
        buttons.Clear();
        if (Unit is not { } unit)
            return;
        foreach (var thing in things)
        {
            if (ItemsFactory.Instance?.Create(
                Template, Object, unit.Descendant(thing.Part)?.Transform, thing.Type, thing.Slot) is ButtonContext button)
                buttons.Add((button, thing.Up));
        }
    }
}
