namespace Fairground.Tarnvey;

/// <summary>Hangs across the whole canyon and hides the sides from each other until play begins.</summary>
static class TownCurtain
{
    const float Height = 10;

    static float Width => TownPlan.Size.Y;

    public static SceneObject Make() => new("Curtain")
    {
        new Curtain(),
        new CurtainCloth { Width = Width, Height = Height },
        new BoxCollider { Size = new(0.4f, Height, Width), Center = new(0, Height / 2, 0) },
    };

    /// <summary>It stays when the cloth comes down.</summary>
    public static SceneObject Rope()
    {
        var (rope, rings) = (new MeshBuilder(), (int)(Width / 1.5f));
        rope.Add(MeshShapes.Cylinder(0.06f, Width, 0, 6), TownColors.DarkWood, default, new(90, 0, 0));
        for (var i = 0; i <= rings; i++)
            rope.Add(MeshShapes.Box(new(0.16f, 0.2f, 0.07f)), TownColors.Iron, new(0, -0.04f, (i - rings / 2f) * 1.5f));
        return new("Rope", new(0, Height + 0.05f, 0)) { rope.Build() };
    }
}
