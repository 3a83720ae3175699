namespace Fairground.Noxhall;

/// <summary>Leads straight on into the night, until there is a lobby.</summary>
public sealed class BareLobby : BehaviourBase
{
    [Template(SceneTable.Lobby)]
    static SceneObject Lobby() => new() { new SceneObject("Way") { new BareLobby() } };

    protected override void OnStart() => Repeat(() => StaticType.UI.Reaction(Message.ToBattle), everySeconds: 1000, afterSeconds: 1);
}
