/*
 * Builds a plant's card in two sizes, one for each template path. Both templates go through the
 * same builder, which creates the ItemPickPlant first, lays out the scene objects around it and at
 * the end gives it references to the parts that belong to it. Lids, planks and badges come from
 * small helpers that keep no state between calls.
 */
using System.Numerics;

namespace Fairground.Grovil;

static class PlantCards
{
    const float Inset = 16;

    /// <summary>For the plants of a bed, and for what comes out of a box.</summary>
    [Template("UI/Items/ItemType/ItemPickPlant")]
    static SceneObject Choice() => Card(UIItemType.ItemPickPlant).Size(280, 290);

    /// <summary>For the collection.</summary>
    [Template("UI/Items/ItemType/ItemPickPlantC")]
    static SceneObject InCollection() => Card(UIItemType.ItemPickPlantC).Size(200, 208);

    static SceneObject Card(UIItemType type)
    {
        var border = new Box();
        var item = new ItemPickPlant { ItemType = type, Border = border };
        // The same array fills item.Locks and the card's children, so an index in Locks is also
        // the number of the quarter that its lid covers.
        var locks = Enumerable.Range(0, 4).Select(Lid).ToArray();
        item.Locks.AddRange(locks);
        var card = new SceneObject
        {
            item,
            border,
            new Button(),
            new SceneObject("Parts").Filling(Inset),
            Picture(null).As(out Image icon).Filling(Inset + 4),
            Plank("AllLocks", 0, 0, 1, 1),
            locks,
            Badge(out var count, out var countText).AtEdge(Spot.BottomLeft, 80),
            Badge(out var bonus, out var bonusText).AtEdge(Spot.BottomRight, 116),
            Slot(Text("crops_soon", 34)).Named("FullLock").Filling(Inset),
            Picture(GardenIcons.Box).As(out Image piece).Named("Piece").At(Spot.Middle),
        };
        piece.Object.Active = false;
        (item.Button, item.Icon, item.BgrPartsParent, item.CountText) = (card.Get<Button>(), icon, card.Child("Parts")!.Rect, countText);
        (item.Count, item.ProfitBonus, item.ProfitBonusText) = (count, bonus, bonusText);
        (item.AllLocksBgr, item.FullLock, item.DuplicateNotifier) = (card.Child("AllLocks"), card.Child("FullLock"), piece);
        return card;
    }

    static SceneObject Badge(out Box ground, out Label text) =>
        new SceneObject("Badge") { new Box { IsSolid = false }, Caption("", 28).As(out text).Filling(4) }.As(out ground);

    static SceneObject AtEdge(this SceneObject thing, Spot spot, float width) => thing.Size(width, 44).At(spot, -6, -4);

    /// <summary>Over a quarter of the card, row by row.</summary>
    static SceneObject Lid(int part)
    {
        // The division is a whole-number one, which gives the row: part 1 gets left 0.5 and bottom
        // 0.5, the upper right quarter, and part 2 gets left 0 and bottom 0, the lower left.
        var (left, bottom) = (part % 2 * 0.5f, 0.5f - part / 2 * 0.5f);
        var lid = Plank($"Lock {part}", left, bottom, left + 0.5f, bottom + 0.5f);
        lid.Add(Picture(Icons.Lock).Filling(Inset));
        return lid;
    }

    /// <summary>
    /// The four edges are shares of the parent, from 0 to 1. Offsets of 7 pull each side inwards,
    /// so two neighbouring lids stand 14 apart.
    /// </summary>
    static SceneObject Plank(string name, float left, float bottom, float right, float top)
    {
        var plank = new SceneObject(name) { new Box { Look = Wood, IsSolid = false } };
        (plank.Rect!.AnchorMin, plank.Rect.AnchorMax) = (new Vector2(left, bottom), new Vector2(right, top));
        (plank.Rect.OffsetMin, plank.Rect.OffsetMax) = (new Vector2(7), new Vector2(-7));
        return plank;
    }

    /// <summary>
    /// Each read makes a new look, so no two planks share one.
    /// </summary>
    static BoxLook Wood => new(Color.Hex(0xB98A5C), Color.Hex(0x9C6B44))
    {
        Radius = 18,
        Border = 4,
        BorderColor = Color.Hex(0x7A4E33),
        Sheen = 0.25f,
    };
}
