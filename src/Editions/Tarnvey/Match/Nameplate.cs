namespace Fairground.Tarnvey;

/// <summary>Whom the player has in the cross, he knows by name.</summary>
public sealed class Nameplate : Component, IHighlightable
{
    public string Label => Get<INetPlayer>()?.NickName ?? Name;

    public Transform Pivot => Object.Descendant("Head")?.Transform ?? Transform;

    public int Team => Get<INetPlayer>()?.TeamID ?? 0;

    public bool IsOn { get; private set; }

    public bool IsSeen => Get<Marksman>() is not { IsSeenThrough: true };

    public void On(Color color) => IsOn = true;

    public void Off() => IsOn = false;

    protected override void OnStart() => Announce();

    /// <summary>Screens that come later ask for it again.</summary>
    public void Announce()
    {
        if (Get<IUnitController>() is not { IsMine: true })
            StaticType.UI.Reaction(Message.HighlighlerCreated, this, false);
    }
}
