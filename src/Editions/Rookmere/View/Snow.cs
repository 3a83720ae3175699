namespace Fairground.Rookmere;

/// <summary>Lies on roofs, trees and streets while the player has chosen it for his season.</summary>
static class Snow
{
    /// <summary>Whatever looks up is white.</summary>
    const string Lying = "color.rgb = mix(color.rgb, vec3(0.8, 0.86, 0.95), 0.94 * smoothstep(0.5, 0.8, normal.y)); gloss = 0;";

    /// <summary>Cars have worn it down to the asphalt.</summary>
    const string Trodden = """
        float track = sin(world.x * 0.9 + sin(world.z * 0.4)) * sin(world.z * 0.9 + sin(world.x * 0.4));
        color.rgb = mix(color.rgb, vec3(0.72, 0.78, 0.9), 0.62 + 0.1 * track);
        """;

    static readonly Material onThings = new() { Look = new("snow", Lying) }, onStreets = new() { Look = new("trodden snow", Trodden) };

    static readonly Look seeThrough = Transparenter.SeeThrough("snowy see-through", Lying);

    static bool IsSeason => Records.Seasons.Data?.Current?.ReferenceId == SeasonTable.Snow;

    /// <summary>On all that stands still.</summary>
    public static void Cover(SceneObject map)
    {
        if (!IsSeason)
            return;
        foreach (var drawer in map.GetAllBelow<MeshDrawer>(alsoInactive: true))
        {
            if (drawer.GetAbove<CarComponent>() is not null || drawer.GetAbove<AutoCarLogic>() is not null)
                continue;
            if (drawer.Material.Look == Streets.AsphaltLook)
                drawer.Material = onStreets;
            else if (drawer.Material is { Glow: 0 } usual && usual.Look == Look.Lit)
                drawer.Material = onThings;
        }
    }

    /// <summary>How somebody behind it is seen.</summary>
    public static Look? SeeThroughOf(Material covered) => covered == onThings ? seeThrough : null;
}
