using System.Numerics;

namespace Fairground.Runtime;

/// <summary>When the hub puts up other windows.</summary>
public enum UIInstantiateMode
{
    None = 0,
    SceneLoading = 1,
    PageChanging = 2,
}

/// <summary>A colour that the interface knows by name.</summary>
public sealed record UIColor(string ID, Color Color);

/// <summary>
/// The root of the interface and the hub of all messages: it passes on everything that it is told, and then turns
/// what asks for a page into that page.
/// </summary>
public sealed partial class UIMain : StaticBehaviour, IUI
{
    IColorScheme? colorScheme;

    public List<UIColor> Colors { get; } = [];

    /// <summary>Where effects of the interface go.</summary>
    public Transform? Root { get; set; }

    public Page CurrentPage { get; private set; }

    public float K => Canvas?.K ?? 1;

    public Canvas? Canvas => GetAbove<Canvas>();

    public Vector2 ReferencedResolution
    {
        get
        {
            var size = Canvas?.ReferenceSize ?? Display.Size;
            return size.X > size.Y == Display.Size.X > Display.Size.Y ? size : new Vector2(size.Y, size.X);
        }
    }

    public QeltResolutionParams? ResolutionParameters { get; private set; }

    public IColorScheme? ColorScheme => colorScheme ??= Get<IColorScheme>();

    public override StaticType StaticType => StaticType.UI;

    public Color GetSchemeColor(string id, Color defaultColor) => Colors.FindLast(color => color.ID == id)?.Color ?? defaultColor;

    public override void Reaction(Message message, params object?[] parameters)
    {
        Event(message, parameters);
        Route(message, parameters);
    }

    protected override void OnWake() { }

    // A scene that is loaded again brings a second hub: that one goes, with all that hangs on it.
    protected override void OnEnable()
    {
        if (StaticType.Instance() is { } present && present != this)
            Object.Root.Destroy();
        else
            SaveInstance();
    }

    protected override void OnStart()
    {
        if (StaticType.Instance() != this)
            return;
        ResolutionParameters = new QeltResolutionParams(Display.Size, ReferencedResolution);
        StaticType.ScenesManager.AddSubscriber(this);
        ShowFirstPart();
        MakeTrail();
    }

    protected override void OnDestroy() => DeleteInstance();
}
