/*
 * Lets copies of pictures fly from where something was earned to its counter. Reaction in the
 * other half of the class starts each flight, and the targets are set when the counters are built.
 * Coins and stars end in Land, which destroys the copy, pulses the counter and plays a sound;
 * seeds just vanish. A flight's target is relative to the copy's parent, so each method must have
 * the copy under the right parent before it flies to zero.
 */
using System.Numerics;
using static Fairground.Runtime.ExtensionMethods;

namespace Fairground.Grovil;

// Coins, stars and seeds on their way to the counters.
public sealed partial class WindowResources
{
    const int Stars = 5;
    const int SiloCoins = 20;

    /// <summary>Coins that are still under way by then are taken away.</summary>
    const float SiloSeconds = 5;

    static readonly Vector2 middle = new(0.5f);

    /// <summary>What coins from the silo are copies of.</summary>
    public Image GoldIcon { get; set; } = null!;

    public Image SeedTemplate { get; set; } = null!;

    /// <summary>Where coins fly to, and where stars do.</summary>
    public RectTransform GoldAnimationParent { get; set; } = null!;

    /// <inheritdoc cref="GoldAnimationParent"/>
    public RectTransform ExpAnimationParent { get; set; } = null!;

    /// <summary>Lets a counter pulse when something has arrived.</summary>
    public QeltView View { get; set; } = null!;

    public int SoundMAC { get; set; } = -1;

    public int SoundEAC { get; set; } = -1;

    /// <summary>
    /// The copy takes its place from the coin, then the coin is hidden, so it looks as if the coin
    /// itself flew off. The copy ends at zero of the gold parent, on the icon.
    /// </summary>
    void CoinAnimation(Image coin)
    {
        var copy = CopyTo(GoldAnimationParent, coin);
        coin.Object.Active = false;
        Land(copy.FlyTo(Vector2.Zero, 0.8f, Ease.InQuad), copy, UIAnimationEvent.Custom1, SoundMAC);
    }

    // They burst out of the bed first.
    void ExpAnimation(Image icon)
    {
        for (var i = 0; i < Stars; i++)
        {
            var copy = CopyTo(ExpAnimationParent, icon);
            copy.Object.Active = true;
            // Sideways to both sides, but only upwards, from where the icon stands.
            var burst = new Vector2(GetRandom(200, bothSignes: true), GetRandom(160));
            copy.FlyTo(copy.AnchoredPosition + burst, 0.15f, Ease.OutQuad, 0.05f * i);
            // Waits until the burst is over. The last star, number 4, bursts at 0.2, sets off at
            // 0.35 and lands at 1.35 seconds; each star pulses and sounds on its own.
            Land(copy.FlyTo(Vector2.Zero, 1, Ease.InCubic, 0.05f * i + 0.15f), copy, UIAnimationEvent.Custom2, SoundEAC);
        }
    }

    void SiloAnimation(RectTransform silo)
    {
        for (var i = 0; i < SiloCoins; i++)
        {
            var coin = CopyTo(silo, GoldIcon);
            coin.Object.Name = $"Silo_{i}";
            // Coins come from the middle of the silo's right edge, 110 inwards, and stay at scale
            // zero until their burst begins, so waiting coins aren't seen.
            coin.AnchorMin = coin.AnchorMax = new Vector2(1, 0.5f);
            (coin.LocalScale, coin.SizeDelta, coin.AnchoredPosition) = (Vector3.Zero, new Vector2(80), new Vector2(-110, 0));
            // The 50 keeps coins from bursting straight up or staying low: each goes at least that
            // far to one side and that far up.
            var aside = new Vector2(Either(50 + GetRandom(130)), GetRandom(180) + 50);
            // Coins leave one after the other with some chance in it. Counting the full 0.4, the
            // last one waits 0.95 + 0.4 seconds and lands 1 second later, at 2.35, well before the
            // clearing at 5.
            var burst = coin.FlyTo(aside, 0.2f, Ease.OutQuad, GetRandomF(0.4f) + 0.05f * i);
            TweenEngine!.OnStart(burst, () => coin.LocalScale = new Vector3(1, 1, 0));
            // Between burst and flight the coin changes its parent. Without that, the flight to
            // zero would end at the silo and not at the counter.
            TweenEngine.OnComplete(burst, () => JoinCounter(coin));
            var flight = coin.FlyTo(Vector2.Zero, 0.8f, Ease.InQuad);
            Land(flight, coin, UIAnimationEvent.Custom1, SoundMAC);
            TweenEngine.CreateSequence([burst, flight], 1);
        }
        Run(ClearCoins());
    }

