using System.Numerics;

namespace Fairground.Grovil;

/// <summary>Draws the plants and the fences of one bed.</summary>
public sealed class SlotAnimations : UIBase
{
    const string Left = "left", Right = "right", Shade = "_shadow";

    static readonly Vector2 usualSide = new(150), smallSide = new(120);

    DataPlant? plant;

    /// <summary>What each plant is a copy of.</summary>
    public PlantPair PlantRect { get; set; } = null!;

    public RectTransform PlantsParent { get; set; } = null!;

    // The sides of the fence as it stands on the ground, at the back and at the front, each with its picture.

    public Image FenceBL { get; set; } = null!;

    public Image FenceBR { get; set; } = null!;

    public Image FenceFL { get; set; } = null!;

    public Image FenceFR { get; set; } = null!;

    public Image FenceBLI { get; set; } = null!;

    public Image FenceBRI { get; set; } = null!;

    public Image FenceFLI { get; set; } = null!;

    public Image FenceFRI { get; set; } = null!;

    /// <summary>The plants in the order in which they were made: those behind come first.</summary>
    public List<PlantPair> Items { get; } = [];

    static DataPlants Plants => Records.Grovil.Plants;

    /// <summary>Adds a whole bed of them: whoever plants anew clears the bed before.</summary>
    public void PlantImages(DataPlant plant)
    {
        this.plant = plant;
        if (plant.Reference is not { } design)
            return;
        PlantPair? last = null;
        foreach (var place in PlantPlaces.Of(design.SeedsDensity))
        {
            var isOwn = !place.IsCompanion;
            var pair = CloneImage(design.SeedsAnimation, place.Index, place.Position, place.Scale, isOwn, null, isOwn);
            if (isOwn)
                last = pair;
            else
                Hang(pair, last!);
        }
    }

    /// <param name="animate">It moves while nothing happens.</param>
    /// <param name="plantReady">Moves in yet another way, in place of a new one.</param>
    public PlantPair CloneImage(SeedsImageAnimation anim, int index, Vector2 pos, Vector2 scale, bool animate,
        PlantPair? plantReady, bool addToItems)
    {
        var design = plant!.Reference!;
        var pair = plantReady ?? Make(pos, scale * (float)design.SeedsScale);
        if (plantReady is null && addToItems)
            Items.Add(pair);
        if (animate)
            IdleMotion.Play(anim, pair, design, index, isAddition: plantReady is not null);
        return pair;
    }

    PlantPair Make(Vector2 position, Vector2 scale)
    {
        var pair = PlantRect.Copy(PlantsParent.Object);
        pair.Rect.AnchoredPosition = position;
        pair.Plant.Rect.LocalScale = pair.Shadow.Rect.LocalScale = new Vector3(scale, 1);
        pair.Object.Active = true;
        return pair;
    }

    static void Hang(PlantPair companion, PlantPair host)
    {
        companion.Object.SetParent(host.Plant.Object, keepWorldPlace: true);
        companion.Transform.LocalRotation = Quaternion.Identity;
    }

    public void PlantFences(DataPlant plant)
    {
        if (plant.Reference is not { } design)
            return;
        var band = design.Group switch { <= 2 => 0, <= 5 => 1, <= 7 => 2, _ => 3 };
        ShowFences(Plants.Design.FencesSprites[band]);
        var isSmall = design.FenceType == FenceType.Centered4 && design.Group is not (0 or 2 or 6 or 8);
        foreach (var side in (Image[])[FenceBL, FenceBR, FenceFL, FenceFR])
            side.Rect.SizeDelta = isSmall ? smallSide : usualSide;
        PlaceFences(design.FenceType);
    }

    // The left side at the front runs as the right one at the back does.
    void ShowFences(string left)
    {
        var right = left.Replace(Left, Right);
        foreach (var (side, picture, path) in ((Image, Image, string)[])
            [(FenceFL, FenceFLI, left), (FenceFR, FenceFRI, right), (FenceBL, FenceBLI, right), (FenceBR, FenceBRI, left)])
        {
            side.OverridePicture = ResourcesLoader?.Load<Picture>(path + Shade);
            picture.OverridePicture = ResourcesLoader?.Load<Picture>(path);
        }
    }

    void PlaceFences(FenceType type)
    {
        (Vector2? BL, Vector2? BR, Vector2? FL, Vector2? FR) places = type switch
        {
            FenceType.CornerBot => (null, null, new(-70, -30), new(110, -30)),
            FenceType.CornerLeft => (new(-100, 64), null, new(-100, 0), null),
            FenceType.CornerTop => (new(-60, 80), new(100, 60), null, null),
            FenceType.CornerRight => (null, new(145, 54), null, new(145, 0)),
            FenceType.Centered4 => (new(-66, 70), new(100, 60), new(-70, -30), new(110, -30)),
            _ => default,
        };
        Place(FenceBL, places.BL);
        Place(FenceBR, places.BR);
        Place(FenceFL, places.FL);
        Place(FenceFR, places.FR);

        static void Place(Image side, Vector2? place)
        {
            side.Object.Active = place is not null;
            side.Rect.AnchoredPosition = place ?? side.Rect.AnchoredPosition;
        }
    }
}
