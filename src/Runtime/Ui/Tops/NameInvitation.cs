using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>Asks whoever has no name yet for one: without it the server doesn't list him among the others.</summary>
public sealed class NameInvitation : UIBase
{
    public SceneObject Invitation { get; set; } = null!;

    /// <summary>Where he goes on with his new name.</summary>
    public Page BackTo { get; set; }

    public static SceneObject Of(Page backTo, Picture? sign = null)
    {
        var button = Button("tournament_name", sign).Runs<NameInvitation>(static invitation => invitation.ChooseName());
        return Column(button).Named("Name").With(new NameInvitation { Invitation = button, BackTo = backTo });
    }

    public void ChooseName() => StaticType.UI.Reaction(Message.RequestPage, Page.EditUserName, BackTo);

    protected override void OnEnable() => Invitation.Active = BackendAPI.IsUnnamed;
}
