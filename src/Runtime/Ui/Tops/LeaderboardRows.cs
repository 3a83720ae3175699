/*
 * Builds the two kinds of rows that leaderboards use: a player with his score, and a range of
 * places with its reward. Each template makes a slot with empty labels and attaches the component
 * that fills them in its Initialize.
 */
using System.Numerics;
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>Ten of them are seen at once, so they are low.</summary>
static class LeaderboardRows
{
    const string Folder = "UI/Items/ItemType";

    [Template($"{Folder}/ItemTop")]
    static SceneObject Player()
    {
        var gained = Row(Picture(Icons.Arrow, 36).As(out Image arrow), Caption("", 34).As(out Label delta));
        // Hidden from the start, since ItemTop only ever turns it on, and only in the player's own
        // row when he has gained places.
        gained.Active = false;
        // The least size keeps the column 160 wide when a place earns nothing and its text is
        // empty and its icon hidden, so scores stay in line.
        var reward = Row(Picture(null, 48).As(out Image icon), Caption("", 34).As(out Label amount)).Size(160, 48).AtLeast(160, 48);
        var row = Slot(
            Caption("", 40).As(out Label place).Size(80, 48).AtLeast(80, 48),
            Text("", 36).Left().Size(200, 48).As(out Label nick),
            gained,
            Caption("", 36).As(out Label score),
            reward).Padded(new(16, 8));
        nick.Wraps = false;
        arrow.Rect.LocalEulerAngles = new Vector3(0, 0, 90);
        arrow.Tint = delta.Tint = Color.Hex(0x2E9E4B);
        return row.With(new ItemTop
        {
            Place = place,
            Nick = nick,
            Score = score,
            Reward = amount,
            RewardIcon = icon,
            RewardPlacer = reward,
            DeltaGO = gained,
            DeltaText = delta,
            Back_1 = row.Get<Box>(),
            PlayerColor1 = Color.Hex(0xFFE27A),
            PlayerTextColor = UiLook.Current.Slot.Text,
        });
    }

    [Template($"{Folder}/ItemRewardPlace")]
    static SceneObject Places()
    {
        var row = Slot(
            Caption("", 44).Left().As(out Label place),
            Picture(null, 64).As(out Image icon),
            Caption("", 44).Left().Size(140, 56).Grows(0, 0).As(out Label reward)).Padded(new(24, 8));
        // ItemRewardPlace tints the place with DefaultColor, which would be white if it weren't
        // set here.
        return row.With(new ItemRewardPlace { Place = place, Reward = reward, RewardIcon = icon, DefaultColor = UiLook.Current.Slot.Text });
    }
}
