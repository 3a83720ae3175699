namespace Fairground.Rookmere;

/// <summary>Water that can rise, between two heights. No game uses it yet.</summary>
public sealed class FloodWaterComponent : MultipleComponentBase<FloodWaterComponent>
{
    public float StartLevel { get; set; }

    public float EndLevel { get; set; }
}

/// <summary>The water comes from here. No game uses it yet.</summary>
public sealed class FloodLeakComponent : MultipleComponentBase<FloodLeakComponent>
{
    public Particles? Ps { get; set; }
}

/// <summary>Sinks away when the water comes. No game uses it yet.</summary>
public sealed class FloodHoleComponent : MultipleComponentBase<FloodHoleComponent>;
