namespace Fairground.Shooter;

/// <summary>Has a tip for whoever asks.</summary>
public sealed class Tips : StaticBehaviour
{
    IReadOnlyList<TipEntity> tips = [];

    public string TipEntitiesPath { get; set; } = "Entities/Tips";

    public override StaticType StaticType => StaticType.Tips;

    [NotAuthored]
    public override string Description { get => $"[Tips] {Name}"; set { } }

    /// <summary>Nobody looks for it: it works by messages alone.</summary>
    public override void SaveInstance() { }

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.GetTip && GetTip() is { } tip)
            Event(Message.SendTip, tip);
    }

    /// <summary>Any of them; null where there are none.</summary>
    public ITipEntity? GetTip() => tips.RandomElement();

    /// <summary>The key of the text of any of them.</summary>
    public string GetTipText() => GetTip()?.Title ?? "";

    protected override void OnStart()
    {
        tips = Resources.LoadAll<TipEntity>(TipEntitiesPath);
        AddSubscriber(UI as ISubscriber);
        this.Hear(StaticType.UI);
    }
}
