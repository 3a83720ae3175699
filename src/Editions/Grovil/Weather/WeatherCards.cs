/*
 * Builds in code the sun and the cloud in the sky and the cards that offer or settle their
 * bonuses. A template method creates its window component, lays out the scene around it, and hands
 * over the labels, buttons and views which that window changes later. The look is therefore
 * settled here, while WindowSun, WindowCloud and their dialogs decide what is shown and when. Sun
 * and cloud share the counter made by Pill, and both offers word their time through PeriodOf.
 */
using System.Numerics;
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Grovil;

static class WeatherCards
{
    static readonly Vector2 top = new(0.5f, 1);

    /// <summary>
    /// Loaded by path at every read. The ! checks nothing at run time, so a null result would
    /// travel on into the Image.
    /// </summary>
    static Picture SunPicture => Resources.Load<Picture>($"{YardPictures.Elements}/sun")!;

    static Picture CloudPicture => Resources.Load<Picture>($"{YardPictures.Elements}/cloud")!;

    /// <summary>"For 4 hours".</summary>
    public static string PeriodOf(float seconds)
    {
        // Fractions of a second are cut off first. The rain offer is worded by the same
        // bonusSun_period text, so a changed translation shows on both cards.
        var period = ((int)seconds).GetTimeString(1, alwaysTwoDigits: false, spaceAfterNumber: true).Trim();
        return string.Format("bonusSun_period".Translate(), period);
    }

    /// <summary>
    /// WindowSun uses its button, icon, counter, labels and light without a null check, so all of
    /// them have to be set here.
    /// </summary>
    [Template("UI/Parts/Base/Sun")]
    static SceneObject Sun()
    {
        var window = new WindowSun
        {
            Permanent = true,
            HideOnStart = false,
            EnableEsc = false,
            SoundActivated = Tones.SunOn,
            SoundDeactivated = Tones.SunOff,
            BtnSun = new Button(),
            SunIcon = new Image { Picture = SunPicture },
        };
        window.Left = Pill(out var value, out var time);
        // Has to start hidden: if no sun shines at the start, UpdateSunBonus returns early and
        // nothing else would hide it.
        window.Left.Active = false;
        (window.LeftValue, window.LeftTime) = (value, time);
        var sun = new SceneObject("Sun")
        {
            window.BtnSun, new ClickSound { Sound = UiLook.Current.Press },
            window.SunIcon.Put(0, 0, 184),
            window.Left,
        }.Put(0, 0, 184, 184);
        // UpdateSunBonus plays these two when the sun begins or ends, and the names must match the
        // ones it asks for.
        window.Light = new QeltView
        {
            Superposition = Superposition.Break,
            Sets = { new QeltAnimation(Enable).Fade(1, 1), new QeltAnimation(Disable).Fade(0, 1) },
        };
        // Starts at alpha 0 for the same reason as the counter: without a running bonus no
        // animation is played at the start. It lets the pointer through because it lies over a
        // large part of the screen.
        var light = new SceneObject("Light")
        {
            window.Light,
            new CanvasGroup { Alpha = 0, LetsPointerThrough = true },
            new Plain { Top = Color.Hex(0xFFE36E, 0.5f), Bottom = Color.Hex(0xFFF6C8, 0) },
        }.Filling();
        // The sky alone.
        light.Rect!.AnchorMin = new(0, 0.6f);
        return new SceneObject
        {
            window, new Canvas { Order = Places.Order.Sky },
            light,
            sun.Stands(Spot.Top, new(-396, 456), Spot.Top, new(-310, 250), 0.9f),
        }.Filling();
    }

