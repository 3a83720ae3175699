/*
 * Builds the scene objects of one bed and wires them to its ItemSlot. Bed makes the slot first and
 * passes it to a builder for each part; the builders return their piece of the tree and leave in
 * the slot the images, labels and gauges that change later. The fences have to exist before the
 * tree is put together, because Fences reads them back from the slot's animations. Texts start
 * empty here and several pictures start switched off, so what a bed shows is decided by whoever
 * holds the slot.
 */
using System.Numerics;

namespace Fairground.Grovil;

/// <summary>One bed with its plants, and over all beds the plates that tell of its gold.</summary>
static class BedRow
{
    /// <summary>Beds lie like bricks: so much is each one's own to touch.</summary>
    const float Width = 344, Height = 150;

    /// <summary>The plant that stands at the back rises above that, between the beds behind.</summary>
    const float TipWidth = 150, TipHeight = 64;

    /// <summary>
    /// Applied to the parent of the plants, so distances between them shrink as well: a picture of
    /// 104 by 120 comes out at about 86 by 100.
    /// </summary>
    public const float PlantsScale = 0.83f;

    [Template("UI/Items/ItemType/ItemSlot")]
    static SceneObject Bed()
    {
        var slot = new ItemSlot
        {
            SoundCartHarvest = Tones.IntoCart,
            SoundMilestone = Tones.Milestone,
            SoundAddPlants = Tones.Plant,
            SoundFirstPlant = Tones.FirstPlant,
            Animations = new SlotAnimations(),
        };
        var fences = slot.Animations;
        (fences.FenceBL, fences.FenceBLI) = Fence(-22, -18);
        (fences.FenceBR, fences.FenceBRI) = Fence(-18, 2);
        (fences.FenceFL, fences.FenceFLI) = Fence(-12, 4);
        (fences.FenceFR, fences.FenceFRI) = Fence(-28, 4);
        // The order of the children sets the plants between the two pairs of fences. Tip begins
        // where the bed ends: its centre is at (150 + 64) / 2 = 107, so it reaches from 75, the
        // bed's upper edge, to 139.
        return new SceneObject
        {
            slot,
            slot.Animations,
            Touch(),
            new SceneObject("Tip") { Touch() }.Put(0, (Height + TipHeight) / 2, TipWidth, TipHeight),
            Fences(slot, fences.FenceBL, fences.FenceBR),
            Soil(slot),
            Plants(slot),
            Fences(slot, fences.FenceFL, fences.FenceFR),
            Tags(slot),
        }.Put(0, 0, Width, Height);
    }

    /// <summary>
    /// Nothing of it is seen, but being solid it catches the touch. Bed and Tip each get their own.
    /// </summary>
    static Plain Touch() => new() { Top = Color.Clear, Bottom = Color.Clear, IsSolid = true };

    static SceneObject Fences(ItemSlot slot, Image left, Image right)
    {
        var fences = new SceneObject("Fences") { left.Object, right.Object }.Put(0, 0);
        // Grown gets three entries for a bed: both pairs of fences and the bright soil.
        slot.Grown.Add(fences);
        return fences;
    }

    // The side is a shadow on the ground, and its fence stands on that.
    static (Image Side, Image Fence) Fence(float x, float y)
    {
        var (side, fence) = (new Image(), new Image());
        // The fence hangs under its side, so x and y count from the side's centre, and moving the
        // side takes the fence along.
        new SceneObject("Side") { side, new SceneObject("Fence") { fence }.Put(x, y, 176, 148) }.Put(0, 0, 150, 150);
        return (side, fence);
    }

    static SceneObject Soil(ItemSlot slot)
    {
        (slot.Ground, slot.Bright) = (new Image(), new Image());
        // Same place and size as Ground, but only this one joins Grown; what is done to that list
        // leaves Ground alone.
        var bright = new SceneObject("Bright") { slot.Bright }.Put(0, 0, Ground.Width, Ground.Height);
        slot.Grown.Add(bright);
        return new SceneObject("Soil") { bright, new SceneObject("Ground") { slot.Ground }.Put(0, 0, Ground.Width, Ground.Height) }
            .Put(4, 0);
    }

    static SceneObject Plants(ItemSlot slot)
    {
        (slot.PlantImageTemplate, slot.ShadowImageTemplate) = (new Image(), new Image());
        // The pair holds the very images that the slot keeps as templates, so a change through
        // either is seen in both.
        var pair = slot.Animations.PlantRect = new PlantPair { Plant = slot.PlantImageTemplate, Shadow = slot.ShadowImageTemplate };
        var plant = new SceneObject("Plant")
        {
            pair,
            new SceneObject("Shadow") { pair.Shadow }.Put(0, 0, 94, 26),
            new SceneObject("Picture") { pair.Plant }.Put(0, 0, 104, 120),
        }.Put(0, 0);
        // It stands and sways on its foot.
        pair.Plant.Rect.Pivot = new Vector2(0.5f, 0.1f);
        // Off from the start, so a newly built bed shows no plant.
        plant.Active = false;
        var plants = new SceneObject("Plants") { plant }.Put(0, -66);
        plants.Transform.LocalScale = new Vector3(PlantsScale);
        slot.Animations.PlantsParent = plants.Rect!;
        return plants;
    }

