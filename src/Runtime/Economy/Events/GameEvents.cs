namespace Fairground.Runtime;

/// <summary>Changes the rules for a while: a day of higher speed, or of more rewards. Its setting Duration says for how long.</summary>
public sealed class ReferenceGameEvent : ReferenceSelectableObject
{
    public string DescriptionKey { get; set; } = "event_description";

    public string IconCaptionKey { get; set; } = "event_icon_caption";

    /// <summary>How often it comes, compared with the others.</summary>
    public double Weight { get; set; } = 100;

    public Settings Settings { get; set; } = new();

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("weight", Weight)
        .With("iconCaptionKey", IconCaptionKey)
        .With("descriptionKey", DescriptionKey)
        .With("settings", Settings.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is null)
            return;
        Weight = data.Extract<double>("weight");
        IconCaptionKey = data.Extract<string>("iconCaptionKey") ?? "";
        DescriptionKey = data.Extract<string>("descriptionKey") ?? "";
        Settings = new Settings(data.Extract<Dictionary<string, object?>>("settings"));
    }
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
    public double StartTS { get; private set; }

    /// <summary>The player was told of it.</summary>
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

    public override Dictionary<string, object?> Serialize() =>
        base.Serialize().With("startTS", StartTS).With("isInformed", IsInformed);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        StartTS = data.Extract<double>("startTS");
        IsInformed = data.Extract<bool>("isInformed");
    }

    float Duration => Reference?.Settings.ValueOf(SettingName.Duration) ?? 0;
}

public sealed class DataGameEvents() : DataSelectableObjects<DataGameEvent>(ReferenceType.GameEvents)
{
    public bool CurrentIsActual => Current?.IsActual ?? false;
}
