/*
 * Builds the scene objects for the yard and for the garden of beds, each with its window. The
 * builders of the yard share one WindowBackground: each creates its part, stores the buttons,
 * views and pictures in the window's properties and returns the object to be placed. The animation
 * sets defined here are played by that window under the names Open, Enable and Custom1 to Custom3,
 * so what a name means for a view is settled here and when it runs is settled there.
 */
using System.Numerics;
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Grovil;

/// <summary>The garden as it stands behind all other windows.</summary>
static class YardCards
{
    /// <summary>Above the screen.</summary>
    static readonly Vector2 siloInSky = new(0, 1100);

    /// <summary>
    /// Left of the screen, where the cart starts hidden and where it leaves to; its negation is the
    /// point at the right from which it drives in.
    /// </summary>
    const float Away = -1500;

    /// <summary>
    /// The window exists before its parts, as the builders called in the list below fill in its
    /// properties. Init and the messages use these without a null check, so each builder has to
    /// assign its own before it returns.
    /// </summary>
    [Template("UI/Parts/Base/Background")]
    static SceneObject Background()
    {
        var window = new WindowBackground
        {
            Permanent = true,
            HideOnStart = false,
            EnableEsc = false,
            CartReached = Tones.InCart,
            CartArrival = Tones.CartIn,
            CartDeparture = Tones.CartOut,
            SoundDoghouse = Tones.Dog,
            SoundRain = Tones.Rain,
            SoundAmbient = Tones.Birds,
            SoundSiloFall = Tones.SiloFall,
            SoundSiloBounce = Tones.SiloBounce,
            SoundSiloBoxOpen = Tones.SiloOpen,
        };
        return new SceneObject
        {
            window,
            new Canvas { Order = Places.Order.Meadow },
            new SceneObject("Meadow") { new Meadow() }.Filling(),
            Rainbow(window).Stands(Spot.Top, new(0, 470), Spot.Top, new(0, 250)),
            Silo(window).Stands(Spot.Middle, new(408, 270), Spot.Middle, new(650, 180), 0.85f),
            Doghouse(window).Stands(Spot.Middle, new(-408, 265), Spot.Middle, new(-650, 60), 0.85f),
            Tractor(window).Stands(Spot.Middle, new(-416, -450), Spot.Middle, new(-640, -330), 0.9f),
            Cat(window).Stands(Spot.Middle, new(396, -440), Spot.Middle, new(-420, -420), 0.9f),
            Cart(window),
        }.Filling();
    }

    static SceneObject Rainbow(WindowBackground window)
    {
        var rainbow = new Image { Picture = GardenIcons.Rainbow, Tint = Color.White.WithAlpha(0.5f) }.Put(0, 0, 620);
        // Hidden until the window's tick each second finds the rainbow record running.
        rainbow.Active = false;
        window.Rainbow = rainbow;
        return rainbow;
    }

    /// <summary>
    /// Fixes both screen shapes to the middle, so that only the gaps and the size on a wide screen
    /// are left to choose.
    /// </summary>
    static TurningSpot Centred(Vector2 upright, Vector2 wide, float wideSize) =>
        new() { Upright = Spot.Middle, UprightGap = upright, Wide = Spot.Middle, WideGap = wide, WideSize = wideSize };

