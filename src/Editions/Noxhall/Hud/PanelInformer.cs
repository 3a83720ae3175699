namespace Fairground.Noxhall;

/// <summary>Tells everybody what has happened on the farm, one after the other.</summary>
public sealed class PanelInformer : BehaviourBase, ISubscriber
{
    const float UsualTime = 2.5f;

    readonly Queue<(string Text, string More, float Time, Color Color)> news = [];
    Routine? telling;

    public Label Label { get; set; } = null!;

    public SceneObject Plate { get; set; } = null!;

    [NotAuthored]
    public string Description { get => $"[PanelInformer] {Name}"; set => Object.Name = value; }

    /// <summary>Something else is told first.</summary>
    public bool IsWaiting(string text)
    {
        foreach (var item in news)
        {
            if (item.Text == text)
                return true;
        }
        return false;
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        // The end of the match doesn't wait for what was before, and is the last news.
        if (message == Message.GamePhase && parameters.Get<GamePhase>() == GamePhase.Result)
            Forget();
        if (message != Message.InformerShow || !IsRunning || GameManager is GameManagerNoxhall { Phase: GamePhase.Result }
            || parameters.Str() is not { Length: > 0 } text)
            return;
        var color = parameters.OfType<Color>().FirstOrDefault();
        news.Enqueue((
            text, parameters.Get<string>(1) ?? "", parameters.Get<float>() is > 0 and var time ? time : UsualTime,
            color.A > 0 ? color : Color.White));
        if (telling is not { IsRunning: true })
            telling = Run(Tell());
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        Plate.Active = false;
    }

    protected override void OnDisable() => Forget();

    /// <summary>What hasn't been told yet is old by now.</summary>
    internal void Forget()
    {
        telling?.Stop();
        news.Clear();
        Plate.Active = false;
    }

    IEnumerator<Wait> Tell()
    {
        while (news.TryDequeue(out var item))
        {
            Label.Text = $"{item.Text.Translate()} {item.More}".TrimEnd();
            Label.Tint = item.Color;
            Plate.Active = true;
            yield return Wait.Seconds(item.Time);
        }
        Plate.Active = false;
    }
}
