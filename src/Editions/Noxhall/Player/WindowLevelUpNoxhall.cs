/*
 * Shows a new rank with its level, its rewards and the character that it unlocks, if there is one.
 * AfterShow fills the window from the IRank among its parameters and reports the rank to the
 * analytics. The rewards are only shown there; AfterHide has the rank system pay what is waiting,
 * so closing by another way than OkButton pays as well.
 */
namespace Fairground.Noxhall;

/// <summary>The player has a new rank. Its rewards are his however he leaves the window.</summary>
public sealed class WindowLevelUpNoxhall : Window
{
    readonly Rows<ItemLootBoxReward> items = new();

    public Button OkButton { get; set; } = null!;

    public Label LevelText { get; set; } = null!;

    /// <summary>Whoever joins with this rank.</summary>
    public Image Newcomer { get; set; } = null!;

    public Label NewcomerName { get; set; } = null!;

    public SceneObject RewardsPlace { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        OkButton.Clicked.Add(() =>
        {
            // Blocks a second press while the button's animation runs, since Close is called only
            // at its end. AfterShow allows presses again.
            OkButton.Interactable = false;
            OkButton.Transform.TweenScale(() => Close(-1));
        });
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        OkButton.Interactable = true;
        var rank = parameters.Get<IRank>();
        LevelText.Text = $"{rank?.Level}";
        // The first unit whose required level equals this rank's level; without a match, picture
        // and name are hidden.
        var newcomer = ReferenceUnitNoxhall.All.FirstOrDefault(unit => unit.Requirement.Level == rank?.Level);
        Newcomer.Object.Active = NewcomerName.Object.Active = newcomer is not null;
        Newcomer.Show(newcomer?.GetSprite("full"));
        NewcomerName.Says(() => string.Format("rank_joins".Translate(), newcomer?.Name.Translate()));
        items.Fill(UIItemType.ItemLootBoxReward, RewardsPlace, rank?.Rewards.Records ?? []);
        // Without a rank the event carries 0 as the level shown, and without a current rank -1 as
        // the account level.
        Analytics?.SendEvent(
            "level_up", new() { ["account_level_up"] = rank?.Level ?? 0, ["account_level"] = RankSystem?.Current?.Level ?? -1 });
    }

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        StaticType.RankSystem.Instance<RankSystem>()?.PayWaiting();
    }
}
