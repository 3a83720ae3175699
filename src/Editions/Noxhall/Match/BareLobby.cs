namespace Fairground.Noxhall;

/// <summary>Leads straight on into the night, until there is a lobby.</summary>
public sealed class BareLobby : BehaviourBase
{
    [Template(SceneTable.Lobby)]
    static SceneObject Lobby() => new() { new SceneObject("Way") { new BareLobby() } };

    protected override void OnStart() => Run(Lead());

    static IEnumerator<Wait> Lead()
    {
        yield return Wait.Seconds(1);
        StaticType.UI.Reaction(Message.ToBattle);
    }
}
