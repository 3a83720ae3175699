/*
 * Builds the corner button that sends Message.ToBattle when it is pressed.
 */
namespace Fairground.Rookmere;

static class PlayButton
{
    [Template("UI/Parts/Base/Play")]
    static SceneObject Menu() => new() { MainButton("match_play").Tells(Message.ToBattle).At(Spot.BottomRight, -60, 60) };
}
