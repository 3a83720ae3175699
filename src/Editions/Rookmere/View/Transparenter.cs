using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>
/// What stands between the camera and the player's unit turns into a pattern of dots, through which one sees him. Its
/// shadow stays.
/// </summary>
public sealed class Transparenter : Component
{
    const int FramesApart = 3;
    const float Reach = 400, LeftOver = 0.34f, Haste = 9;

    // Some dots of every four by four are left out, evenly spread: nothing has to be sorted, and nothing is mixed.
    const string Dots = """
        const float steps[16] = float[](0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5);
        ivec2 at = ivec2(gl_FragCoord.xy) & 3;
        if (steps[at.y * 4 + at.x] / 16 >= numbers.x) discard;

        """;

    static readonly Look seeThrough = SeeThrough("see-through", "");

    /// <summary>From the middle of somebody to his side. Further out a ray would begin in the wall beside him.</summary>
    static readonly Vector3 side = new(0.9f, 0, 0);

    static readonly Vector3 head = new(0, 1.8f, 0);

    readonly List<Faded> fading = [];
    int frame;

    /// <summary>What can hide somebody. Cars hide those on foot too.</summary>
    public LayerMask Mask { get; set; } = Layers.Building | Layers.Garage;

    /// <summary>Looks as the camera does; null for this object.</summary>
    public Transform? Origin { get; set; }

    /// <param name="look">That of the whole thing.</param>
    public static Look SeeThrough(string name, string look) => new(name, Dots + look, "left");

    protected override void OnUpdate()
    {
        if (++frame % FramesApart == 0)
            Find();
        for (var i = fading.Count - 1; i >= 0; i--)
        {
            if (!fading[i].Step())
                fading.RemoveAt(i);
        }
    }

    void Find()
    {
        foreach (var faded in fading)
            faded.IsHiding = false;
        // In the menu he stands before everything.
        if (GameComponent.CurrentUnit is not { } player)
            return;
        // A corner that hides half of him hides one of his sides. A car beside him only hides his legs.
        Find(GameComponent.MyPosition - side, Mask);
        Find(GameComponent.MyPosition + side, Mask);
        if (!player.IsInCar)
            Find(GameComponent.MyPosition + head, Layers.Vehicle);
    }

    void Find(Vector3 from, LayerMask what)
    {
        var eye = Origin ?? Transform;
        var way = eye.Get<Camera>() is { IsParallel: false } ? eye.Position - from : -eye.Forward;
        if (!Physics.Ray(from, way, out var hit, Reach, what))
            return;
        if (hit.Collider.Body?.Get<CarComponent>() is { } car)
        {
            car.Object.GetAllBelow<MeshDrawer>().ForEach(Fade);
            return;
        }
        if (hit.Collider.Get<TransparentComponent>() is not { } part)
        {
            Fade(hit.Collider.GetAbove<MeshDrawer>());
            return;
        }
        Fade(part.Renderer);
        foreach (var neighbour in part.Neighbours)
            Fade(neighbour.Alive()?.Renderer);
    }

    void Fade(MeshDrawer? drawer)
    {
        if (drawer is null)
            return;
        foreach (var faded in fading)
        {
            if (faded.Drawer == drawer)
            {
                faded.IsHiding = true;
                return;
            }
        }
        fading.Add(new Faded(drawer));
    }

    protected override void OnDisable()
    {
        foreach (var faded in fading)
            faded.Restore();
        fading.Clear();
    }

    sealed class Faded
    {
        readonly Material usual, dotted;
        float left = 1;

        public Faded(MeshDrawer drawer)
        {
            (Drawer, usual, dotted) = (drawer, drawer.Material, drawer.OwnMaterial);
            dotted.Look = Snow.SeeThroughOf(usual) ?? seeThrough;
            dotted["left"] = left;
        }

        public MeshDrawer Drawer { get; }

        public bool IsHiding { get; set; } = true;

        // A car that has burned out meanwhile keeps its black.
        bool IsDotted => Drawer.IsAlive() && Drawer.Material == dotted;

        /// <summary>False when it is whole again, looks different by now, or is gone with its map.</summary>
        public bool Step()
        {
            if (!IsDotted)
                return false;
            left = Easing.Towards(left, IsHiding ? LeftOver : 1, Haste, 0.02f);
            dotted["left"] = left;
            if (left < 1)
                return true;
            Restore();
            return false;
        }

        public void Restore()
        {
            if (IsDotted)
                Drawer.Material = usual;
        }
    }
}
