namespace Fairground.Fusemark;

/// <summary>A line for the player that goes by itself after a while.</summary>
public sealed class PanelSimpleShow : UIBase, ISubscriber
{
    Routine? hideRoutine;

    /// <summary>What comes and goes.</summary>
    public SceneObject? Panel { get; set; }

    public Label? Caption { get; set; }

    /// <summary>Who has read it needn't wait.</summary>
    public Button? ButtonClose { get; set; }

    public int SoundShow { get; set; } = SoundId.Click;

    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    /// <summary>Takes the text, whether to hide it, and for how many seconds it stays; below one it stays until it is hidden.</summary>
    public void Reaction(Message message, params object?[] parameters)
    {
        // What was said about the last page would lie over the title of the next one.
        if (message == Message.SetPage)
            HidePanel();
        if (message != Message.ShowSimplePanel)
            return;
        HidePanel();
        if (parameters.Get<bool>())
            return;
        if (parameters.Str() is { Length: > 0 } text)
            Caption?.Text = text;
        Panel?.Active = true;
        Sounds?.Play(SoundShow);
        if (parameters.Int() is >= 1 and var seconds)
            hideRoutine = Run(HideLater(seconds));
    }

    public void HidePanel()
    {
        hideRoutine?.Stop();
        Panel?.Active = false;
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        ButtonClose?.Clicked.Add(HidePanel);
        HidePanel();
    }

    IEnumerator<Wait> HideLater(int seconds)
    {
        yield return Wait.Seconds(seconds);
        Panel?.Active = false;
    }
}
