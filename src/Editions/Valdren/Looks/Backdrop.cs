using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Sun, far islands and a sea of clouds. They stand far behind, and so pass by slowly of themselves.</summary>
static class Backdrop
{
    /// <summary>
    /// Six colours each, from above to below: a mixture of the two ends alone would be grey in the middle. No dawn is like
    /// the one before.
    /// </summary>
    static readonly Picture[] skies =
    [
        Sky("#7f70e6", "#b98af0", "#f5a3cf", "#ffbfa8", "#ffdfae", "#ffe9c8"),
        Sky("#4f9be8", "#84c2f6", "#b9e2f4", "#f4eed2", "#ffe3b4", "#fff0d0"),
        Sky("#6a48c4", "#b058c8", "#f06aa8", "#ff9088", "#ffb884", "#ffd8a4"),
    ];

    static Picture Sky(params string[] colors)
    {
        float[] heights = [0.06f, 0.3f, 0.48f, 0.62f, 0.76f, 1];
        var stops = colors.Zip(heights, (color, height) => FormattableString.Invariant($"<stop offset='{height}' stop-color='{color}'/>"));
        return new("sky", $"""
            <svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 40 500'><linearGradient id='g' x1='0' y1='0' x2='0' y2='0.8'>
            {string.Concat(stops)}</linearGradient><rect width='40' height='500' fill='url(#g)'/></svg>
            """);
    }

