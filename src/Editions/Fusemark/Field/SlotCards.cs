/*
 * Builds the objects for a row of slots, a slot with its two faces, and a ship with its number.
 * The templates create the components first, hand them to the item component that drives them, and
 * then assemble the tree. The motions find their targets by the names given to the children here,
 * such as Ships, Box and Level, so renaming a child means changing its motions too.
 */
using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>How slots and what lies in them look.</summary>
static class SlotCards
{
    /// <summary>
    /// Has to stay a constant, because the attribute arguments below are built from it.
    /// </summary>
    const string Folder = "UI/Items/ItemType";

    static readonly BoxLook badge = new(Color.Hex(0xF8605A), Color.Hex(0xD93A45))
    {
        Radius = float.MaxValue,
        Border = 4,
        BorderColor = Color.White,
        Shadow = 4,
    };

    static readonly TextLook badgeText = new() { Outline = 3, OutlineColor = Color.Hex(0x7A1B34) };

    [Template($"{Folder}/ItemSlotsRow")]
    static SceneObject SlotsRow()
    {
        var canvas = new Canvas();
        return Row().Spaced(14).Gathered(Spot.Left).With(canvas).With(new ItemSlotsRowFusemark { Canvas = canvas });
    }

    [Template($"{Folder}/ItemSlot")]
    static SceneObject Slot()
    {
        // The with expression makes a copy, so the rounder corners leave the theme's own look
        // alone. The theme is read while the slot is built, so it must be set by then, as
        // Fusemark.Begin does.
        var look = UiLook.Current.Slot.Box! with { Radius = 32 };
        var normal = new SceneObject("Normal") { new Box { Look = look } }.Filling();
        var add = new SceneObject("Add")
        {
            new Box { Look = look with { Top = look.Top.Lighter(0.3f), Bottom = look.Bottom.Lighter(0.3f) } },
            Row(Picture(Things.Crown, 84), Caption("", 52).As(out Label more)).Filling(),
        }.Filling();
        more.Text = "+1";
        var ship = new SceneObject("Ship").Filling();
        var button = new Button();
        // Has no size yet: PanelSlots works out width and height and passes them when it creates a
        // cell.
        var size = new LayoutElement();
        return new()
        {
            size,
            button,
            new ItemSlotFusemark { LayoutElement = size, NormalSlot = normal, AddSlot = add, UnitRoot = ship, Button = button },
            normal,
            add,
            ship,
        };
    }

    [Template($"{Folder}/ItemUnit")]
    static SceneObject Ship() => Ship(new ItemUnitFusemark());

    /// <summary>Whatever lies in a slot: the visitor too, who brings parts of his own.</summary>
    public static SceneObject Ship(ItemUnitFusemark item, params SceneObject[] more)
    {
        var level = Level(out var number);
        var back = Picture(Things.Return, 76).Named("Return").At(Spot.Middle);
        var canvas = new Canvas();
        var box = Icon("Box");
        var (first, second) = (Icon("Icon0"), Icon("Icon1"));
        var group = new CanvasGroup();
        var glow = FieldEffects.Glow().At(Spot.Middle);
        glow.Active = false;
        (item.CanvasGroup, item.Highlighter) = (group, glow);
        (item.CaseImage, item.Sheet) = (box.Get<Image>(), canvas);
        (item.Icon0, item.Icon1) = (first.Get<Image>(), second.Get<Image>());
        (item.Level, item.LevelHolder, item.ReturnButton) = (number, level, back);
        // The canvas group sits inside Ships with the two icons, apart from the box, the number
        // and the return button.
        return new SceneObject
        {
            item,
            canvas,
            new Animator { States = Motions },
            glow,
            new SceneObject("Ships") { group, second, first }.Filling(),
            more,
            box,
            level,
            back,
        }.Filling();
    }

    /// <summary>The number of a ship, on a red plate.</summary>
    public static SceneObject Level(out Label number, float size = 34)
    {
        var plate = new SceneObject("Level")
        {
            new Box { Look = badge, IsSolid = false },
            Caption("", size).As(out number).Filling(),
        }.At(Spot.BottomRight, 6, 4);
        number.Look = badgeText;
        // Grows with the font size: the default of 34 gives a plate of 59.5 by 44.2.
        plate.Rect!.SizeDelta = new Vector2(size * 1.75f, size * 1.3f);
        return plate;
    }

    static SceneObject Icon(string name) => new SceneObject(name) { new Image { KeepsShape = true } }.Filling(6);

    /// <summary>
    /// In Merged the ships swell from 0.7 to 1.45 in 0.1 seconds, then settle to 1 between 0.14 and
    /// 0.54. Leaving that state clears the order of the item's canvas, so an order raised for the
    /// merge doesn't outlast it. Numbered has a layer of its own, so it can play beside a state of
    /// the ships. Stir lifts them by 10 until 0.3 seconds, just when the fall begins.
    /// </summary>
    static AnimatorStates Motions => new()
    {
        new AnimatorState("Appear").AtStart()
            .Scale(1, 0.3f, from: 0.6f, Ease.OutBack, part: "Ships"),
        // The new ship bursts out of the flash, and its number follows.
        new AnimatorState("Merged")
            .Scale(1.45f, 0.1f, from: 0.7f, Ease.OutQuad, part: "Ships")
            .Scale(1, 0.4f, ease: Ease.OutBack, delay: 0.14f, part: "Ships")
            .Leaves(static animator => animator.GetAbove<ItemUnitFusemark>()!.Sheet!.Order = null)
            .Then("Rest"),
        new AnimatorState("Rest"),
        new AnimatorState("Numbered").InLayer(1)
            .Scale(1, 0.3f, from: 0, Ease.OutBack, delay: 0.2f, part: "Level"),
        new AnimatorState("Land")
            .Scale(new Vector3(1.18f, 0.78f, 1), 0.07f, part: "Box")
            .Scale(Vector3.One, 0.25f, ease: Ease.OutBack, delay: 0.07f, part: "Box"),
        new AnimatorState("Stir")
            .Scale(new Vector3(1.06f, 0.95f, 1), 0.14f, part: "Ships")
            .Scale(Vector3.One, 0.35f, ease: Ease.OutBack, delay: 0.14f, part: "Ships")
            .Move(new(0, 10, 0), 0.16f, delay: 0.14f, part: "Ships")
            .Move(new(0, 0, 0), 0.2f, ease: Ease.InQuad, delay: 0.3f, part: "Ships"),
    };
}
