namespace Fairground.Noxhall;

/// <summary>Says what is new, for a moment and once a match. The hunter hears there what the others are up to.</summary>
public sealed class PanelHint : BehaviourBase, ISubscriber
{
    /// <summary>What the survivors' notices are about, and what it means to the hunter.</summary>
    static readonly (string Word, string Key)[] rumours =
    [
        ("collect", "maniac.alert.find_object.panel"),
        ("find", "maniac.alert.find_object.panel"),
        ("fixMain", "maniac.alert.electricity.panel"),
        ("openGate", "maniac.alert.gate.panel"),
        ("fear", "maniac.alert.scream.panel"),
    ];

    readonly HashSet<string> shownKeys = [];
    string key = "";
    Routine? hideRoutine;

    public int ShowTime { get; set; } = 2;

    /// <summary>Whether the player wants hints.</summary>
    public ReferenceGetter HintsResource { get; set; } = new(ReferenceType.Bools, Records.Hints.Id);

    public Label? Label { get; set; }

    /// <summary>Makes room for the label.</summary>
    public Label? LabelSize { get; set; }

    /// <summary>What comes and goes with them.</summary>
    public SceneObject? Plate { get; set; }

    [NotAuthored]
    public string Description { get => "PanelTip"; set { } }

    static bool IsHunter => GameManager?.Current is { Team: not 0 };

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.ToBattle:
                Hide();
                shownKeys.Clear();
                break;
            case Message.HintBegin when parameters.Str() is { } next:
                key = next;
                if (shownKeys.Add(key))
                    Show();
                break;
            case Message.HintEnd:
                Hide();
                break;
            case Message.InformerShow when IsHunter && parameters.Str() is { } text:
                if (Array.Find(rumours, rumour => text.Contains(rumour.Word, StringComparison.Ordinal)) is { Key: { } heard })
                    Run(Explain(text, heard));
                break;
            case Message.PlayerPreEscaped when IsHunter:
                StaticType.UI.Reaction(Message.HintBegin, "maniac.alert.escape.panel");
                break;
        }
    }

    protected override void OnStart()
    {
        if (HintsResource.GetData<DataBool>() is { Value: true })
            this.Hear(StaticType.UI);
        Hide();
    }

    /// <summary>Together with the news.</summary>
    static IEnumerator<Wait> Explain(string text, string meaning)
    {
        do
            yield return Wait.Frame;
        while (Scenes.First<PanelInformer>()?.IsWaiting(text) == true);
        // The end of the match takes all other news away.
        if (GameManager is not GameManagerNoxhall { Phase: GamePhase.Result })
            StaticType.UI.Reaction(Message.HintBegin, meaning);
    }

    void Show()
    {
        Hide();
        hideRoutine = Run(HideLater());
    }

    IEnumerator<Wait> HideLater()
    {
        Label?.ShowKey(key);
        LabelSize?.ShowKey(key);
        Plate?.Active = true;
        yield return Wait.Seconds(ShowTime);
        Hide();
    }

    void Hide()
    {
        hideRoutine?.Stop();
        hideRoutine = null;
        Plate?.Active = false;
    }
}
