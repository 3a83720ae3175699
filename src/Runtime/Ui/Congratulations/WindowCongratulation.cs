namespace Fairground.Runtime;

/// <summary>
/// Shows the player what he has got. The request brings it: rewards, a picture's path, the key of a title and after it
/// that of a text, each of them or none. They are his already, so the button only leads on.
/// </summary>
public class WindowCongratulation : Window
{
    public WindowCongratulation() => SoundShow = SoundId.Reward;

    public CongratulationParts? Parts { get; set; }

    /// <summary>The key of the title for requests that bring none.</summary>
    public string UsualTitle { get; set; } = "congratulation_title";

    protected override void OnStart()
    {
        base.OnStart();
        Parts?.Collect?.OnPress(() => Close(-1));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        var words = parameters.OfType<string>().ToList();
        var picture = words.Select(PictureAt).FirstOrDefault(static found => found is not null);
        words.RemoveAll(static word => PictureAt(word) is not null);
        // A single word names the thing itself.
        if (words.Count == 1)
            words.Insert(0, "");
        var (title, text) = (words.FirstOrDefault(""), words.ElementAtOrDefault(1) ?? "");
        Parts?.Show(title.Length > 0 ? title : UsualTitle, text, picture, parameters.OfType<IPrice>());
        parameters.Get<DataFeature>()?.SetShow();
    }

    static Picture? PictureAt(string path) => path.Length > 0 ? Resources.Load<Picture>(path) : null;
}