    static SceneObject Silo(WindowBackground window)
    {
        window.BtnSilo = new Button();
        window.SiloIcon = new Image { Picture = Resources.Load<Picture>($"{YardPictures.SiloPath}_1") };
        window.SiloMoneyIcon = new Image { Picture = Icons.Coin };
        // Enable is the fall from the sky, gaining speed for 0.7 seconds; when it has finished,
        // the window plays Custom1, the bounce. Custom2 is the swelling when the silo is opened.
        window.BtnSiloView = new QeltView
        {
            Superposition = Superposition.Merge,
            Sets =
            {
                new QeltAnimation(Enable).Move(Vector2.Zero, 0.7f, from: siloInSky, ease: Ease.InQuad),
                new QeltAnimation(Custom1).Move(new(0, 60), 0.18f, ease: Ease.OutQuad, loops: 2),
                new QeltAnimation(Custom2).Scale(1.12f, 0.3f, ease: Ease.OutQuad, loops: 2),
            },
        };
        var money = window.SiloMoneyIcon.Put(0, 190, 80);
        money.Add(new Animator { States = Bobbing });
        return new SceneObject("Silo")
        {
            window.BtnSilo, window.BtnSiloView,
            new Image { Picture = Ground.Shadow }.Put(0, -140, 200),
            window.SiloIcon.Put(0, 0, 190), money,
        }.Put(0, 0, 200, 320);
    }

    /// <summary>
    /// The second step waits 0.5 seconds, exactly as long as the first one lasts, so swelling and
    /// shrinking follow each other in a loop of one second. If one length changes, the delay must
    /// change too.
    /// </summary>
    static AnimatorStates Bobbing => new()
    {
        new AnimatorState("Waits")
            .AtStart()
            .Scale(1.15f, 0.5f, from: 1, ease: Ease.InOutQuad)
            .Scale(1, 0.5f, ease: Ease.InOutQuad, delay: 0.5f)
            .Repeats(),
    };

    static SceneObject Doghouse(WindowBackground window)
    {
        window.BtnDoghouse = new Button();
        // Both sets move only the part called "Dog", so the name given to the picture below has to
        // match. The window reads Custom1 to see whether the dog is still jumping.
        window.ViewDoghouse = new QeltView
        {
            Superposition = Superposition.Merge,
            Sets =
            {
                new QeltAnimation(Open) { Cyclic = true }.Move(new(0, -46), 0.9f, part: "Dog", ease: Ease.InOutQuad, loops: 2),
                new QeltAnimation(Custom1).Scale(1.3f, 0.16f, part: "Dog", ease: Ease.OutQuad, loops: 4),
            },
        };
        return new SceneObject("Doghouse")
        {
            window.BtnDoghouse, window.ViewDoghouse,
            Load("shadow", Ground.Shadow).Put(0, -88, 200),
            Load("doghouse").Put(0, 0, 190),
            Load("dog").Put(0, -52, 74).Named("Dog"),
        }.Put(0, 0, 200, 190);
    }

    /// <summary>
    /// The tractor sits in a "Home" of its own, and it is this home that gets a place in the yard.
    /// It therefore stays put while the tractor is away with the cart, and the tractor's way back
    /// is simply a move to zero.
    /// </summary>
    static SceneObject Tractor(WindowBackground window)
    {
        window.BtnChain = new Button();
        // Open is the hum, Custom1 the hop that calls for the chain, Custom2 the drive home. In
        // the hop the swing from 4 to -4 degrees covers twice the angle and gets twice the time,
        // and the last turn, from 0 to 0, is a rest of 1.2 seconds.
        window.ViewTractor = new QeltView
        {
            Superposition = Superposition.Merge,
            Sets =
            {
                new QeltAnimation(Open) { Cyclic = true }.Add(Squash(1, 0.99f, 0.18f)),
                new QeltAnimation(Custom1) { Cyclic = true }.Turn(4, 0.12f, ease: Ease.InOutQuad)
                    .Turn(-4, 0.24f, ease: Ease.InOutQuad).Turn(0, 0.12f).Turn(0, 1.2f),
                new QeltAnimation(Custom2).Move(Vector2.Zero, 2.2f, ease: Ease.OutQuad),
            },
        };
        var tractor = new SceneObject("Tractor")
        {
            window.BtnChain, window.ViewTractor,
            Load("shadow", Ground.Shadow).Put(0, -86, 210),
            Load("tractor").Put(0, 0, 206),
        }.Put(0, 0, 210, 176);
        window.Tractor = tractor.Rect!;
        var home = new SceneObject("Home") { tractor }.Put(0, 0);
        window.TractorHome = home.Rect!;
        return home;
    }