    void JoinCounter(RectTransform coin)
    {
        coin.Object.SetParent(GoldAnimationParent.Object);
        coin.Object.MoveToBack();
        // New anchors would shift the coin, so its place is kept before they change and set again
        // after. The flight then goes on from where the burst ended.
        var place = coin.Position;
        coin.AnchorMin = coin.AnchorMax = middle;
        coin.Position = place;
    }

    IEnumerator<Wait> ClearCoins()
    {
        yield return Wait.Seconds(SiloSeconds);
        // Spares only the icon itself, which is the pattern for the next silo and the sign of the
        // counter.
        foreach (var coin in GoldAnimationParent.Object.Children)
        {
            if (coin != GoldIcon.Object)
                coin.Destroy();
        }
    }

    // Before the cart has said where it stands, there is nowhere to come from.
    void SpawnSeed()
    {
        if (!cart.IsAlive())
            return;
        var seed = SeedTemplate.Copy(cart.Object).Rect;
        seed.AnchorMin = seed.AnchorMax = middle;
        seed.AnchoredPosition = new Vector2(GetRandom(140, bothSignes: true), GetRandom(100, bothSignes: true) + 100);
        seed.LocalScale = new Vector3(0, 0, 1);
        seed.Object.Active = true;
        // The seed is placed while it belongs to the cart, so its start is around the cart. Only
        // then does it move to the counter, so that the flight's target counts from there.
        seed.Object.SetParent(SeedsButton.Object);
        SeedAnimation(seed);
    }

    /// <summary>
    /// A seed pops up to double size in 0.15 seconds, rests for 0.1, then flies and shrinks to
    /// normal size in the same time. It ends at the height of the counter, up to 100 to either
    /// side, without pulse or sound.
    /// </summary>
    static void SeedAnimation(RectTransform seed)
    {
        var (delay, seconds) = (GetRandomF(0.1f), GetRandomF(0.1f) + 0.4f);
        Delay(TweenEngine!.Scale(seed, new Vector3(2, 2, 1), 0.15f), delay);
        var flight = seed.FlyTo(new Vector2(GetRandom(100, bothSignes: true), 0), seconds, Ease.Linear, delay + 0.25f);
        TweenEngine.OnComplete(flight, () => seed.Object.Destroy());
        Delay(TweenEngine.Scale(seed, new Vector3(1, 1, 0), seconds), delay + 0.25f);
    }

    /// <summary>
    /// The flight is the tween's name, as FlyTo returns it. All of this happens on its completion,
    /// so a coin that is cleared away earlier must not count on it.
    /// </summary>
    void Land(string flight, RectTransform thing, UIAnimationEvent pulse, int sound) => TweenEngine!.OnComplete(flight, () =>
    {
        thing.Object.Destroy();
        View.PlayAnimation(pulse);
        Sounds?.Play(sound);
    });

    // Where its original is, and behind those that came before.
    static RectTransform CopyTo(RectTransform parent, Image original)
    {
        var copy = original.Copy(parent.Object).Rect;
        copy.Position = original.Rect.Position;
        copy.Object.MoveToBack();
        return copy;
    }

    static void Delay(string tween, float seconds) => TweenEngine!.SetDelay(tween, seconds);

    static int Either(int value) => _50x50() ? -value : value;
}
