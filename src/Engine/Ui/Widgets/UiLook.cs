namespace Fairground.Engine;

/// <summary>
/// How a game's interface looks and sounds. Widgets ask for it when they are made, so a game sets its own before it
/// builds the first screen. A few colours are enough; everything else follows from them until it is set as well.
/// <code>UiLook.Current = new UiLook { Accent = Color.Hex(0xFF9A2E), Top = Color.Hex(0x9BDBFF), Bottom = Color.Hex(0xA5D96B) };</code>
/// </summary>
public sealed record UiLook
{
    static readonly PerRun<UiLook> current = new(() => new UiLook());

    public static UiLook Current { get => current.Value; set => current.Value = value; }

    /// <summary>For the one main action of a screen, and for nothing else.</summary>
    public Color Accent { get; init; } = Color.Hex(0x4BCB5C);

    /// <summary>Of whatever is on, full or chosen.</summary>
    public Color Active { get; init; } = Color.Hex(0x7C6BF2);

    /// <summary>Texts on light surfaces.</summary>
    public Color Ink { get; init; } = Color.Hex(0x43347F);

    /// <summary>Tracks, counters and whatever else lies deeper.</summary>
    public Color Deep { get; init; } = Color.Hex(0x352E70);

    public Color Paper { get; init; } = Color.Hex(0xFBEFD9);

    /// <summary>The background's upper end.</summary>
    public Color Top { get; init; } = Color.Hex(0x5A6CE8);

    /// <summary>The background's lower end.</summary>
    public Color Bottom { get; init; } = Color.Hex(0xA265E2);

    /// <summary>Lies over the game while there is a card before it, and lets some of it through.</summary>
    public Color Shade { get => field.A > 0 ? field : Deep.Lighter(-0.5f).WithAlpha(0.6f); init; }

    /// <summary>Kept free at the edges of the screen.</summary>
    public float Margin { get; init; } = 40;

    /// <summary>Between neighbours.</summary>
    public float Gap { get; init; } = 24;

    public float Radius { get; init; } = 44;

    /// <summary>What has no surface of its own is written on the background.</summary>
    public UiSurface Open { get => field ?? new UiSurface(null, Color.White, Outlined(Deep)); init; }

    public UiSurface Panel { get => field ?? new UiSurface(PanelBox, Ink); init; }

    /// <summary>A place within a panel: for a row, or for a thing.</summary>
    public UiSurface Slot { get => field ?? new UiSurface(SlotBox, Ink); init; }

    public UiSurface Button { get => field ?? new UiSurface(Raised(Color.Hex(0xEDEAFD)), Ink); init; }

    public UiSurface Main { get => field ?? new UiSurface(Raised(Accent), Color.White, Outlined(Accent.Lighter(-0.5f))); init; }

    /// <summary>The button that closes a card.</summary>
    public UiSurface Close { get => field ?? Button; init; }

    /// <summary>Buttons that can't be pressed now.</summary>
    public BoxLook Resting { get => field ?? Raised(Color.Lerp(Deep, Color.White, 0.7f)) with { Sheen = 0, Shadow = 8 }; init; }

    /// <summary>Counters, tracks of bars and the ground that tabs lie on.</summary>
    public UiSurface Sunken { get => field ?? new UiSurface(SunkenBox, Color.White, Outlined(Deep.Lighter(-0.4f))); init; }

    /// <summary>Under the knob of a switch that is off.</summary>
    public BoxLook Off
    {
        get => field ?? new BoxLook(Color.Lerp(Deep, Paper, 0.55f), Color.Lerp(Deep, Paper, 0.65f)) { Radius = Round };
        init;
    }

    /// <summary>What fills a bar, and the part of a slider that is on.</summary>
    public BoxLook Fill { get => field ?? new BoxLook(Active.Lighter(0.25f), Active) { Radius = Round, Sheen = 0.25f }; init; }

    public BoxLook Knob { get => field ?? new BoxLook(Color.White, Color.Hex(0xE6E2FA)) { Radius = Round, Lip = 6, Shadow = 10 }; init; }

    public SoundClip? Press { get; init; } = CommonSounds.Click;

    public SoundClip? Switch { get; init; } = CommonSounds.Toggle;

    public SoundClip? Slide { get; init; } = CommonSounds.SliderTick;

    public SoundClip? Opening { get; init; } = CommonSounds.WindowOpen;

    public SoundClip? Closing { get; init; } = CommonSounds.WindowClose;

    /// <summary>Where the options set how loud all this is.</summary>
    public SoundGroup? SoundGroup { get; init; }

    /// <summary>
    /// How one writes on whatever lies below a thing that came there later: in ink on light, in white on colours.
    /// </summary>
    public UiSurface Below(SceneObject thing)
    {
        for (var place = thing.Parent; place is not null; place = place.Parent)
        {
            // A resting button is grey, and wakes up in its colours.
            if ((place.Get<PressMotion>()?.Awake ?? place.Get<Box>()?.Look) is { } box)
                return On(box);
        }
        return Open;
    }

    UiSurface On(BoxLook box)
    {
        UiSurface[] known = [Main, Button, Panel, Slot, Sunken];
        var color = box.Bottom;
        return Array.Find(known, surface => surface.Box == box)
            ?? (MathF.Min(color.R, MathF.Min(color.G, color.B)) > 0.6f
                ? new UiSurface(box, Ink)
                : new UiSurface(box, Color.White, Outlined(color.Lighter(-0.5f))));
    }

    /// <summary>As round as the box allows.</summary>
    const float Round = float.MaxValue;

    /// <summary>A thing in one colour that one can press.</summary>
    public BoxLook Raised(Color color) =>
        new(color.Lighter(0.22f), color) { Radius = Radius, Lip = 14, Sheen = 0.35f, Shadow = 16 };

    static TextLook Outlined(Color color) => new() { Outline = 4, OutlineColor = color, ShadowDrop = 2.5f, ShadowColor = color };

    BoxLook PanelBox => new(Color.White, Paper)
    {
        Radius = Radius + 16,
        Lip = 16,
        LipColor = Paper.Lighter(-0.28f),
        Sheen = 0.5f,
        Shadow = 28,
    };

    BoxLook SlotBox => new(Paper.Lighter(-0.08f), Paper.Lighter(-0.02f))
    {
        Radius = Radius - 16,
        Border = 2,
        BorderColor = Paper.Lighter(-0.18f),
    };

    BoxLook SunkenBox => new(Deep.Lighter(0.06f), Deep) { Radius = Round, Border = 3, BorderColor = Deep.Lighter(-0.25f) };
}