    /// <summary>
    /// Width and height are the first two numbers of the vector, the same layout that
    /// WindowBackground.CallForChain writes into the tractor's hum.
    /// </summary>
    static QeltAnimation.Item Squash(float x, float y, float seconds) =>
        new(QeltAnimation.Type.Scale, new Vector4(x, y, 0, 0), seconds) { Loops = 2, Ease = Ease.InOutQuad };

    static SceneObject Cat(WindowBackground window)
    {
        window.ViewCat = new QeltView { Sets = { new QeltAnimation(Open) { Cyclic = true }.Add(Squash(1.02f, 0.97f, 2.4f)) } };
        return new SceneObject("Cat")
        {
            window.ViewCat,
            new Image { Picture = Ground.Shadow }.Put(0, -56, 124),
            new Image { Picture = GardenIcons.Cat }.Put(0, 0, 120),
        }.Put(0, 0, 124, 116);
    }

    // Over the beds: what is sent to the market flies into it.
    static SceneObject Cart(WindowBackground window)
    {
        window.CartIcon = new Image { Picture = Resources.Load<Picture>($"{YardPictures.Elements}/Cart_Empty") };
        // Open drives in from the right and stops at 110, not at 0, to leave room for the tractor:
        // at -300 within the cart it stands at -190, so the pair reaches from about -295 to 280.
        // Custom2 leaves to the left. Custom3 makes the cart invisible, and the next Open has to
        // fade it in again.
        window.View = new QeltView
        {
            Superposition = Superposition.Merge,
            Sets =
            {
                new QeltAnimation(Open).Fade(1, 0.1f).Move(new(110, 0), 1.4f, from: new(-Away, 0), ease: Ease.OutQuad),
                new QeltAnimation(Custom1).Add(Squash(1.03f, 0.94f, 0.16f)),
                new QeltAnimation(Custom2).Move(new(Away, 0), 1.4f, ease: Ease.InQuad),
                new QeltAnimation(Custom3).Fade(0, 0.1f),
            },
        };
        var cart = new SceneObject("Cart")
        {
            window.View,
            new CanvasGroup { Alpha = 0 },
            new Image { Picture = Ground.Shadow }.Put(0, -130, 340),
            window.CartIcon.Put(0, 0, 340),
        }.Put(Away, 0, 340, 255);
        window.CartParent = cart.Rect!;
        // The place on the screen belongs to "Way" and the drive to the cart inside it, so turning
        // the screen and the cart's animations don't overwrite each other's position.
        return new SceneObject("Way")
        {
            new Canvas { Order = Places.Order.Cart },
            Centred(new(0, -760), new(0, -400), 0.8f),
            cart,
        };
    }

    /// <summary>
    /// The name only matters without a picture; a given one, such as the shared shadow, is used as
    /// it is.
    /// </summary>
    static Image Load(string name, Picture? picture = null) =>
        new() { Picture = picture ?? Resources.Load<Picture>($"{YardPictures.Elements}/{name}") };

    [Template("UI/Parts/Base/Garden")]
    static SceneObject Garden()
    {
        // Stays off until WindowGarden.ChangeMode turns it on for adding plants. It comes before
        // the beds in the list below, so that it lies behind them.
        var backdrop = new SceneObject("Light")
        {
            new Plain { Top = Color.Hex(0xFFF6D0, 0.45f), Bottom = Color.Hex(0xFFF6D0, 0.45f) },
        }.Filling();
        backdrop.Active = false;
        var beds = new SceneObject("Beds") { Centred(new(0, 270), new(0, 270), 0.9f) };
        var window = new WindowGarden
        {
            Permanent = true,
            HideOnStart = false,
            EnableEsc = false,
            SlotsParent = beds.Rect!,
            PlantBgr = backdrop,
        };
        return new SceneObject { window, new Canvas { Order = Places.Order.Garden }, backdrop, beds }.Filling();
    }
}
