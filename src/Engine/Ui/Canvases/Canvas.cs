using System.Numerics;

namespace Fairground.Engine;

public enum CanvasPlace
{
    /// <summary>Flat over all cameras. Places in its world are canvas units from its lower left corner.</summary>
    Screen,

    /// <summary>
    /// A sheet that stands in the world, with the size and the place it was given. Hung below a camera, it stays before it.
    /// </summary>
    World,
}

/// <summary>
/// The sheet that the elements below it are drawn on. One within another can have an order of its own, and can be
/// switched off without telling the objects on it.
/// </summary>
public sealed class Canvas : Component
{
    static readonly Vector2 usualSize = new(1080, 1920);

    readonly Painting painting = new();
    Vector2 referenceSize = usualSize;
    CanvasPlace place;
    int? order;
    bool liesOverMasks;

    public CanvasPlace Place { get => place; set => Set(ref place, value); }

    /// <summary>
    /// The size that always fits on the screen, in canvas units. It turns with the window: wide for wide ones.
    /// </summary>
    public Vector2 ReferenceSize { get => referenceSize; set => Set(ref referenceSize, value); }

    /// <summary>
    /// Higher ones are drawn over lower ones, wherever they hang. Without an order a canvas within another is drawn
    /// at its place among its siblings; on its own it is one of the windows.
    /// </summary>
    public int? Order { get => order; set => Set(ref order, value); }

    /// <summary>Whether the masks around it leave it whole, as the choices that open over the edge of a scrolled list.</summary>
    public bool LiesOverMasks { get => liesOverMasks; set => Set(ref liesOverMasks, value); }

    /// <summary>Whether everything is laid out for a wide window, and not for an upright one.</summary>
    public static bool IsWide => Display.Size.X > Display.Size.Y;

    /// <summary>The reference size, turned as the window is.</summary>
    public Vector2 TurnedSize => Turn(Root.referenceSize);

    /// <summary>Pixels per canvas unit.</summary>
    public float K => Root.place == CanvasPlace.Screen ? ScaleFor(Root.referenceSize) : 1;

    /// <summary>What no rounded corner or camera of the device covers, in canvas units from the lower left corner.</summary>
    public Rect SafeArea
    {
        get
        {
            var area = Display.SafeArea;
            return new Rect(area.X / K, area.Y / K, area.Width / K, area.Height / K);
        }
    }

    /// <summary>All of it has been seen: what this machine has never drawn before comes a moment after the rest.</summary>
    public bool HasAllPictures =>
        IsSheet || Object.Parent?.GetAbove<Canvas>() is not { } around ? painting.HasAllPictures : around.HasAllPictures;

    /// <summary>The canvas around all others; itself when there is none.</summary>
    public Canvas Root => Object.Parent?.GetAbove<Canvas>()?.Root ?? this;

    protected internal override bool NeedsRect => true;

    /// <summary>What hangs on it, in drawing order.</summary>
    internal CanvasParts Parts { get; private set; } = null!;

    [NotAuthored]
    internal bool IsJoined { get; set; }

    /// <summary>Everything on it, up to date.</summary>
    internal Painting Painting
    {
        get
        {
            Parts.Paint(painting);
            return painting;
        }
    }

    protected override void OnWake()
    {
        Parts = new CanvasParts(this);
        Fit();
    }

    protected override void OnEnable() => Canvases.Join(this);

    protected override void OnDisable() => Canvases.MarkChanged(Object);

    /// <summary>A point of the window, in pixels, in the space of an element.</summary>
    public static Vector2 ToLocal(RectTransform element, Vector2 pixels) =>
        element.GetAbove<Canvas>() is { } canvas && canvas.FromWindow(pixels) is { } point
            ? new Paper(canvas).ToLocal(element, point)
            : default;

    /// <summary>The topmost element under a point of the window that stops the pointer; null where the game shows through.</summary>
    public static SceneObject? ElementAt(Vector2 pixels) => Canvases.Find(pixels);

    /// <summary>Where a point in the space of an element is in the window, in pixels.</summary>
    public static Vector2 ToWindow(RectTransform element, Vector2 local) =>
        element.GetAbove<Canvas>() is { } canvas
            ? Vector2.Transform(local, new Paper(canvas).MatrixOf(element)) * canvas.K
            : default;

    /// <summary>Pixels per canvas unit where an object is, also for things in the world.</summary>
    internal static float ScaleOf(SceneObject? thing) =>
        thing?.GetAbove<Canvas>() is { Root.place: CanvasPlace.Screen } canvas ? canvas.K : ScaleFor(usualSize);

    /// <summary>The point of the canvas, in its units, that lies under a pixel of the window.</summary>
    internal Vector2? FromWindow(Vector2 pixels) =>
        Root.place == CanvasPlace.Screen ? pixels / K : Cameras.PointOn(ToWorld, Object.Layer, pixels);

    /// <summary>Drawn on its own, not as a part of the canvas around it.</summary>
    internal bool IsSheet => (order is not null || Root == this) && IsShown;

    internal int SheetOrder => order ?? CanvasOrder.Windows;

    // Switched off, a canvas takes those within it along.
    bool IsShown => IsRunning && (Object.Parent?.GetAbove<Canvas>()?.IsShown ?? true);

    /// <summary>Lies exactly over the window.</summary>
    internal void Fit()
    {
        if (place != CanvasPlace.Screen || Root != this)
            return;
        Rect.SizeDelta = Display.Size / K;
        Rect.Position = new Vector3(Rect.Size * Rect.Pivot, 0);
    }

    /// <summary>From the paper of one that stands in the world.</summary>
    internal Matrix4x4 ToWorld => Matrix4x4.CreateTranslation(new Vector3(-Root.Rect.Size * Root.Rect.Pivot, 0)) * Root.Rect.Matrix;

    /// <summary>To the paper; on the screen that is the world itself.</summary>
    internal Matrix4x4 FromWorld =>
        Root.place == CanvasPlace.World && Matrix4x4.Invert(ToWorld, out var inverse) ? inverse : Matrix4x4.Identity;

    internal void Draw()
    {
        var size = Root.Rect.Size;
        Painting.Draw(Matrix4x4.CreateScale(2 / size.X, 2 / size.Y, 1) * Matrix4x4.CreateTranslation(-1, -1, 0), K);
    }

    static float ScaleFor(Vector2 reference)
    {
        var fitted = Display.Size / Turn(reference);
        return MathF.Min(fitted.X, fitted.Y);
    }

    static Vector2 Turn(Vector2 reference) => IsWide == reference.X > reference.Y ? reference : new(reference.Y, reference.X);

    void Set<T>(ref T field, T value)
    {
        field = value;
        if (Parts is null)
            return;
        Fit();
        Canvases.MarkChanged(Object);
    }
}
