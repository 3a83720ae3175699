using System.Collections;
using System.Numerics;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// A named place in a scene: a transform, components and ordered children. Built with <c>new</c> it is loose and
/// nothing in it wakes; it comes to life when it is put into a scene or copied there.
/// </summary>
public sealed partial class SceneObject : SceneThing, IEnumerable
{
    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];
    bool active = true;

    public SceneObject() : this("") { }

    public SceneObject(string name) : this(name, new Transform()) { }

    /// <summary>At a place below its parent, and turned to the right by some degrees.</summary>
    public SceneObject(string name, Vector3 at, float yaw = 0) : this(name) => Put(at, yaw);

    SceneObject(string name, Transform transform)
    {
        Name = name;
        Transform = transform;
        transform.Object = this;
        components.Add(transform);
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>From 0 to 31. Cameras, physics and rays choose by it.</summary>
    public int Layer
    {
        get;
        set
        {
            field = value;
            Physics.MarkChanged(this);
        }
    }

    /// <summary>Physics has a part in it: it is told of every move, change of layer and departure.</summary>
    internal bool IsPhysical { get; set; }

    /// <summary>Physics knows already that it has to look at this object.</summary>
    internal bool IsMarkedChanged { get; set; }

    public Transform Transform { get; private set; }

    /// <summary>The transform as a rectangle; null for what isn't part of an interface.</summary>
    public RectTransform? Rect => Transform as RectTransform;

    public SceneObject? Parent { get; private set; }

    /// <summary>The scene that it belongs to; null while loose.</summary>
    public Scene? Scene { get; private set; }

    public ReadOnlySpan<SceneObject> Children => CollectionsMarshal.AsSpan(children);

    public ReadOnlySpan<Component> Components => CollectionsMarshal.AsSpan(components);

    public int ChildCount => children.Count;

    public SceneObject ChildAt(int index) => children[index];

    /// <summary>Its own switch; see <see cref="IsActive"/> for the answer that counts.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            if (Scene is not null)
                SpreadActivity();
        }
    }

    /// <summary>Its own switch and those of all its parents are on.</summary>
    public bool IsActive => Scene is null ? active && (Parent?.IsActive ?? true) : isLive;

    /// <summary>Its place among its siblings; in an interface later ones are drawn over earlier ones.</summary>
    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings)
                return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Layout.TellRearranged(this);
        }
    }

    public void MoveToFront() => SiblingIndex = int.MaxValue;

    public void MoveToBack() => SiblingIndex = 0;

    /// <summary>Adds a component. On an object in a scene it wakes inside this call.</summary>
    public T Add<T>() where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    /// <inheritdoc cref="Add{T}()"/>
    public void Add(Component component)
    {
        if (component.Object is not null)
            throw new InvalidOperationException($"{component} hangs on an object already: add a copy of it.");
        if (component is Transform transform)
        {
            Replace(transform);
            return;
        }
        if (component.NeedsRect && Rect is null)
            BecomeRect();
        component.Object = this;
        components.Add(component);
        if (isLive)
            Awaken(component);
    }

    /// <summary>Shows a mesh, in the colours that it has.</summary>
    public void Add(Mesh mesh) => Add(new MeshDrawer { Mesh = mesh });

    /// <summary>Hangs a tree below this object; null is skipped, so that a template can leave parts out.</summary>
    public void Add(SceneObject? child) => child?.SetParent(this, keepWorldPlace: false);

    public void Add(IEnumerable<SceneObject> more)
    {
        foreach (var child in more)
            Add(child);
    }

    /// <summary>Gives a tree that is made elsewhere its place below its parent, while a larger one is written.</summary>
    /// <param name="yaw">In degrees to the right.</param>
    public SceneObject Put(Vector3 at, float yaw = 0, float scale = 1)
    {
        Transform.LocalPosition = at;
        Transform.LocalEulerAngles = new Vector3(0, yaw, 0);
        Transform.LocalScale = new Vector3(scale);
        return this;
    }

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    public override string ToString() => Name;

    List<SceneObject>? Siblings => Parent?.children ?? Scene?.RootList;

    internal void Remove(Component component) => components.Remove(component);

    void BecomeRect()
    {
        var rect = new RectTransform();
        rect.TakePlaceOf(Transform);
        Replace(rect);
    }

    void Replace(Transform transform)
    {
        transform.Object = this;
        components[0] = Transform = transform;
    }
}
