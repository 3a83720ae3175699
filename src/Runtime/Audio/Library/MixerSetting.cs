namespace Fairground.Runtime;

/// <summary>Lets an option of the settings screen set a volume.</summary>
public sealed class MixerSetting
{
    public string Name { get; set; } = "";

    /// <summary>The option; its name is also that of the volume that it sets.</summary>
    public OptionType Parameter { get; set; } = OptionType.None;

    /// <summary>The value at which nothing is taken away: 100 for options in percent.</summary>
    public float Full { get; set; } = 1;

    public List<SoundGroup> Mixers { get; set; } = [];

    /// <summary>The least stands for silence.</summary>
    public Clamper DecibelsConstraint { get; set; } = new(-40, 0, 0);

    public void Set(float value)
    {
        var decibels = value > 0 ? 10 * MathF.Log(value / Full) : DecibelsConstraint.Min;
        foreach (var group in Mixers)
            group.Mixer?.Set($"{Parameter}", decibels);
    }
}