    // They lie over the plants of all beds.
    static SceneObject Tags(ItemSlot slot)
    {
        // All three plates hang in the tree at once and none is switched off here; choosing the
        // one to show is left to the slot's user.
        slot.NormalGO = Income(slot);
        slot.PlantGO = Addition(slot);
        slot.EmptyGO = Price(slot);
        var harvest = new SceneObject("Harvest").Put(0, 0);
        var gain = Caption("", 48).As(out Label sum).Put(0, 0, 300, 70);
        gain.Active = false;
        slot.GainLabel = sum;
        slot.HarvestParent = harvest.Rect!;
        (slot.ExpIcon, slot.Box) = (new Image { Picture = Icons.Star }, new Image { Picture = GardenIcons.Box });
        var found = new SceneObject("Found") { slot.ExpIcon.Put(0, 0, 70), slot.Box.Put(0, 0, 90) }.Put(0, 0);
        // Switched off one by one while Found stays on, so that either can appear without the
        // other.
        slot.ExpIcon.Object.Active = slot.Box.Object.Active = false;
        // The Canvas with its own Order is what lifts the plates, so a new one has to go inside
        // this object.
        return new SceneObject("Tags")
        {
            new Canvas { Order = Places.Order.Tags }, slot.NormalGO, slot.PlantGO, slot.EmptyGO, harvest, found, gain,
        }.Put(0, 0);
    }

    static SceneObject Income(ItemSlot slot)
    {
        slot.Coin = new Image { Picture = Icons.Coin };
        slot.IncomeProgressBar = new BarGauge { Glides = false, Fill = Filling(0xA8EC6B, 0x55B83F) };
        // Covers the plate exactly, at 196 by 50, and isn't solid, so that touches get through to
        // the plate.
        slot.IncomeProgressBarBgr = new SceneObject("Track")
        {
            new Box { Look = Plates.Counter, IsSolid = false },
            new SceneObject("Bar") { slot.IncomeProgressBar }.Filling(),
        };
        // The plate belongs to the bed as its soil does: whoever touches the coin means it.
        slot.Plate = new SceneObject("Plate") { new Box { Look = Plates.Counter } }.Put(0, 0, 196, 50);
        var income = new SceneObject("Income")
        {
            slot.Plate,
            slot.IncomeProgressBarBgr.Put(0, 0, 196, 50),
            Caption("", 32).As(out Label number).Put(24, 0, 130, 50),
            slot.Coin.Put(-78, 2, 62),
            new SceneObject("Plants") { new Box { Look = Plates.Open with { Radius = 999, Lip = 4, Shadow = 0 }, IsSolid = false } }
                .Put(92, 30, 76, 40).As(out Box leaf),
        };
        PlaceIncome(income, isClose: false);
        leaf.Object.Add(Caption("", 30).As(out Label plants).Put(0, 2, 76, 52));
        slot.PlantsLabel = plants;
        // The number's field begins at 24 - 65 = -41 and the coin ends at -78 + 31 = -47. Aligned
        // left, the number keeps next to the coin however short it is.
        number.Align = TextAlign.Left;
        slot.Coin.Object.Active = false;
        slot.IncomeLabel = number;
        return income;
    }

    /// <summary>Before its own bed, and off the plants of the next row: where rows lie close there is less room for it.</summary>
    public static void PlaceIncome(SceneObject income, bool isClose)
    {
        // The plate, 50 high, reaches down to -137 at full size, but only to about -115 when
        // close. Place and scale are both set in either case, so a later call can switch back.
        income.Put(0, isClose ? -94 : -112);
        income.Transform.LocalScale = new Vector3(isClose ? 0.85f : 1);
    }

    static SceneObject Addition(ItemSlot slot)
    {
        slot.PlantGOBgr = new Box { Look = Plates.Open };
        slot.PlantGOPriceBgr = new Box { Look = new BoxLook(Color.Hex(0x2F6B2A, 0.5f)) { Radius = 999 }, IsSolid = false };
        slot.PlantGOIcon = new Image { Picture = Icons.Coin };
        slot.PlantIcon = new Image { KeepsShape = true };
        slot.Bar = new BarGauge { Track = Plates.Counter with { Border = 2, Shadow = 0 }, Fill = Filling(0xFFE58A, 0xFFC531) };
        // The bar sits astride the upper edge: the plate ends at 56, the bar goes from 48 to 68.
        var addition = new SceneObject("Addition")
        {
            slot.PlantGOBgr,
            new SceneObject("Plant") { slot.PlantIcon }.Put(-64, 20, 56, 60),
            Caption("", 40).As(out Label count).Put(24, 22, 120, 46),
            new SceneObject("Price")
            {
                slot.PlantGOPriceBgr,
                new SceneObject("Coin") { slot.PlantGOIcon }.Put(-70, 0, 38, 38),
                Caption("", 30).As(out Label price).Put(18, 0, 130, 40),
            }.Put(0, -20, 184, 40),
            new SceneObject("Bar") { slot.Bar }.Put(0, 58, 180, 20),
        }.Put(0, -100, 208, 112);
        (slot.CountLabel, slot.PriceLabel) = (count, price);
        return addition;
    }

    /// <summary>
    /// Its plate isn't solid, unlike those of Income and Addition: a touch on the price goes
    /// through to the bed beneath.
    /// </summary>
    static SceneObject Price(ItemSlot slot)
    {
        slot.StartPlate = new Box { Look = Plates.Locked, IsSolid = false };
        slot.StartSign = new Image { KeepsShape = true };
        var price = new SceneObject("Price")
        {
            slot.StartPlate,
            new SceneObject("Sign") { slot.StartSign }.Put(-67, 4, 52, 56),
            Caption("", 40).As(out Label number).Put(33, 4, 124, 60),
        }.Put(0, 0, 214, 92);
        slot.StartPriceLabel = number;
        return price;
    }

    /// <summary>
    /// The radius is far beyond half the height of a bar, 10 for the one in Addition, so the ends
    /// come out fully round.
    /// </summary>
    static BoxLook Filling(uint top, uint bottom) => new(Color.Hex(top), Color.Hex(bottom)) { Radius = 999, Sheen = 0.3f };
}
