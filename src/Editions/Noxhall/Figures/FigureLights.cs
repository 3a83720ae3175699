namespace Fairground.Noxhall;

/// <summary>A torch for each survivor and a red lantern for the hunter: one sees them, and by them.</summary>
static class FigureLights
{
    public const string Torch = "Torch";

    static readonly Color beam = new(1, 0.88f, 0.62f), moon = new(0.7f, 0.85f, 1), blood = new(1, 0.16f, 0.1f);

    public static SceneObject Of(Costume costume)
    {
        // Heights are those of a figure, three units high.
        var lights = new SceneObject("Lights", new(0, 3.4f, 0))
        {
            costume.IsHunter
                ? new Lamp { Color = blood, Reach = 5.5f, Strength = 1.1f }
                : new Lamp { Color = moon, Reach = 3.2f, Strength = 0.7f },
        };
        if (costume.IsHunter)
            return lights;
        var torch = new SceneObject(Torch, new(0, -0.8f, 0.3f)) { new Lamp { Color = beam, Reach = 14, Angle = 66, Strength = 2.6f } };
        torch.Transform.LocalEulerAngles = new(14, 0, 0);
        lights.Add(torch);
        return lights;
    }
}
