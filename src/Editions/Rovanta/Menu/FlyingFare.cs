using System.Numerics;

namespace Fairground.Rovanta;

/// <summary>
/// On the purse of the menu: what a run has brought flies into it. The player has it already, and sees it counted coin by coin.
/// </summary>
public sealed class FlyingFare : UIBase
{
    const int Coins = 10;
    const float Size = 90, FlightSeconds = 0.55f, SecondsApart = 0.07f;

    double withheld;

    /// <summary>Where the bill has been.</summary>
    public RectTransform From { get; set; } = null!;

    ItemResource? Counter => GetBelow<ItemResource>();

    public void Fly(double amount)
    {
        if (amount < 1 || Counter is not { Image: { } target } counter || TweenEngine is not { } engine)
            return;
        Withhold(counter, amount);
        for (var i = 0; i < Coins; i++)
        {
            var coin = CoinAt(target);
            var flight = coin.FlyTo(Vector2.Zero, FlightSeconds, Ease.InQuad, i * SecondsApart);
            engine.OnComplete(flight, () =>
            {
                coin.Object.Destroy();
                Withhold(counter, -Math.Min(withheld, amount / Coins));
                Sounds?.Play(SoundId.Count);
            });
        }
    }

    // Whoever drives on at once finds all of it there.
    protected override void OnDisable()
    {
        if (Counter is not { Image: { } target } counter)
            return;
        Withhold(counter, -withheld);
        foreach (var coin in target.Object.Children.ToArray())
            coin.Destroy();
    }

    void Withhold(ItemResource counter, double amount)
    {
        withheld += amount;
        counter.Withhold(amount);
    }

    RectTransform CoinAt(Image target)
    {
        var coin = new SceneObject("Coin") { new Image { Picture = Icons.Coin, KeepsShape = true } };
        target.Object.Add(coin);
        var place = coin.Rect!;
        (place.AnchorMin, place.AnchorMax, place.SizeDelta) = (new(0.5f), new(0.5f), new(Size));
        place.Position = From.Position + new Vector3(ExtensionMethods.GetRandom(120, bothSignes: true), 0, 0);
        return place;
    }
}
