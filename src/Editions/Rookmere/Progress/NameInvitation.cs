namespace Fairground.Rookmere;

/// <summary>Asks whoever has no name yet for one: the server lists nobody without it.</summary>
public sealed class NameInvitation : UIBase
{
    public SceneObject Invitation { get; set; } = null!;

    public void ChooseName() => StaticType.UI.Reaction(Message.RequestPage, Page.EditUserName, Page.Tournament);

    protected override void OnEnable() => Invitation.Active = BackendAPI.IsUnnamed;
}
