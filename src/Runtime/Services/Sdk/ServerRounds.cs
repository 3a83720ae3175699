namespace Fairground.Runtime;

/// <summary>Which leaderboards of the stand-in server begin anew at midnight, as the player has it. All others do so on Mondays.</summary>
public sealed class ServerRounds : Component
{
    public HashSet<string> Daily { get; } = [];

    protected override void OnWake() => BackendSdk.Rounds = this;
}
