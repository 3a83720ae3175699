/*
 * Draws a bed's ground, plants and coin, and animates what is picked, found or sent to market.
 * Initialize ties OnPlantAdded, OnLevelUp, OnIncomeIncreased, Shake and OnClear to events of the
 * bed's data, while OnUpdate calls GrowPlants and a touch calls ShowHarvest or Harvest. The plants
 * on show are the pairs in Animations.Items: PlantImages has them drawn, ClearPlantsImages
 * destroys them and Harvest takes them out one by one. Init has to run before the others, as it
 * stores the rest heights that later tweens start from or return to. Tweens are known by string
 * ids.
 */
using System.Numerics;

namespace Fairground.Grovil;

// The plants of the bed, and what flies out of it.
public sealed partial class ItemSlot
{
    /// <summary>
    /// Plants with this in their icon's name leap when they are picked, whatever their HarvestType
    /// is.
    /// </summary>
    const string Animal = "animal";

    /// <summary>The sun makes all tweens three times as fast: these keep their pace.</summary>
    const float PaceInSun = 0.33f;

    static readonly Vector2 bedPlace = new(-4, -6), pondPlace = new(-4, 15);

    /// <summary>In shorter intervals plants don't shrink: they would only flicker.</summary>
    const double ShortestGrowth = 1;

    const int GrowthSteps = 12;
    const float SmallestPlants = 0.6f;

    /// <summary>More flies out of no bed.</summary>
    const int LargestHeap = 7;

    /// <summary>
    /// The growth step that was drawn last. It starts at full size, so nothing is scaled until the
    /// step differs.
    /// </summary>
    int shownGrowth = GrowthSteps;

    /// <summary>
    /// Pairs in mid-jump, which Jump must not choose again before they have landed.
    /// </summary>
    readonly List<PlantPair> animatingPairs = [];
    string coinAnimationID = "";
    string gainRise = "";
    string gainFade = "";
    int coinYPosition;
    float ground;
    bool isHarvested;

    /// <summary>Bounces over ready income.</summary>
    public Image Coin { get; set; } = null!;

    public Image ExpIcon { get; set; } = null!;

    public Image Box { get; set; } = null!;

    // What all plants of the bed are copies of.

    public Image PlantImageTemplate { get; set; } = null!;

    public Image ShadowImageTemplate { get; set; } = null!;

    /// <summary>
    /// Holds the copies made by Fly. They aren't in Animations.Items, so ClearPlantsImages leaves
    /// them to finish their flight.
    /// </summary>
    public RectTransform HarvestParent { get; set; } = null!;

    /// <summary>What only a planted bed has: its fences, and the soil that is seen while more plants are added.</summary>
    public List<SceneObject> Grown { get; } = [];

    /// <summary>The plate with the price of an empty bed, and its sign.</summary>
    public Box StartPlate { get; set; } = null!;

    /// <inheritdoc cref="StartPlate"/>
    public Image StartSign { get; set; } = null!;

    /// <summary>Below the bed's gold.</summary>
    public SceneObject Plate { get; set; } = null!;

    /// <summary>Rises from the bed with what was picked.</summary>
    public Label GainLabel { get; set; } = null!;

    /// <summary>
    /// With the sun a paced tween runs at 3 * 0.33 = 0.99 of its speed, so it takes almost the time
    /// that is written.
    /// </summary>
    static float Pace => Grovil.IsBonusSunActive ? PaceInSun : 1;

    protected override void Init()
    {
        base.Init();
        // Both heights are read before any tween here has moved the coin or the plants; read
        // later, they could be taken in mid-air.
        coinYPosition = (int)Coin.Rect.AnchoredPosition.Y;
        ground = Animations.PlantsParent.AnchoredPosition.Y;
    }

    void ShowStartPrice()
    {
        // While plants are added no bed is sold, and none looks as if it were.
        var canPay = mode != GardenMode.AddPlants && dataSlot.State == SlotState.Enabled;
        StartPriceLabel.Text = Short(dataSlot.AddSeedsPrice(Payer!, 1));
        StartPlate.Look = canPay ? Plates.Open : Plates.Locked;
        StartSign.Picture = canPay ? DockIcons.Sprout : Icons.Lock;
    }

