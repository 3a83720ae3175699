/*
 * Describes the Dovrane edition: its name, emblem, tables, colours and first scene. FirstScene and
 * the template on Scene carry the same path, so they must change together.
 */
namespace Fairground.Dovrane;

/// <summary>A calm board of tiles: the menu of a game to come, with the garden's hand.</summary>
public sealed class Dovrane : Edition
{
    public override string Name => "Dovrane";

    /// <summary>
    /// The path is the one that MenuCards gives to its towers sign.
    /// </summary>
    public override Picture? Emblem => Resources.Load<Picture>("UI/Icons/Menu/towers");

    public override string FirstScene => "Scenes/Dovrane";

    public override IEnumerable<ReferenceCollection> Tables =>
    [
        new ReferenceDovrane(),
        new ReferenceRanks(),
        new ReferenceResources { [CommonRecords.Gold] = new() },
        new ReferencePurchases(),
        new ReferenceStrings(),
    ];

    public override void Begin()
    {
        // Set before the base begins, so that whatever is started there already finds these
        // colours.
        UiLook.Current = Look;
        base.Begin();
    }

    static UiLook Look => new()
    {
        Accent = Color.Hex(0xFFF1D2),
        Active = Color.Hex(0xFFF1D2),
        Ink = Color.Hex(0x2A2150),
        Deep = Color.Hex(0x00304F),
        Paper = Color.Hex(0xFFF1D2),
        Top = Color.Hex(0x00497E),
        Bottom = Color.Hex(0x00304F),
    };

    [Template("Scenes/Dovrane")]
    static SceneObject Scene() => new()
    {
        new SceneObject("Data") { new ProfileDovrane(), new BoardPedia() },
        new SceneObject("UI") { new Canvas(), new UIMain() },
        new SceneObject("Camera") { new Camera() },
    };
}
