using System.Numerics;

namespace Fairground.Runtime;

/// <summary>Invites the player to our page in a social network, and thanks him once for going there.</summary>
public sealed class WindowInstagram : Window
{
    public Button? OkButton { get; set; }

    /// <summary>A number of the sound library.</summary>
    public int SoundOnButtonClick { get; set; } = SoundId.Click;

    /// <summary>Remembers that he was there.</summary>
    public string InstagramOpenId { get; set; } = "bools.instagramOpen";

    public ReferenceRewardUniversal Reward { get; set; } = new();

    /// <summary>Whoever publishes a game puts his own page here.</summary>
    public string CompanyInstagramUrl { get; set; } = "https://example.com/social";

    protected override void Init()
    {
        base.Init();
        OkButton?.OnPress(OnOk);
        OkButton?.Get<ClickSound>()?.Sound = null;
    }

    void OnOk()
    {
        UIButtonURL.Open(CompanyInstagramUrl);
        Sounds?.Play(SoundOnButtonClick, Vector3.Zero);
        var opened = ReferenceType.Bools.GetData<DataBool>(InstagramOpenId);
        // Two quick clicks, or a window that comes again, are no reason to pay again.
        if (opened is not { Value: true } && Payer is { } payer)
        {
            Reward.Pay(payer);
            Analytics?.SendEvent("instagram_opened", new() { ["reward"] = Reward.GetAmount(payer) });
        }
        opened?.Set(true);
        Close(-1);
    }
}
