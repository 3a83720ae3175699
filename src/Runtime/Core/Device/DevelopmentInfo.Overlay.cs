/*
 * Lets function keys choose the lines of an overlay and writes them into its label. Reaction
 * changes the set Infos, and the next Show turns what is in it into text through Describe. Show
 * also keeps the time of its run, from which the next frame rate is reckoned, so that figure holds
 * if Show runs once every FramesBetweenTexts frames.
 */
namespace Fairground.Runtime;

/// <summary>A line of the developers' overlay.</summary>
public enum DevelopmentInfoType
{
    None = 0,
    Version = 1,
    FPS = 2,
    Ping = 3,
    CPUInfo = 4,
    GPUInfo = 5,
    Ram = 6,
}

// Developers see it over the running game. F8 to F11 switch lines on and off.
public sealed partial class DevelopmentInfo
{
    const int FramesBetweenTexts = 20;

    double shownAt;

    public Label? Overlay { get; set; }

    public HashSet<DevelopmentInfoType> Infos { get; } =
    [
        DevelopmentInfoType.Version,
        DevelopmentInfoType.FPS,
        DevelopmentInfoType.CPUInfo,
        DevelopmentInfoType.GPUInfo,
        DevelopmentInfoType.Ram,
    ];

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.Button || parameters.Get<ButtonMode>() != ButtonMode.Down)
            return;
        var info = parameters.Get<ButtonKey>() switch
        {
            ButtonKey.F8 => DevelopmentInfoType.Version,
            ButtonKey.F9 => DevelopmentInfoType.FPS,
            ButtonKey.F10 => DevelopmentInfoType.Ping,
            ButtonKey.F11 => DevelopmentInfoType.CPUInfo,
            _ => DevelopmentInfoType.None,
        };
        // Remove tells whether the line was there: if so it is now off, if not it is added. Other
        // keys give None, which must not get in as a blank line.
        if (info != DevelopmentInfoType.None && !Infos.Remove(info))
            Infos.Add(info);
    }

    void Show()
    {
        if (Overlay is { IsRunning: true })
            Overlay.Text = string.Join('\n', Infos.Order().Select(Describe));
        // Set after the text, because Describe measures from the previous run: 20 frames in 0.4
        // seconds give 50.0.
        shownAt = Time.UnscaledNow;
    }

    string Describe(DevelopmentInfoType info) => info switch
    {
        DevelopmentInfoType.Version => Version,
        DevelopmentInfoType.FPS => $"{FramesBetweenTexts / (Time.UnscaledNow - shownAt):F1}",
        DevelopmentInfoType.CPUInfo =>
            $"{Machine.Processor} x{Machine.ProcessorCount} {Machine.ProcessorMegahertz / 1000:F1}GHz",
        DevelopmentInfoType.GPUInfo => Machine.GraphicsCard,
        DevelopmentInfoType.Ram =>
            $"{GC.GetTotalMemory(false) >> 20}/{Environment.WorkingSet >> 20}/{Machine.MemoryMegabytes}",
        _ => "",
    };
}
