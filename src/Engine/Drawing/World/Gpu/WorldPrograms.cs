namespace Fairground.Engine;

/// <summary>
/// The programs for all materials on one quality level, by day or by lamplight, each made when it is first needed.
/// </summary>
sealed class WorldPrograms(Quality quality, bool hasLamps)
{
    readonly Dictionary<(Shading, Look), WorldProgram> programs = [];

    public WorldProgram For(Material material, bool hasSoftShadows)
    {
        // Asked for each thing in each frame, so the material remembers the answers.
        if (material.ProgramVersion != material.Version || material.ProgramSource != this)
        {
            (material.ProgramVersion, material.ProgramSource) = (material.Version, this);
            material.SoftProgram = material.HardProgram = null;
        }
        return hasSoftShadows
            ? material.SoftProgram ??= For(Soften(ShadingOf(material)), material.Look)
            : material.HardProgram ??= For(ShadingOf(material), material.Look);
    }

    static Shading Soften(Shading shading) => shading.HasFlag(Shading.Shadows) ? shading | Shading.Soft : shading;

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
        if (hasLamps)
            shading |= Shading.Lamps;
        if (material.Look != Look.Lit)
            return shading | Shading.Fine | Shading.Own;
        return material.Gloss > 0 ? shading | Shading.Fine : shading;
    }
}