    void ToggleGroundSprite()
    {
        var plant = DataPlant;
        foreach (var grown in Grown)
            grown.Active = plant is not null;
        if (plant is not null)
            Ground.Object.Active = mode != GardenMode.AddPlants;
        var isWater = plant?.Reference?.Water == true;
        var isFree = mode != GardenMode.AddPlants && dataSlot.State == SlotState.Enabled;
        // Emptiness is asked first, then water, then the level, which counts up to 4: a plant of
        // level 6 on dry soil still gets bed_4.
        var name = plant is null ? isFree ? "slot_unlocked" : "slot_locked" : isWater ? "pound" : $"bed_{Math.Min(4, plant.Level)}";
        Ground.Picture = PictureOf(name);
        Bright.Picture = PictureOf(isWater ? "bright_pound" : "bright");
        Ground.Rect.AnchoredPosition = Bright.Rect.AnchoredPosition = isWater ? pondPlace : bedPlace;

        static Picture? PictureOf(string name) => ResourcesLoader?.Load<Picture>($"UI/Icons/Bg/image_{name}");
    }

    void OnPlantAdded()
    {
        ToggleGroundSprite();
        Sounds?.Play(SoundFirstPlant);
        // Initialize follows only a plant that is there from the start; one that is planted later
        // is followed from here.
        DataPlant!.OnLevelUp.Follow(OnLevelUp);
        PlantImages();
        DropIn();
        UpdateUI();
    }

    /// <summary>Once the card that they were chosen from is out of the way.</summary>
    void DropIn()
    {
        var plants = Animations.PlantsParent;
        // The plants are lifted by 160 at once, while the tween waits 0.2 seconds, so they hang
        // above the bed before they fall.
        plants.AnchoredPosition = plants.AnchoredPosition with { Y = ground + 160 };
        Y(plants, ground, 0.6f, Ease.OutBounce, delay: 0.2f);
    }

    // A plant that rises looks richer, and so does its bed.
    void OnLevelUp()
    {
        ToggleGroundSprite();
        // During the harvest Animations.Items shrinks with each touch; drawing the plants anew
        // would bring back those already sent to market.
        if (!dataSlot.IsFilled || harvestMode)
            return;
        ClearPlantsImages();
        PlantImages();
    }

    void PlantImages()
    {
        if (DataPlant is not { Reference: { } design } plant)
            return;
        var icon = PlantPictures.PathOf(design.Icon, plant.Level);
        var picture = ResourcesLoader?.Load<Picture>(icon);
        PlantIcon.OverridePicture = PlantImageTemplate.Picture = picture;
        ShadowImageTemplate.Picture = ResourcesLoader?.Load<Picture>(PlantPictures.ShadowOf(icon));
        ShadowImageTemplate.Tint = ShadowImageTemplate.Tint.WithAlpha(design.Water ? 0.2f : 0.6f);
        // The templates must have their pictures and tint by now, as the plants are made from
        // them.
        Animations.PlantImages(plant);
        Animations.PlantFences(plant);
    }

    void ClearPlantsImages()
    {
        foreach (var pair in Animations.Items)
            pair.Object.Destroy();
        Animations.Items.Clear();
        // A jump that was under way may still complete: removing its pair from the emptied list
        // does nothing.
        animatingPairs.Clear();
    }

    void OnClear()
    {
        Coin.Object.Active = false;
        IncomeLabel.Text = "";
        ToggleProperState();
        ClearPlantsImages();
    }

    void Shake()
    {
        // Tells AddPlants, whose call to AddSeeds can lead here, to leave out its own sound so
        // that the two don't overlap.
        milestoneSound = true;
        Sounds?.Play(SoundMilestone);
    }

    void OnIncomeIncreased()
    {
        LaunchIconAnimation();
        UpdateUI();
    }

    void LaunchIconAnimation()
    {
        // An active coin is already bouncing. Hiding it, as OnClear does, doesn't end its
        // sequence, so the old one is killed below before the next begins.
        if (Coin.Object.Active)
            return;
        if (coinAnimationID.Length > 0)
            TweenEngine!.Kill(coinAnimationID);
        Coin.Rect.AnchoredPosition = Coin.Rect.AnchoredPosition with { Y = coinYPosition };
        Coin.Object.Active = true;
        coinAnimationID = TweenEngine!.CreateSequence(
            [Y(Coin.Rect, coinYPosition + 20, 0.2f, Ease.OutQuart), Y(Coin.Rect, coinYPosition, 0.2f, Ease.OutBounce)], -1);
        TweenEngine.AppendInterval(coinAnimationID, 1);
    }

    /// <summary>The record has drawn it: here it is given and shown.</summary>
    public void SpawnExp() => StaticType.UI.Reaction(Message.ExpCollected, ExpIcon, this);

