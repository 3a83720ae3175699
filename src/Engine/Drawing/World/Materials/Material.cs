namespace Fairground.Engine;

/// <summary>What a surface is made of. Materials that differ only in colours and numbers cost no more than one.</summary>
[Shared]
public sealed class Material
{
    Drawer? owner;

    /// <summary>Multiplied with the colours of mesh and picture. Below an opacity of 1 one sees through it.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>How much it shines, from 0 for chalk to 1 for wet paint.</summary>
    public float Gloss { get; set; } = 0.15f;

    /// <summary>How much light it gives by itself, from 0 to 1: then no shadow falls on it.</summary>
    public float Glow { get; set; }

    public bool IsTransparent => Color.A < 1;

    internal Material For(Drawer drawer)
    {
        if (owner == drawer)
            return this;
        var copy = (Material)MemberwiseClone();
        copy.owner = drawer;
        return copy;
    }
}
