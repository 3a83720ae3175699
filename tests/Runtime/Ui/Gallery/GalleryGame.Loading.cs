/*
 * Supplies the gallery with the screens shown while something loads. "Start" and "Consent" go
 * through Load, which requests the loading screen and sends the second message a little later;
 * "Next scene" requests Page.Loading with a Harbour and reports progress at once. NextScene builds
 * a loading window with a hint, and Lighthouse draws the picture that Harbour names as its icon.
 */
using Fairground.Runtime;

namespace Fairground.Gallery;

public sealed partial class GalleryGame
{
    /// <summary>A scene that is on its way.</summary>
    sealed class Harbour : DataSceneBase
    {
        /// <summary>
        /// The icon is the path in Lighthouse's Resource attribute; the two strings have to stay
        /// alike.
        /// </summary>
        public override ReferenceSceneBase Reference { get; } = new() { Name = "The old harbour", Icon = "Gallery/Harbour" };
    }

    static IEnumerable<Exhibit> Waiting =>
    [
        new("Start", () => Load(() => StaticType.UI.Reaction(Message.LoadingProgress, 0.6f))),
        new("Consent", () => Load(() => StaticType.UI.Reaction(Message.RequestPage, Page.PrivacyPolicy))),
        new("Next scene", () =>
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.Loading, new Harbour());
            StaticType.UI.Reaction(Message.LevelLoading, 0.4f);
        }),
    ];

    [Template("UI/Parts/Common/Loading")]
    static SceneObject NextScene() => LoadingCards.Of(new WindowPreLoadingScreen
    {
        HelperMessageKeys = { "Boats that carry lanterns sail at night as well. Watch the tide: it comes in every six minutes." },
    });

    [Resource("Gallery/Harbour")]
    static Picture Lighthouse() => new Sketch()
        .Solid("M8 78Q50 62 92 78V92H8Z", 0x4FBDF5)
        .Solid("M40 30H60L66 78H34Z", 0xFFF1DC)
        .Flat("M38.500 44H61.500L63 56H37Z", 0xFF6B5E)
        .Solid("M38 14H62V30H38Z", 0xFFC531, shade: 4)
        .ToPicture("harbour");

    // The screen is there with the next frame.
    static void Load(Action then)
    {
        // What follows speaks to the screen requested here, so it is put off by 0.1 seconds; sent
        // at once, it could come before there is a screen to take it.
        StaticType.UI.Reaction(Message.RequestPage, Page.LoadingScreen);
        UIBase.DelayedAction(0.1f, then);
    }
}
