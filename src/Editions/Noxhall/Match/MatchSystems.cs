/*
 * Builds the "Match" scene object with the scripts that run a match; each read of the property
 * constructs a new object with new scripts, so a caller that needs the same one again must keep
 * it.
 */
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Noxhall;

/// <summary>What every match needs, whoever takes part in it.</summary>
static class MatchSystems
{
    public static SceneObject All => new("Match")
    {
        new DontDestroyScript(),
        new GameManagerNoxhall(),
        new GameOrderLogic(),
        new RespawnController(),
        new NavigationSystemMesh(),
        new MatchDeeds(),
        new CagesContainer(),
        new BotSenses(),
        new FarmControls(),
        new InputController
        {
            ButtonsEnums = [ButtonKey.Use],
            AxisesEnums = [Axis.Horizontal, Axis.Vertical],
            AxisAsDictionary = true,
            SendAimer = false,
        },
    };
}
