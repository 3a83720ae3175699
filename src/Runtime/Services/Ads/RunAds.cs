namespace Fairground.Runtime;

/// <summary>After every few runs there is an ad, and once a day the offer to be rid of them. Newcomers see none.</summary>
public sealed class RunAds : BehaviourBase, ISubscriber
{
    string ISubscriber.Description { get => Name; set => Object.Name = value; }

    /// <summary>The player has been here long enough.</summary>
    public Func<bool> KnowsGame { get; set; } = static () => true;

    public InterstialAdsHelper Ads { get; set; } = new();

    protected override void OnStart() => this.Hear(StaticType.UI);

    void ISubscriber.Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.RequestADS && KnowsGame())
            Ads.ShowADS();
    }
}
