namespace Fairground.Grovil;

/// <summary>Lets a button rest while the film that it shows isn't there, and says on it how long that takes.</summary>
public sealed class FilmWait : UIBase
{
    int shownSeconds;

    /// <summary>None while the button does something else.</summary>
    public Func<ReferencePriceAds?> Film { get; set; } = static () => null;

    public Button Button { get; set; } = null!;

    public Label Time { get; set; } = null!;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        var film = Film();
        if (film is not null)
            Button.Interactable = film.Check(Payer!);
        var seconds = film is null || Button.Interactable ? 0 : (int)Math.Ceiling(Math.Max(0, film.Requirement.Left));
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        Time.Object.Active = seconds > 0;
        Time.Text = seconds.ToTime();
    }
}

static class FilmButtons
{
    public static SceneObject Shows(this SceneObject button, Func<ReferencePriceAds?> film)
    {
        var time = Caption("", 40).As(out Label label);
        var word = button.GetBelow<Label>()!;
        (label.Tint, label.Look) = (word.Tint, word.Look);
        time.Active = false;
        button.Child("Face")!.Add(time);
        return button.With(new FilmWait { Film = film, Button = button.Get<Button>()!, Time = label });
    }
}
