/*
 * Sells a spin for an ad or for gems, turns the wheel to the prize and hands it over. A paid click
 * leads to Spin, which draws the prize first; Turn only plays the way to it, and Grant gives it.
 * While the field spin is set, clicks, Show and Close do nothing, and Grant clears it. The box
 * remembers what was drawn, so OnStart can still give a prize whose spin was cut off.
 */
using System.Numerics;

namespace Fairground.Fusemark;

/// <summary>The wheel of fortune. While it turns, nothing else happens.</summary>
public sealed class WindowRoulette : Window
{
    const float FullTurn = 360;

    /// <summary>
    /// Filled at the first showing, and its being empty is what marks that showing. Turn looks up
    /// here where a prize lies.
    /// </summary>
    readonly Dictionary<IPrice, RectTransform> rewards = [];
    ItemPriceView? priceAds;
    ItemPriceView? priceGem;
    Routine? spin;

    public Button? AdsButton { get; set; }

    public SceneObject? PriceAdsPlacement { get; set; }

    public SceneObject? PricePlacement { get; set; }

    /// <summary>The wheel's places, clockwise from the top.</summary>
    public List<RectTransform> RewardPlaces { get; } = [];

    /// <summary>What turns.</summary>
    public RectTransform? RewardsRoot { get; set; }

    public Label? TextTimer { get; set; }

    public Label? TextCount { get; set; }

    /// <summary>In degrees a second.</summary>
    public float RotationSpeed { get; set; } = 360;

    /// <summary>In degrees a second, gained in a second.</summary>
    public float Acceleration { get; set; } = 300;

    /// <summary>Seconds for which it turns evenly.</summary>
    public Clamper Timer { get; set; } = new(1, 1, 2);

    static DataLootBox? Roulette => Records.Roulette.Data;

    public void OnAdsClick()
    {
        // Only a plain false brings the warning; without a box the answer is null and nothing
        // happens. The spin itself waits for AfterAds.
        if (spin is null && Roulette?.Buy(Payer!, ads: true, AfterAds) == false)
            Pieces.WarnOfNoVideo();
    }

    public void OnPriceClick()
    {
        if (spin is not null || DoubleClick.IsSecond())
            return;
        // Gems are paid at once, so the spin follows without a callback. Anything but true sends
        // the player to the gem shop.
        if (Roulette?.Buy(Payer!, ads: false, null) == true)
            Spin();
        else
            StaticType.UI.Reaction(Message.RequestPage, Page.GemShop, Page.Roulette);
    }

    /// <summary>A wheel that turns can't be left.</summary>
    public override void Show(bool show, params object?[] parameters)
    {
        if (spin is null)
            base.Show(show, parameters);
    }

    /// <inheritdoc cref="Show"/>
    public override void Close(float timeout, params object?[] parameters)
    {
        if (spin is null)
            base.Close(timeout, parameters);
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (Roulette is not { } box)
            return;
        // The game was killed while it turned.
        if (box.Drawn > 0)
            box.GiveDrawn(Payer!);
        Listen(box.OnChangedItem, UpdateTimer);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (Roulette?.Reference is not { } design)
            return;
        if (rewards.Count == 0)
        {
            priceAds = UIItemType.ItemPriceViewEarningPink.Create<ItemPriceView>(PriceAdsPlacement, design.AdsPrice, AdsButton);
            priceGem = UIItemType.ItemPriceViewEarningGreen.Create<ItemPriceView>(PricePlacement, design.Price);
            // Pairs by order and stops at the shorter list, so a reward beyond the last place
            // would get no view.
            foreach (var (reward, place) in design.Rewards.Rewards.Zip(RewardPlaces))
            {
                UIItemType.ItemSpin.Create(place.Object, reward);
                rewards.Add(reward, place);
            }
        }
        priceGem?.UpdateItem(design.Price);
        Run(Tick());
    }

    IEnumerator<Wait> Tick()
    {
        while (true)
        {
            UpdateTimer();
            yield return Wait.Seconds(1);
        }
    }

    void UpdateTimer()
    {
        // The box may report a change while the window is hidden; the next Tick after a showing
        // catches up.
        if (Roulette is not { Reference: { } design } box || Payer is not { } payer || !Object.IsActive)
            return;
        var count = box.GetCount(payer);
        // The countdown shows only when no spin for an ad is left, which is also when the ad
        // button is locked.
        TextTimer?.Object.Active = count == 0;
        TextTimer?.Text = design.Requirement.Left.ToTime();
        TextCount?.Text = $"{count}/{design.MaxADS}";
        AdsButton?.Interactable = count >= 1;
        priceAds?.UpdateFonts();
    }

    // The spin.

    void AfterAds(bool result)
    {
        if (result)
            Spin();
    }

    // An ad may end when the window is gone: the prize comes all the same.
    void Spin()
    {
        // Drawn before anything moves, so neither the speed nor the frame rate has a say in the
        // prize.
        var prize = Roulette!.Draw();
        if (Object.IsActive && prize is not null)
            spin = Run(Turn(prize));
        else
            Grant();
    }

    IEnumerator<Wait> Turn(IPrice prize)
    {
        try
        {
            var speed = 0f;
            // From rest to 360 degrees a second at a gain of 300 takes 1.2 seconds. The angle
            // falls, so the wheel turns clockwise.
            for (; speed < RotationSpeed; speed += Acceleration * Time.Delta)
                yield return TurnTo(Angle - speed * Time.Delta);
            for (var left = Timer.RandomValue(); left > 0; left -= Time.Delta)
                yield return TurnTo(Angle - speed * Time.Delta);
            // Without a place there is nothing to stop at; the finally block still gives the
            // prize.
            if (!rewards.TryGetValue(prize, out var place))
                yield break;
            // Evenly slower, so that it stops with the place at the top.
            var (from, way) = (Angle, FullTurn + (Angle + place.LocalEulerAngles.Z) % FullTurn);
            // OutQuad starts at twice its mean speed, so this time makes the braking begin at the
            // present speed, without a jerk. With the wheel at 100 and the place at -90, the way
            // is 360 + 10 = 370 degrees, which takes about 2.06 seconds at 360. The wheel ends at
            // -270, and -270 - 90 is a full turn: the place is at the top.
            var seconds = 2 * way / speed;
            for (var passed = 0f; passed < seconds; passed += Time.Delta)
                yield return TurnTo(from - way * Easing.At(Ease.OutQuad, passed / seconds));
            // The last frame rarely falls on the exact end, so the final angle is set outright.
            TurnTo(from - way);
        }
        finally
        {
            // What was paid for is given, however the spin has ended.
            Grant();
        }
    }

    float Angle => RewardsRoot!.LocalEulerAngles.Z;

    /// <summary>
    /// Sets the angle at once and returns the wait for a frame, so that a loop can turn and yield
    /// in one line.
    /// </summary>
    Wait TurnTo(float angle)
    {
        RewardsRoot!.LocalEulerAngles = new Vector3(0, 0, angle);
        return Wait.Frame;
    }

    void Grant()
    {
        // Cleared before the page is requested, because Show and Close refuse to act as long as it
        // is set.
        spin = null;
        if (Payer is { } payer && Roulette?.GiveDrawn(payer) is { } prize)
            StaticType.UI.Reaction(Message.RequestPage, Page.CongratulationRoulette, Page.Roulette, prize);
    }
}