    public void SpawnBox()
    {
        Box.Rect.AnchoredPosition = Vector2.Zero;
        Box.Tint = Color.White;
        Box.Object.Active = true;
        Paced(TweenEngine!.LocalMoveX(Box.Rect, Sidewards(50), 0.4f));
        // Two tweens make one hop: the fall waits 0.2 seconds, just as long as the rise takes. The
        // box then lies there until it fades at 2.4 seconds.
        Paced(Y(Box.Rect, 100 + ExtensionMethods.GetRandom(100), 0.2f, Ease.OutSine));
        Paced(Y(Box.Rect, ExtensionMethods.GetRandom(100, bothSignes: true), 0.2f, Ease.InSine, delay: 0.2f));
        Paced(Fade(Box, 0, 0.1f, Ease.OutSine, delay: 2.4f));
    }

    /// <summary>Plants that were just picked are small, and grow until there is something to pick again.</summary>
    void GrowPlants()
    {
        // Full size is shown in the harvest, while income waits and in intervals of a second or
        // less.
        var isGrowing = !harvestMode && dataSlot.IncomeReady == 0 && dataSlot.IncomeInterval > ShortestGrowth;
        // In steps: each one is drawn anew.
        var grown = isGrowing ? (int)(dataSlot.IncomeProgressPercent * GrowthSteps) : GrowthSteps;
        if (grown == shownGrowth)
            return;
        shownGrowth = grown;
        // Half way through the interval the step is 6 of 12, and the scale 0.6 + 0.4 * 0.5 = 0.8
        // of BedRow.PlantsScale.
        Animations.PlantsParent.LocalScale = new Vector3(BedRow.PlantsScale * float.Lerp(SmallestPlants, 1, (float)grown / GrowthSteps));
    }

    /// <summary>The gold of many intervals lets more plants fly, and coins with them.</summary>
    void ShowHarvest(double gold)
    {
        // Grows with the logarithm of the intervals picked: the gold of 1 interval gives 0, of 10
        // gives 2, of 100 gives 4, and 10,000 would give 8 but is held at 7.
        var heap = (int)Math.Clamp(2 * Math.Log10(gold / dataSlot.IncomeValue), 0, LargestHeap);
        // This loop runs once more than the one for coins, so the gold of a single interval still
        // moves a plant, but no coin.
        for (var i = 0; i <= heap; i++)
            CollectAnimation();
        for (var i = 0; i < heap; i++)
            Fly(Coin, 1);
        GainLabel.Text = $"+{Short(gold)}";
        GainLabel.Object.Active = true;
        GainLabel.Transform.LocalScale = new Vector3(0.8f + 0.1f * heap);
        GainLabel.Rect.AnchoredPosition = Vector2.Zero;
        GainLabel.Tint = Color.White;
        // One label serves all pickings. The fade of the last one would otherwise go on and dim
        // the new text.
        TweenEngine!.Kill(gainRise);
        TweenEngine.Kill(gainFade);
        gainRise = Paced(Y(GainLabel.Rect, 150, 0.9f, Ease.OutCubic));
        gainFade = Paced(Fade(GainLabel, 0, 0.3f, Ease.InSine, delay: 0.7f));
    }

    void CollectAnimation()
    {
        var design = DataPlant!.Reference!;
        // Animals are asked for first, so they leap even if their type is Clone. A type that is
        // neither JumpRandom nor Clone shows nothing for other plants.
        if (design.Icon.Contains(Animal) || design.HarvestType == HarvestType.JumpRandom)
            Jump();
        else if (design.HarvestType == HarvestType.Clone)
            Fly(PlantImageTemplate, 0.8f * (float)design.SeedsScale);
    }

    void Jump()
    {
        // A pair in the air is left out, since its height there would be taken for its home and it
        // would land too high. If all are jumping, this jump is dropped.
        if (Animations.Items.Except(animatingPairs).RandomElement() is not { } pair)
            return;
        animatingPairs.Add(pair);
        var (plant, shadow) = (pair.Plant.Rect, pair.Shadow.Rect);
        var (home, size, alpha) = (plant.AnchoredPosition.Y, shadow.LocalScale, pair.Shadow.Tint.A);
        Paced(Y(plant, home + 80 + ExtensionMethods.GetRandom(50), 0.2f, Ease.OutSine));
        var fall = Paced(Y(plant, home, 0.2f, Ease.InSine, delay: 0.2f));
        // The fall ends after 0.4 seconds, together with the shadow's last fade and scaling, so
        // the pair is at rest when it can be chosen again.
        TweenEngine!.OnComplete(fall, () => animatingPairs.Remove(pair));
        Paced(Fade(pair.Shadow, 0.1f, 0.1f, Ease.OutSine));
        Paced(Fade(pair.Shadow, alpha, 0.1f, Ease.InSine, delay: 0.3f));
        Paced(With(TweenEngine.Scale(shadow, size * new Vector3(1.5f, 1.5f, 1), 0.2f), Ease.OutSine));
        Paced(With(TweenEngine.Scale(shadow, size, 0.2f), Ease.InSine, delay: 0.2f));
    }

