using System.Numerics;

namespace Fairground.Runtime;

/// <summary>
/// Asks the player how he likes the game, with one to five stars. Who gives all of them is led to the store, to say so
/// there too.
/// </summary>
public sealed class WindowRateUs : Window
{
    Dictionary<string, object?>? analyticDictionary;
    DataBool? dataRateUs;

    /// <summary>Those that are enabled shine.</summary>
    public List<Image> RateStars { get; } = [];

    public Button? OkButton { get; set; }

    public Button? CancelButton { get; set; }

    /// <summary>Everything around the window, where a click there closes it.</summary>
    public Button? CancelButtonScreen { get; set; }

    /// <summary>A number of the sound library.</summary>
    public int SoundOnButtonClick { get; set; } = SoundId.Click;

    /// <summary>Remembers that he has answered.</summary>
    public string RateUsId { get; set; } = CommonRecords.Rated;

    /// <summary>The game's page in the store for Android. Whoever publishes a game puts his own pages here.</summary>
    public string AndroidUrl { get; set; } = $"https://example.com/android/{Edition.NameInPlay}";

    /// <summary>The same for all other platforms.</summary>
    public string ITunesUrl { get; set; } = $"https://example.com/store/{Edition.NameInPlay}";

    DataBool? DataRateUs => dataRateUs ??= ReferenceType.Bools.GetNamed<DataBool>(RateUsId);

    /// <summary>The player has chosen that many stars.</summary>
    public void AnimateStarClick(int index)
    {
        OkButton?.Interactable = true;
        if (Animator is not null)
            Animator.Set("index", index);
        else
            Light(index);
    }

    /// <summary>The animator lets them shine.</summary>
    public void AnimationActivateStars(int count)
    {
        if (count > 0)
            OkButton?.Interactable = true;
        Animator?.Set("index", 0);
        Light(count);
    }

    public void TweenOkButton() => OkButton!.Transform.TweenScale(OkButtonClick);

    public void CancelButtonTween() => CancelButton!.Transform.TweenScale(OnCancelClick);

    public void OnCancelClick()
    {
        Event(Message.CancelPage, true);
        Close(-1);
    }

    public void OkButtonClick()
    {
        var stars = RateStars.Count(star => star.Enabled);
        if (stars == 0)
            return;
        if (stars == RateStars.Count)
            UIButtonURL.Open(Platform.Kind == PlatformKind.Android ? AndroidUrl : ITunesUrl);
        Sounds?.Play(SoundOnButtonClick, Vector3.Zero);
        DataRateUs?.Set(true);
        Event(Message.Rate, stars);
        Report(stars);
        Close(-1);
    }

    protected override void Init()
    {
        base.Init();
        OkButton?.Clicked.Add(TweenOkButton);
        OkButton?.Get<ClickSound>()?.Sound = null;
        CancelButton?.Clicked.Add(CancelButtonTween);
        CancelButtonScreen?.Clicked.Add(OnCancelClick);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        analyticDictionary = parameters.Get<Dictionary<string, object?>>();
        Light(0);
        OkButton?.Interactable = false;
        StaticType.UI.Reaction(Message.PauseGame, true, true);
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        Animator?.Set("index", 0);
        StaticType.UI.Reaction(Message.PauseGame, false, false);
    }

    void Light(int count)
    {
        foreach (var (index, star) in RateStars.Index())
            star.Enabled = index < count;
    }

    void Report(int stars)
    {
        var data = analyticDictionary ?? [];
        data["rate_result"] = stars;
        if (RankSystem?.Current is { } rank)
            data["account_level"] = rank.Level;
        Analytics?.SendEvent("rateUs", data);
    }
}
