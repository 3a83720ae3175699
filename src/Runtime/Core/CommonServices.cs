/*
 * Builds the object that carries a game's lasting services, and the templates for them. The object
 * holds a DontDestroyScript beside an Instantiator that is given the services' folder and works at
 * wake. Each template method answers for one path in that folder and builds a new object with its
 * components; the methods share nothing but the folder's name.
 */
namespace Fairground.Runtime;

/// <summary>
/// The services that every game has from its start to its end. A game that wants one to be different puts its own
/// under the same path, and names those that it does without: see <see cref="Edition"/>.
/// </summary>
static class CommonServices
{
    /// <summary>
    /// DebugTools.Instance and the console templates spell this folder out in their own paths, so a
    /// new name has to go there too.
    /// </summary>
    const string Folder = "SystemInstantiator";

    public static SceneObject All() =>
        new("Services") { new DontDestroyScript(), new Instantiator { Path = Folder, Method = Method.AtWake } };

    [Template($"{Folder}/UpdateSystem")]
    static SceneObject Updates() => [new UpdateSystem()];

    [Template($"{Folder}/Coroutines")]
    static SceneObject Routines() => [new Coroutines()];

    [Template($"{Folder}/Pool")]
    static SceneObject Pool() => [new PoolManager()];

    [Template($"{Folder}/EventsQueue")]
    static SceneObject Queue() => [new EventsQueue()];

    [Template($"{Folder}/Tweens")]
    static SceneObject Tweens() => [new TweenContainer(), new TweenAnimation(), new TweenEngineAPI()];

    [Template($"{Folder}/DebugTools")]
    static SceneObject Logs() =>
    [
        new DebugTools
        {
            // The entry for None also serves subjects that have none of their own; without it,
            // DebugTools would drop their lines.
            Owners =
            {
                new() { Subject = DebugSubject.None },
                new() { Subject = DebugSubject.SubjectC, Color = Color.Hex(0x7FD1FF) },
                new() { Subject = DebugSubject.SubjectF, Color = Color.Hex(0xFFC46B) },
            },
        },
    ];

    [Template($"{Folder}/VibrationSystem")]
    static SceneObject Vibration() => [new VibrationSystem()];

    [Template($"{Folder}/ScreenshotMaker")]
    static SceneObject Screenshots() => [new ScreenshotMaker()];

    [Template($"{Folder}/DevelopmentInfo")]
    static SceneObject Development()
    {
        var lines = new Label
        {
            FontSize = 28,
            Align = TextAlign.Left,
            VerticalAlign = VerticalAlign.Bottom,
            Look = new TextLook { Outline = 4 },
        };
        var place = new RectTransform();
        place.Stretch(margin: 10);
        SceneObject overlay = new("overlay") { new Canvas { Order = CanvasOrder.Measures }, new SceneObject("lines") { place, lines } };
        // Only the overlay is switched off for players: DevelopmentInfo sits on the object above
        // it and stays active.
        overlay.Active = DevelopmentInfo.IsForDevelopers;
        return [new DevelopmentInfo { Overlay = lines }, overlay];
    }
}