    void Fly(Image original, float scale)
    {
        var image = original.Copy(HarvestParent.Object);
        var rect = image.Rect;
        rect.Pivot = new Vector2(0.5f);
        rect.LocalScale = new Vector3(scale, scale, 1);
        // Coins start here too, above the plant's place and not where the coin bounces.
        rect.AnchoredPosition = PlantImageTemplate.Rect.AnchoredPosition + new Vector2(0, 100);
        image.Object.Active = true;
        var side = ExtensionMethods._50x50() ? -1 : 1;
        Paced(TweenEngine!.LocalRotate(rect, new Vector3(0, 0, side * (60 + ExtensionMethods.GetRandom(120))), 0.8f));
        Paced(TweenEngine.LocalMoveX(rect, Sidewards(200), 0.8f));
        Paced(Y(rect, 300 + ExtensionMethods.GetRandom(100), 0.4f, Ease.OutSine));
        Paced(Fade(image, 0, 0.2f, Ease.OutSine, delay: 0.5f));
        var fall = Paced(Y(rect, ExtensionMethods.GetRandom(100, bothSignes: true), 0.4f, Ease.InSine, delay: 0.4f));
        // The copy is invisible from 0.7 seconds on and lands at 0.8, when its turn and its way
        // sidewards end as well.
        TweenEngine.OnComplete(fall, () => image.Object.Destroy());
    }

    // The end of the season: each touch sends one plant to the market.

    void SetHarvest(bool isOn)
    {
        // Has to be set before ToggleVisualState, which hides the plate of an enabled empty bed by
        // it.
        harvestMode = isOn;
        isHarvested = false;
        IntervalBetweenClicks = isOn ? HarvestPause : ClickPause;
        // The beds were cleared while the harvest still hid their prices.
        ToggleVisualState();
        var size = new Vector3(isOn ? 0 : 1);
        // Scaled to nothing instead of switched off, because ShowProgress and LaunchIconAnimation
        // set Active themselves and would show them again.
        foreach (var part in (SceneObject[])[Coin.Object, IncomeLabel.Object, IncomeProgressBarBgr, Plate, PlantsLabel.Object.Parent!])
            part.Rect!.LocalScale = size;
    }

    // A bed that shows no plants is done with the first touch.
    void Harvest()
    {
        if (isHarvested || !dataSlot.IsFilled)
            return;
        // The plant leaves the list and goes to whoever hears the message, so ClearPlantsImages no
        // longer destroys it.
        if (Animations.Items.GetAtRandom(remove: true) is { } plant)
        {
            Sounds?.Play(SoundCartHarvest);
            StaticType.UI.Reaction(Message.HarvestAnimation, plant);
        }
        isHarvested = Animations.Items.Count == 0;
        StaticType.UI.Reaction(Message.SlotHarvested, (int)dataSlot.Reference!.Group, this, isHarvested);
    }

    /// <summary>
    /// Half of the throws get 100 more, to either side: for 50 that is up to about 50, or from 100
    /// to about 150.
    /// </summary>
    static float Sidewards(int most) =>
        (ExtensionMethods._50x50() ? -1 : 1) * (ExtensionMethods.GetRandom(most) + (ExtensionMethods._50x50() ? 100 : 0));

    static string Y(Transform target, float to, float time, Ease ease, float delay = 0) =>
        With(TweenEngine!.LocalMoveY(target, to, time), ease, delay);

    static string Fade(Element element, float to, float time, Ease ease, float delay = 0)
    {
        var tween = With(
            TweenEngine!.To(() => element.Tint.A, alpha => element.Tint = element.Tint.WithAlpha(alpha), to, time), ease, delay);
        // The tween works through two lambdas and can't tell by itself which element it belongs
        // to.
        TweenEngine.SetTarget(tween, element);
        return tween;
    }

    static string With(string tween, Ease ease, float delay = 0)
    {
        TweenEngine!.SetEase(tween, ease);
        TweenEngine.SetDelay(tween, delay);
        return tween;
    }

    static string Paced(string tween)
    {
        // The pace is read once, when the tween is made; a sun that begins or ends later doesn't
        // change it.
        TweenEngine!.SetTimeScale(tween, Pace);
        return tween;
    }
}