    [Template("UI/Parts/Base/Cloud")]
    static SceneObject Cloud()
    {
        // The group starts unseen and lets presses through, so the cloud does nothing until
        // ShowCloud(true) turns both round.
        var window = new WindowCloud
        {
            HideOnStart = false,
            EnableEsc = false,
            BtnCloud = new Button(),
            Group = new CanvasGroup { Alpha = 0, LetsPointerThrough = true },
            View = new QeltView
            {
                Superposition = Superposition.Break,
                Sets = { new QeltAnimation(Enable).Fade(1, 0.4f), new QeltAnimation(Disable).Fade(0, 0.3f) },
            },
            BtnCloudView = new QeltView
            {
                Sets = { new QeltAnimation(Open) { Cyclic = true }.Move(new(0, 12), 4, ease: Ease.InOutQuad, loops: 2) },
            },
        };
        window.AllBut.AddRange(DockCards.Without);
        // Needs no hiding here, unlike the sun's: UpdateCloudBonus sets its Active at every call,
        // and Init makes the first one.
        window.CloudTimeIcon = Pill(out var value, out var time);
        (window.CloudValue, window.CloudTime) = (value, time);
        var cloud = new SceneObject("Button")
        {
            window.BtnCloud, window.BtnCloudView,
            new ClickSound { Sound = UiLook.Current.Press },
            new Image { Picture = CloudPicture }.Put(0, 0, 206),
            window.CloudTimeIcon,
        }.Put(0, 0, 206, 165);
        // The fade has a view of its own, apart from the drifting of the button. ShowCloud kills
        // the animations of this view each time, while the cyclic drift is started just once, in
        // Init, and would not come back.
        var sky = new SceneObject("Cloud") { window.View, window.Group, cloud }.Put(0, 0, 206, 165);
        return new SceneObject
        {
            window, new Canvas { Order = Places.Order.Sky },
            sky.Stands(Spot.Top, new(96, 440), Spot.Top, new(430, 220), 0.9f),
        }.Filling();
    }

    /// <summary>Below sun and cloud: what they bring, and for how long.</summary>
    static SceneObject Pill(out Label value, out Label time) => new SceneObject("Left")
    {
        new Box { Look = Plates.Counter with { Border = 3 }, IsSolid = false },
        Caption("", 28).As(out value).Put(-66, 0, 76, 44),
        Caption("", 28).As(out time).Put(40, 0, 130, 44),
    }.Put(0, -104, 226, 48);

    [Template("UI/Parts/Base/BonusSun")]
    static SceneObject BonusSun()
    {
        // Title and text stay as they are. The period is empty until WindowBonusSun fills it in
        // AfterShow.
        var window = new WindowBonusSun { Pages = { Page.BonusSun } };
        var card = Card(760, 0,
            Title("bonusSun_title"),
            Picture(SunPicture, 260),
            Text("bonusSun_text", 42),
            Caption("", 56).As(out Label period),
            MainButton("bonusSun_button", Icons.Film).Shows(static () => Records.Sun.Data!.Reference!.AdsPrice).As(out Button action),
            CloseButton());
        (window.Period, window.BtnAction) = (period, action);
        return new() { window, card };
    }

    [Template("UI/Parts/Base/BonusCloud")]
    static SceneObject BonusCloud()
    {
        // Title, text and button label are handed over too, because WindowBonusCloud changes their
        // wording with the state of the rain. The keys given below are those for no rain, the
        // state with an empty ending.
        var window = new WindowBonusCloud { Pages = { Page.BonusCloud } };
        var card = Card(760, 0,
            Title("bonusCloud_title").As(out Label title),
            Picture(CloudPicture, 260),
            Text("bonusCloud_text", 42).As(out Label text),
            Caption("", 56).As(out Label period),
            MainButton("bonusCloud_button", Icons.Film).As(out Button action).As(out Label button)
                .Shows(static () => Records.Rain.Data!.Reference!.AdsPrice),
            CloseButton());
        (window.Title, window.Text, window.Period) = (title, text, period);
        (window.BtnAction, window.ButtonText) = (action, button);
        return new() { window, card };
    }

    [Template("UI/Parts/Base/SunResult")]
    static SceneObject SunResult()
    {
        // The amount starts empty and is counted up by AfterShow, with this sound at every change
        // of the text. The button also answers to the enter key.
        var window = new WindowSunResult { Pages = { Page.SunResult }, SoundScoreUp = Tones.CountUp };
        var card = Card(760, 0,
            Plates.Board("sunResult_title"),
            Picture(SunPicture, 240),
            Text("sunResult_text", 42),
            Row(Picture(Icons.Coin, 96), Caption("", 84).As(out Label value)),
            MainButton("sunResult_button").With(new EnterKey()).As(out Button action));
        (window.Val, window.BtnAction) = (value, action);
        return new() { window, card };
    }
}
