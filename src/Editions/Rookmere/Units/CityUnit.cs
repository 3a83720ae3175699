namespace Fairground.Rookmere;

/// <summary>The body that everybody in the city has, whoever he is and whatever he wears.</summary>
static class CityUnit
{
    /// <summary>Of the body: what moves, is hit and is heard.</summary>
    public const string Path = "Prefabs/Units/unit";

    /// <summary>Of what one sees of somebody without clothes of his own.</summary>
    public const string ModelPath = "Prefabs/Units/unit_model";

    /// <summary>Metres from one step to the next, at the speed at which most run.</summary>
    const float Stride = 3;

    /// <summary>Townspeople stroll, at less than the lowest speed of those who run.</summary>
    public static Clamper Speed => new(10, 10, 16);

    [Template(Path)]
    static SceneObject Unit() => new()
    {
        new Body { Mass = 70 },
        new CapsuleCollider { Radius = Figure.Radius, Height = Figure.Height, Center = new(0, Figure.Height / 2, 0) },
        new SettingsContainer { Settings = { [SettingName.Speed] = Speed } },
        new ColliderInfo(),
        new StepController { StepDistance = new(0, Stride, Stride) },
        Voices.OfUnit(),
    };

    [Template(ModelPath)]
    static SceneObject Model() => Figure.Of(new Outfit(Shirt: 0xF6F2FF, Trousers: 0x6B7BB8));
}
