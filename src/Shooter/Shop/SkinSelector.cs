namespace Fairground.Shooter;

/// <summary>The name of the pattern that the player's unit wears, with an arrow on each side.</summary>
public sealed class SkinSelector : UIBase, ISubscriber
{
    public Label? Title { get; set; }

    public Button? NextButton { get; set; }

    public Button? PreviousButton { get; set; }

    [NotAuthored]
    public string Description { get => $"[UnitsLoader] {Name}"; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.SkinSet && parameters.Get<Texture>() is { } skin)
            Title?.ShowKey(skin.Name);
    }

    // With its window: when that opens, it is told what is worn.
    protected override void Init()
    {
        this.Hear(StaticType.UI);
        NextButton?.OnPress(static () => StaticType.UI.Reaction(Message.NextSkin, 1));
        PreviousButton?.OnPress(static () => StaticType.UI.Reaction(Message.NextSkin, -1));
    }
}
