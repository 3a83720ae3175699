namespace Fairground.Runtime;

/// <summary>
/// Covers the game until all that the player has is there. Then it leads on: to the question whether his data may be
/// used, for as long as he hasn't agreed, and else into the game.
/// </summary>
public class WindowLoadingScreen : Window
{
    public WindowLoadingScreen() => HideOnStart = false;

    public Slider? LoadingProgressSlider { get; set; }

    public Image? FillImage { get; set; }

    public Label? PercentText { get; set; }

    /// <summary>Whether the player has agreed. Games that know no such flag don't ask.</summary>
    public string DataPrivacyBoolId { get; set; } = CommonRecords.PrivacyPolicy;

    public Page StartPage { get; set; } = Page.Base;

    public Image? BackImage { get; set; }

    /// <summary>What is seen of it, if that is to lift gently from the game.</summary>
    public Curtain? Curtain { get; set; }

    /// <summary>The game has the shooter's tutorial: new players go straight into its battle.</summary>
    public bool HasTutorialBattle { get; set; }

    protected DataBool? DataPrivacyPolicy { get; private set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.SetPage && parameters.Get<Page>() is var page && Pages.Contains(page))
        {
            // Of the title only both ends would look out behind the question.
            Curtain?.Front?.Active = page != Page.PrivacyPolicy;
        }
        else if (message is Message.LoadingProgress or Message.LevelLoading)
        {
            LoadingProgress(parameters.Get<float>());
        }
        else if (message == Message.PrivatePolicyAgreed)
        {
            (DataPrivacyPolicy ?? FindPrivacyPolicy())?.Set(true);
            ToNext();
        }
        else if (message == Message.ProfileLoaded)
        {
            ToNext();
        }
    }

    /// <param name="progress">From 0 to 1.</param>
    protected virtual void LoadingProgress(float progress)
    {
        LoadingProgressSlider?.Value = progress;
        PercentText?.Text = $"{(int)(progress * 100)}";
        FillImage?.FillAmount = progress;
    }

    protected virtual void ToNext()
    {
        Log.Info("next", this);
        DataPrivacyPolicy = FindPrivacyPolicy();
        if (DataPrivacyPolicy is { Value: false })
        {
            Event(Message.RequestPage, Page.PrivacyPolicy);
            return;
        }
        Log.Info($"call startPage {StartPage}", this);
        if (HasTutorialBattle && !TutorialSystem.IsComplete())
            Event(Message.ToBattle);
        else
            Event(Message.RequestPage, StartPage, true);
    }

    protected override void OnStart()
    {
        base.OnStart();
        CanvasGroup?.Alpha = 1;
    }

    protected override void ProcessOpen(object?[] parameters)
    {
        base.ProcessOpen(parameters);
        Curtain?.Fall();
    }

    protected override void ProcessClose(object?[] parameters)
    {
        Curtain?.Lift();
        base.ProcessClose(parameters);
    }

    DataBool? FindPrivacyPolicy() => ReferenceType.Bools.GetData<DataBool>(DataPrivacyBoolId);
}