    static readonly Picture sun = new("sun", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 200 200'>" + """
        <radialGradient id='g'><stop offset='0' stop-color='#fff3c8' stop-opacity='0.95'/>
        <stop offset='0.22' stop-color='#ffe2a8' stop-opacity='0.55'/><stop offset='0.55' stop-color='#ffc79a' stop-opacity='0.2'/>
        <stop offset='1' stop-color='#ffb0a0' stop-opacity='0'/></radialGradient><circle cx='100' cy='100' r='100' fill='url(#g)'/>
        <linearGradient id='d' x1='0' y1='0' x2='0' y2='1'><stop offset='0' stop-color='#fffdf0'/><stop offset='1' stop-color='#ffdf9a'/>
        </linearGradient><circle cx='100' cy='100' r='15' fill='url(#d)'/></svg>
        """);

    // Two tones and no ink: what is far away has no lines.

    static readonly Picture[] clouds =
    [
        MakeCloud(
            "M10 78Q4 50 36 50Q44 20 80 28Q104 4 134 28Q172 16 180 50Q214 50 208 78Z",
            "M30 78Q40 60 64 64Q84 44 110 60Q140 48 150 66Q176 62 184 78Z"),
        MakeCloud("M8 78Q6 56 34 58Q52 30 90 42Q120 26 146 48Q190 44 208 78Z", "M34 78Q52 64 78 70Q108 54 136 70Q160 64 176 78Z"),
    ];

    static readonly Picture[] isles =
    [
        Isle("""
            <path d='M78 148V62H122V148Z' fill='#c79fdc'/><path d='M70 66L100 14L130 66Z' fill='#e58fae'/>
            <path d='M92 92h16v22h-16z' fill='#ffe2b0'/><path d='M36 150q-8-34 16-34q22 4 18 34z' fill='#cf9fd8'/>
            """),
        Isle("<path d='M40 150q-10-46 22-46q28 4 22 46zM104 150q-6-30 18-32q24 4 20 32z' fill='#cf9fd8'/>"),
    ];

    /// <summary>Round on all sides, to be tinted.</summary>
    public static readonly Picture Puff = new("puff", """
        <svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 200 200'><g fill='#fff'>
        <circle cx='100' cy='100' r='70'/><circle cx='58' cy='70' r='44'/><circle cx='146' cy='66' r='46'/>
        <circle cx='52' cy='132' r='42'/><circle cx='150' cy='134' r='44'/><circle cx='100' cy='46' r='40'/></g></svg>
        """);

    static Picture MakeCloud(string body, string light) => new("cloud", $"""
        <svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 216 80'>
        <path d='{body}' fill='#fff' fill-opacity='0.92'/><path d='{light}' fill='#ffd9d2' fill-opacity='0.8'/></svg>
        """);

    static Picture Isle(string things) => new("isle", $"""
        <svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 200 260'>
        <path d='M20 150Q100 136 180 150Q170 180 140 190Q128 232 104 254Q84 226 70 196Q30 184 20 150Z' fill='#b98fd6'/>
        <path d='M20 150Q100 136 180 150Q184 164 150 162Q90 172 40 164Q18 162 20 150Z' fill='#d9b0dc'/>{things}</svg>
        """);

    /// <summary>Three banks of clouds: the nearer, the brighter.</summary>
    static readonly (float Distance, float Y, float Size, Color Tint, int Order)[] banks =
    [
        (60, -15, 13, new(0.93f, 0.76f, 0.9f), -36),
        (34, -13.5f, 10, new(0.99f, 0.84f, 0.88f), -34),
        (14, -12.2f, 7.5f, new(1, 0.95f, 0.93f), -32),
    ];

    const float MistLength = 60, MistHeight = 30;

    static readonly Picture mist = new(
        "mist", "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 80 40'><rect width='80' height='40' fill='#fff'/></svg>");

    /// <summary>Behind a way of that length.</summary>
    public static SceneObject Make(float length)
    {
        var scatter = new Scatter(3);
        var back = new SceneObject("Backdrop");
        for (var x = -40f; x < length * 2 + 60; x += scatter.Between(9, 15))
        {
            // Far ones are small, pale and low; a few near ones stand high.
            var far = scatter.Next();
            back.Add(Sheet(
                isles[scatter.Below(3) == 0 ? 1 : 0],
                new(x, 3 + 15 * scatter.Next() * (1 - far / 2), 45 + 65 * far),
                17 - 7 * far,
                Color.Lerp(new(1, 0.92f, 0.98f), new(1.05f, 0.98f, 0.92f, 0.75f), far),
                -42 + (int)((1 - far) * 3)));
        }
        for (var x = -40f; x < length * 2 + 60; x += scatter.Between(8, 16))
        {
            var at = new Vector3(x, scatter.Between(8, 34), scatter.Between(50, 100));
            back.Add(Sheet(clouds[scatter.Below(2)], at, scatter.Between(2.2f, 4.8f), new(1, 0.94f, 0.96f, 0.7f), -38));
        }
        foreach (var (distance, y, size, tint, order) in banks)
        {
            // From where the highest of them ends it is as white all the way down: no sky shines through.
            for (var x = -120f; x < length * 1.6f + 120; x += MistLength)
                back.Add(Sheet(mist, new(x, y + 1.6f - 0.45f * size - MistHeight / 2, distance + 0.2f), MistHeight, tint, order));
            for (var x = -120f; x < length * 1.6f + 80; x += size * 1.35f)
            {
                var at = new Vector3(x + 3 * scatter.Next(), y + 1.6f * scatter.Next(), distance);
                back.Add(Sheet(clouds[scatter.Below(2)], at, size * scatter.Between(0.9f, 1.2f), tint, order));
            }
        }
        return back;
    }

    /// <summary>Goes with the camera: it is too far away to pass by.</summary>
    public static SceneObject Heaven
    {
        get
        {
            // From a roof one looks over the clouds to its lower edge.
            var wall = Sheet(skies[0], new(0, -13.75f, 30), 137.5f, Color.White, -60);
            wall.Transform.LocalScale = new(40, 1, 1);
            return new("Sky") { wall, Sheet(sun, new(7, -3, 0), 74, Color.White, -50) };
        }
    }

    /// <param name="daylight">From 0, when the sun is still below the clouds, to 1.</param>
    public static void Paint(SceneObject sky, int season, float daylight)
    {
        var wall = sky.ChildAt(0).Get<SpriteDrawer>()!;
        wall.Picture = skies[season % skies.Length];
        wall.Tint = Color.Lerp(dusk, Color.White, daylight);
        sky.ChildAt(1).Transform.LocalPosition = new(7, float.Lerp(-13, 3, daylight), 0);
    }

    static readonly Color dusk = new(0.74f, 0.7f, 0.9f);

    static SceneObject Sheet(Picture picture, Vector3 at, float height, Color tint, int order) =>
        new("Sheet", at) { new SpriteDrawer { Picture = picture, Height = height, Tint = tint, Order = order } };
}
