using System.Numerics;

namespace Fairground.Engine;

/// <summary>What a surface is made of. Materials that differ only in colours and numbers cost no more than one.</summary>
[Shared]
public sealed class Material
{
    Dictionary<string, float>? numbers;
    Drawer? owner;

    /// <summary>Multiplied with the colours of mesh and texture. With an opacity below 1 one sees through it.</summary>
    public Color Color { get; set => Set(ref field, value); } = Color.White;

    /// <summary>How much it shines, from 0 for chalk to 1 for wet paint.</summary>
    public float Gloss { get; set => Set(ref field, value); }

    /// <summary>How much light it gives by itself, from 0 to 1: no shadow falls on a lamp.</summary>
    public float Glow { get; set => Set(ref field, value); }

    /// <summary>It only adds its light to what lies behind it, as a halo or a flame does.</summary>
    public bool Adds { get; set => Set(ref field, value); }

    public Texture? Texture { get; set => Set(ref field, value); }

    public Look Look { get; set => Set(ref field, value); } = Look.Lit;

    /// <summary>To be set for textures that one can see through; colours tell it by themselves.</summary>
    public bool IsTransparent { get => field || Adds || Color.A < 1; set => Set(ref field, value); }

    /// <summary>A number of its look, by its name. Names that the look doesn't know are kept for the next one.</summary>
    public float this[string name]
    {
        get => numbers?.GetValueOrDefault(name) ?? 0;
        set
        {
            numbers ??= [];
            if (numbers.TryGetValue(name, out var old) && old == value)
                return;
            numbers[name] = value;
            Version++;
        }
    }

    /// <summary>Counts the changes.</summary>
    internal int Version { get; private set; }

    /// <summary>Another one whenever it looks different.</summary>
    internal long Stamp => (long)Version << 32 | (uint)(Texture?.Version ?? 0);

    /// <summary>What draws it, as it was at that version on that quality level.</summary>
    internal WorldProgram? SoftProgram { get; set; }

    /// <summary>The same for things on which nobody can tell whether shadows have soft edges.</summary>
    internal WorldProgram? HardProgram { get; set; }

    internal int ProgramVersion { get; set; }

    internal WorldPrograms? ProgramSource { get; set; }

    /// <summary>The numbers that its look has names for.</summary>
    internal Vector4 Numbers
    {
        get
        {
            var found = Vector4.Zero;
            for (var i = 0; i < Look.Numbers.Length && i < 4; i++)
                found[i] = this[Look.Numbers[i]];
            return found;
        }
    }

    internal Material For(Drawer drawer)
    {
        if (owner == drawer)
            return this;
        var copy = (Material)MemberwiseClone();
        copy.numbers = numbers is null ? null : new Dictionary<string, float>(numbers);
        copy.owner = drawer;
        return copy;
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Version++;
    }
}
