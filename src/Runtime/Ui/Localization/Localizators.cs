namespace Fairground.Runtime;

// Labels follow the language by themselves: new screens name a text by Label.Key, or by ShowKey, and need none of these.

/// <summary>A label that always shows the text of one key.</summary>
public sealed class LocalizationLabel
{
    public string Key { get; set; } = "";

    public Label? Text { get; set; }

    public void Localize()
    {
        if (Text is not null)
            Text.ShowKey(Key);
        else
            Log.Error($"No label shows the text '{Key}': name one.");
    }
}

/// <summary>The same for a text that stands in the world. No game uses it yet.</summary>
public sealed class LocalizationLabelRichTextNoUI
{
    public string Key { get; set; } = "";

    public TextDrawer? Text { get; set; }

    public void Localize()
    {
        if (Text is not null)
            Text.Text = Key.Translate();
        else
            Log.Error($"No text of the world shows '{Key}': name one.");
    }
}

/// <summary>Translates its labels once, when it starts. No game uses it yet.</summary>
public sealed class Localizator : BehaviourBase
{
    public List<LocalizationLabel> Labels { get; } = [];

    protected override void OnStart() => Labels.ForEach(static label => label.Localize());
}

/// <summary>Translates something when it starts and whenever the player chooses another language. No game uses it yet.</summary>
public abstract class LocalizatorBase : BehaviourBase, ISubscriber
{
    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.TranslateAll)
            Localize();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.Localization);
        Localize();
    }

    protected abstract void Localize();
}

/// <summary>No game uses it yet.</summary>
public sealed class LocalizatorRichText : LocalizatorBase
{
    public List<LocalizationLabel> Labels { get; } = [];

    protected override void Localize() => Labels.ForEach(static label => label.Localize());
}

/// <summary>No game uses it yet.</summary>
public sealed class LocalizatorRichTextNoUI : LocalizatorBase
{
    public List<LocalizationLabelRichTextNoUI> Labels { get; } = [];

    protected override void Localize() => Labels.ForEach(static label => label.Localize());
}
