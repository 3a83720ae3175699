namespace Fairground.Runtime;

/// <summary>Changes the rules for a while: a day of higher speed, or of more rewards. Its setting Duration says for how long.</summary>
public sealed class ReferenceGameEvent : ReferenceSelectableObject
{
    [Saved("descriptionKey")]
    public string DescriptionKey { get; set; } = "event_description";

    [Saved("iconCaptionKey")]
    public string IconCaptionKey { get; set; } = "event_icon_caption";

    /// <summary>How often it comes, compared with the others.</summary>
    [Saved("weight")]
    public double Weight { get; set; } = 100;

    [Saved("settings")]
    public Settings Settings { get; set; } = new();
}

public sealed class ReferenceGameEvents() : ReferenceTable<ReferenceGameEvent>(ReferenceType.GameEvents)
{
    /// <summary>Seconds between the end of an event and the next one.</summary>
    public double Delay { get; set; } = 86400;
}

/// <inheritdoc cref="ReferenceGameEvent"/>
public sealed class DataGameEvent : DataSelectableObject
{
    /// <summary>When it began; 0 while it hasn't.</summary>
    [Saved("startTS")]
    public double StartTS { get; private set; }

    /// <summary>The player was told of it.</summary>
    [Saved("isInformed")]
    public bool IsInformed { get; private set; }

    public override ReferenceGameEvent? Reference => base.Reference as ReferenceGameEvent;

    /// <summary>Seconds until it ends, below 0 afterwards, and also when a clock set back puts its beginning into the future.</summary>
    public double TimeLeft
    {
        get
        {
            var left = StartTS + Duration - ExtensionsBase.CurrentTime;
            return left > Duration ? -1 : left;
        }
    }

    public bool IsActual => TimeLeft > 0;

    public void Start()
    {
        StartTS = ExtensionsBase.CurrentTime;
        Send();
    }

    /// <summary>Ends it now if a clock set back has put its beginning into the future, or no other would come for long.</summary>
    internal void MendStart()
    {
        if (StartTS <= ExtensionsBase.CurrentTime)
            return;
        StartTS = ExtensionsBase.CurrentTime - Duration;
        Send();
    }

    public void SetInformed(bool value)
    {
        IsInformed = value;
        Send();
    }

    public override void Reset(IPayer payer)
    {
        StartTS = 0;
        IsCurrent = IsInformed = false;
        Send();
    }

    float Duration => Reference?.Settings.ValueOf(SettingName.Duration) ?? 0;
}

public sealed class DataGameEvents() : DataSelectableObjects<DataGameEvent>(ReferenceType.GameEvents)
{
    public bool CurrentIsActual => Current?.IsActual ?? false;
}
