/*
 * Recolours elements when the side on show changes. Colorizer listens to the UI, turns the message
 * into a colour id, looks the colour up in the UI's scheme and leaves the painting to its
 * subclass: one for boxes and images, one for labels. ColorSchemeNoxhall holds the three colours
 * for good, bad and neutral separately.
 */
namespace Fairground.Noxhall;

/// <summary>What is good, bad and neither for the player.</summary>
public sealed class ColorSchemeNoxhall : BehaviourBase, IColorScheme
{
    public Color Positive { get; set; } = new(0, 1, 0);

    public Color Negative { get; set; } = new(1, 0, 0);

    public Color Neutral { get; set; } = new(0, 0, 1);
}

/// <summary>Gives its element the colour of the side that is on show.</summary>
public abstract class Colorizer : UIBase, ISubscriber
{
    public string ManiakColorID { get; set; } = "Maniak";

    public string SurvivorColorID { get; set; } = "Survivor";

    public string NeutralColorID { get; set; } = "Neutral";

    public Color DefaultColor { get; set; } = Color.White;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    /// <summary>With true for no side at all, else with a team.</summary>
    public void Reaction(Message message, params object?[] parameters)
    {
        if (message != Message.ColorSchemeChange || UI is not { } hub)
            return;
        // The flag is read first, so true gives neutral whatever the team. Otherwise team 0 is the
        // survivor and any other number the maniak.
        var id = parameters.Get<bool>() ? NeutralColorID : parameters.Get<long>() == 0 ? SurvivorColorID : ManiakColorID;
        Paint(hub.GetSchemeColor(id, DefaultColor));
    }

    protected override void Init()
    {
        base.Init();
        this.Hear(StaticType.UI);
    }

    protected abstract void Paint(Color color);
}

/// <inheritdoc/>
public sealed class ComponentColorizer : Colorizer
{
    const float Sheen = 0.16f;

    protected override void Paint(Color color)
    {
        // A box goes before an image: with both present only the box is painted. The copy keeps
        // the radius and border of the look and replaces just the two colours.
        if (Get<Box>() is { } box)
            box.Look = box.Look with { Top = color.Lighter(Sheen), Bottom = color };
        else
            Get<Image>()?.Tint = color;
    }
}

/// <inheritdoc/>
public sealed class ComponentTextColorizer : Colorizer
{
    protected override void Paint(Color color) => Get<Label>()?.Tint = color;
}
