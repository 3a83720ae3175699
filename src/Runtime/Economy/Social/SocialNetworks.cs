namespace Fairground.Runtime;

/// <summary>The game's page on a social network, with a reward for the first visit.</summary>
public sealed class ReferenceSocialNetwork : ReferenceIcon
{
    [Saved("url")]
    public string URL { get; set; } = "";

    public ReferenceRewardUniversal? Reward { get; set; }

    public override Dictionary<string, object?> Serialize() => base.Serialize().With("reward", Reward?.Serialize());

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        if (data is not null)
            Reward?.Deserealize(data.Extract<Dictionary<string, object?>>("reward"));
    }
}

public sealed class ReferenceSocialNetworks() : ReferenceTable<ReferenceSocialNetwork>(ReferenceType.SocialNetworks);

/// <inheritdoc cref="ReferenceSocialNetwork"/>
public sealed class DataSocialNetwork : Data
{
    Action<bool>? callback;

    /// <summary>The reward was given.</summary>
    [Saved("got")]
    public bool Got { get; private set; }

    public override ReferenceSocialNetwork? Reference => base.Reference as ReferenceSocialNetwork;

    /// <summary>Whether a reward was given. Each network gives its own once.</summary>
    public bool Pay(IPayer payer, Action<bool>? callback)
    {
        this.callback = callback;
        if (Got)
            return false;
        var reward = Reference?.Reward;
        if (reward is not null && !reward.Pay(payer, OnPay))
            return false;
        Got = true;
        Send();
        return reward is not null;
    }

    public void OnPay(bool result) => callback?.Invoke(result);
}

public sealed class DataSocialNetworks() : DataTable<DataSocialNetwork>(ReferenceType.SocialNetworks);
