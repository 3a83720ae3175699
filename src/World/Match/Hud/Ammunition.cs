namespace Fairground.World;

/// <summary>What is loaded and what is left, of the unit that the player is. No game uses it yet.</summary>
public sealed class Ammunition : Component, ISubscriber
{
    public Label? Shells { get; set; }

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    protected override void OnStart()
    {
        this.Hear(StaticType.GameManager);
        BehaviourBase.GameManager?.Current?.AddSubscriberToWeapons(this);
    }

    public void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.Choose)
            parameters.Get<IUnitController>()?.AddSubscriberToWeapons(this);
        else if (message == Message.UpdateAmmo && parameters.Get<Settings>() is { } settings)
            Shells?.Text = $"{settings[SettingName.Cage].Current}/{settings[SettingName.Ammunition].Current}";
    }
}
