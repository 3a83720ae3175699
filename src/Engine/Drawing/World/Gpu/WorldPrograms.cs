namespace Fairground.Engine;

/// <summary>The programs for all materials on one quality level, each made when it is first needed.</summary>
sealed class WorldPrograms(Quality quality)
{
    readonly Dictionary<(Shading, Look), WorldProgram> programs = [];

    public WorldProgram For(Material material)
    {
        // Asked for each thing in each frame, so the material remembers the answer.
        if (material.Program is { } known && material.ProgramVersion == material.Version && material.ProgramSource == this)
            return known;
        (material.ProgramVersion, material.ProgramSource) = (material.Version, this);
        return material.Program = For(ShadingOf(material), material.Look);
    }

    WorldProgram For(Shading shading, Look look)
    {
        if (!programs.TryGetValue((shading, look), out var program))
        {
            program = new WorldProgram($"{look}, {shading}", WorldShaders.VertexFor(shading), WorldShaders.FragmentFor(shading, look));
            programs.Add((shading, look), program);
        }
        return program;
    }

    Shading ShadingOf(Material material)
    {
        var shading = material.Texture is null ? Shading.Plain : Shading.Textured;
        if (material.Look == Look.Unlit)
            return shading;
        shading |= Shading.Lit;
        if (quality == Quality.High)
            shading |= Shading.Shadows;
        if (material.Look != Look.Lit)
            return shading | Shading.Fine | Shading.Own;
        return material.Gloss > 0 ? shading | Shading.Fine : shading;
    }
}
