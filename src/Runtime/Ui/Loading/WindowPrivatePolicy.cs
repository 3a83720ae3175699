namespace Fairground.Runtime;

/// <summary>Asks the player to agree to what is done with his data. Only his click on that button is a yes.</summary>
public sealed class WindowPrivatePolicy : Window
{
    Page nextPage;
    bool hasAgreed;

    public Button? ButtonAgree { get; set; }

    public Button? ButtonUrl { get; set; }

    /// <summary>Where he can read all of it.</summary>
    public string Url { get; set; } = UIButtonURL.PrivacyPolicy;

    public void OnAggree()
    {
        hasAgreed = true;
        Show(false);
        if (Animator is null)
            ProcessAgree();
    }

    /// <summary>There are no notices yet: where no browser opens the page, its address stands on the button.</summary>
    public void OnURL()
    {
        if (!WebPage.Open(Url))
            ButtonUrl?.Object.GetBelow<Label>()?.Text = Url;
    }

    // He may also have left the page in another way.
    public override void AnimationClose()
    {
        base.AnimationClose();
        if (hasAgreed)
            ProcessAgree();
    }

    protected override void Init()
    {
        base.Init();
        ButtonAgree?.Clicked.Add(OnAggree);
        ButtonUrl?.Clicked.Add(OnURL);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        nextPage = parameters.Get<Page>(1);
        hasAgreed = false;
    }

    void ProcessAgree()
    {
        hasAgreed = false;
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        if (nextPage != Page.None)
            StaticType.UI.Reaction(Message.RequestPage, nextPage);
    }
}
