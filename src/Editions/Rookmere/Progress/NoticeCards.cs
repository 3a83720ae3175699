/*
 * Builds the templates of the notices: rewards, new features, a new rank, a new town and an
 * unlocked outfit. Each method first lays out a card and catches its labels, pictures and buttons
 * in out variables, then hands these to the window component that stands beside the card. The
 * window's Pages name the page it belongs to, and its code works on the parts it was given. The
 * card must therefore be built before the window.
 */
namespace Fairground.Rookmere;

/// <summary>The small windows that tell something and go.</summary>
static class NoticeCards
{
    const string Folder = "UI/Parts/Common/";

    [Template(Folder + "Congratulation")]
    static SceneObject Reward()
    {
        var card = Congratulation(out var parts);
        return new()
        {
            new WindowRewardPellix { Pages = { Page.CongratulationUniversal }, Parts = parts, SoundShow = SoundId.Reward },
            card,
        };
    }

    [Template(Folder + "NewFeature")]
    static SceneObject Feature()
    {
        // The same card as for a reward; only the window and its page differ, so a change to
        // Congratulation alters both notices.
        var card = Congratulation(out var parts);
        return new()
        {
            new WindowNewFeaturePellix { Pages = { Page.CongratulationFeature }, Parts = parts, SoundShow = SoundId.Reward },
            card,
        };
    }

    static SceneObject Congratulation(out CongratulationParts parts) => CongratulationCards.Of(out parts, "reward_ok");

    [Template(Folder + "RankUp")]
    static SceneObject Rank()
    {
        // The row serves twice: it is part of the card, and the window gets it as RewardPlacer
        // along with the label for the amount.
        var reward = Row(Picture(Icons.Coin, 96), Caption("", 72).As(out Label amount));
        // The number lies over the badge, 42 from its top. The first badge and the empty text are
        // what stands there until the window's parts are set.
        var badge = new SceneObject("Badge")
        {
            Picture(RankPictures.First, 340).As(out Image icon).Filling(),
            Caption("", 96).Named("Number").As(out Label number).At(Spot.Top, 0, 42),
        }.Size(340, 340);
        var card = Card(760, 0,
            Title("rank_title"),
            badge,
            reward,
            MainButton("rank_ok", Icons.Check).With(new EnterKey()).Runs<WindowRankUp>(static window => window.Close(-1)));
        return new()
        {
            new WindowRankUp
            {
                Pages = { Page.LevelUp },
                RankIcon = icon,
                RankText = number,
                RewardPlacer = reward,
                RewardAmountText = amount,
                SoundShow = SoundId.LevelUp,
            },
            card,
        };
    }

    [Template(Folder + "SmallReward")]
    static SceneObject SmallReward()
    {
        // The button has no action here, unlike the one for a rank: the window receives it as
        // OkButton.
        var card = Card(700, 0,
            Picture(Icons.Coin, 240).As(out Image icon),
            Title("caption_you_got").As(out Label caption),
            MainButton("reward_ok", Icons.Check).With(new EnterKey()).As(out Button ok));
        return new()
        {
            new WindowsCongratulationReward
            {
                Pages = { Page.CongratulatePrice },
                OkButton = ok,
                RewardCaptionText = caption,
                RewardIcon = icon,
            },
            card,
        };
    }

    [Template(Folder + "NewIsland")]
    static SceneObject NewTown()
    {
        // The plate has no button and Escape is off, so the player can't dismiss it here;
        // PanelNewIsland closes itself after its show time.
        var plate = MenuCards.Plate("", out var caption).Size(820, 130);
        return new()
        {
            new PanelNewIsland { Pages = { Page.NewIsland }, CaptionLabel = caption, EnableEsc = false },
            new Canvas { Order = CanvasOrder.Questions }, Hud(plate.Stands(upright: (Spot.Bottom, 0, 560), wide: (Spot.Right, 0, 0))),
        };
    }

    /// <summary>
    /// Belongs to the same page as the plate above, so that both answer to Page.NewIsland. It fills
    /// the screen, darkest at the top and clear at the bottom, and lets the pointer through to what
    /// lies beneath.
    /// </summary>
    [Template(Folder + "ZShadow")]
    static SceneObject Shadow() => new SceneObject
    {
        new WindowZShadow { Pages = { Page.NewIsland }, EnableEsc = false, AlignToScreenSize = true },
        new CanvasGroup { LetsPointerThrough = true },
        new Plain { Top = Color.Black.WithAlpha(0.55f), Bottom = Color.Clear },
    }.Filling();

    [Template(Folder + "SkinUnlocked")]
    static SceneObject Unlocked()
    {
        // ExpScreen queues this page with the outfit when it closes and the player doesn't have
        // that outfit yet. The main button runs OnLookClick on the window; the other one closes
        // it.
        var card = Card(760, 0,
            Title("units_none_unlocked").As(out Label title),
            Picture(Signs.Shirt, 420).As(out Image icon),
            Title("").Named("Name").As(out Label name),
            MainButton("shop_skins").With(new EnterKey()).Runs<WindowSkinUnlocked>(static window => window.OnLookClick()),
            CloseButton());
        return new()
        {
            new WindowSkinUnlocked
            {
                Pages = { Page.SkinUnlocked },
                TitleText = title,
                SkinIcon = icon,
                SkinName = name,
                SoundShow = SoundId.Reward,
            },
            card,
        };
    }
}
