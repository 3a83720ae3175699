namespace Fairground.Runtime;

/// <summary>
/// Lets the player choose his language: one button for each, made from the first. Then he is back where he was, in the settings if
/// nobody says otherwise.
/// </summary>
public sealed class WindowLanguage : Window
{
    readonly List<Button> buttons = [];
    List<SystemLanguage> langs = [];

    /// <summary>With a label for the language's name; a picture on it marks the present one.</summary>
    public Button? ButtonTemplate { get; set; }

    public Button? BtnClose { get; set; }

    public WindowLanguage() => PageOnClose = Page.Settings;

    protected override void Init()
    {
        base.Init();
        BtnClose?.Clicked.Add(() => Close(-1));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (ButtonTemplate is null)
            return;
        langs = Localizator?.GetAvailableLanguages() ?? [];
        if (buttons.Count == 0)
            Add(ButtonTemplate);
        while (buttons.Count < langs.Count)
            Add(ButtonTemplate.Object.Copy(ButtonTemplate.Object.Parent).Get<Button>()!);
        // Whose device speaks another one reads English.
        var spoken = Localizator is { CurrentLanguage: var own } && langs.Contains(own) ? own : SystemLanguage.English;
        foreach (var (index, button) in buttons.Index())
        {
            button.Object.Active = index < langs.Count;
            if (index < langs.Count)
                Fill(button, langs[index], isSpoken: langs[index] == spoken);
        }
    }

    static void Fill(Button button, SystemLanguage language, bool isSpoken)
    {
        button.Object.Name = NameOf(language);
        button.GetBelow<Label>(alsoInactive: true)?.Text = $"language_{button.Name}".Translate();
        button.GetBelow<Image>(alsoInactive: true)?.Object.Active = isSpoken;
    }

    void Add(Button button)
    {
        var place = buttons.Count;
        buttons.Add(button);
        button.Clicked.Add(() => Pick(place));
    }

    void Pick(int place)
    {
        Localizator?.SetSystemLanguage(langs[place]);
        Close(-1);
    }

    static string NameOf(SystemLanguage language) => language switch
    {
        SystemLanguage.Catalan => "LatAm",
        SystemLanguage.Unknown => "Brasilian",
        _ => language.ToString(),
    };
}
