using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Noxhall;

static class BoxCards
{
    [Template("UI/Parts/Base/Box")]
    static SceneObject Info()
    {
        var unlock = MainButton("box_unlock").Named("Unlock");
        var open = MainButton("box_open").Named("Open");
        var film = Button("label_speed_up", Icons.Film).Named("Film");
        var gems = Button("noxhall_now", Icons.Gem).Named("Now");
        var (rewards, time) = (Row().Named("Rewards"), Caption("", 52).As(out Label timer));
        var filmColumn = Column(film, Caption("", 32).As(out Label saved));
        var gemColumn = Column(gems, Caption("", 32).As(out Label price));
        var card = Card(900, 0,
            Title("").As(out Label title),
            Picture(null, 220).As(out Image icon),
            time,
            rewards,
            Row(unlock, open, filmColumn, gemColumn),
            CloseButton());
        return new()
        {
            new WindowLootBoxInfo
            {
                Pages = { Page.LootBoxInfo },
                Title = title,
                LootBoxIcon = icon,
                Timer = timer,
                TimerPlace = time,
                Rewards = rewards,
                ButtonUnlock = unlock.Get<Button>()!,
                ButtonOpen = open.Get<Button>()!,
                ButtonAds = film.Get<Button>()!,
                AdsLabel = film.GetBelow<Label>()!,
                AdsSpeedUpAmount = saved,
                ButtonComplete = gems.Get<Button>()!,
                CompleteAmount = price,
            },
            card,
        };
    }

    [Template("UI/Parts/Base/BoxOpening")]
    static SceneObject Opening()
    {
        var (rewards, get) = (Row().Named("Rewards"), MainButton("box_get").Named("Get").With(new EnterKey()));
        var lid = new QeltView
        {
            Superposition = Superposition.Break,
            Sets =
            {
                new QeltAnimation(Open).Turn(4, 0.08f).Turn(-4, 0.1f).Turn(0, 0.08f),
                new QeltAnimation(Select).Scale(1.3f, 0.12f).Scale(1, 0.3f, ease: Ease.OutBack),
            },
        };
        var card = Card(900, 0, Picture(null, 300).As(out Image icon).With(lid), rewards, get);
        return new()
        {
            new WindowLootBoxProcessing
            {
                Pages = { Page.LootBoxProcessing },
                LootBoxIcon = icon,
                ViewBox = lid,
                ItemsPlace = rewards,
                ButtonGet = get.Get<Button>()!,
            },
            card,
        };
    }

    [Template("UI/Items/ItemType/ItemRewardInfo")]
    static SceneObject Possible()
    {
        var item = new ItemRewardInfo();
        var face = Reward(out var icon, out var name, out var amount);
        face.Add(Caption("", 30).As(out Label odds));
        odds.Tint = Theme.Amber.Lighter(0.3f);
        (item.Icon, item.CaptionText, item.Amount, item.Odds) = (icon, name, amount, odds);
        return face.With(item);
    }

    [Template("UI/Items/ItemType/ItemLootBoxReward")]
    static SceneObject Given()
    {
        var item = new ItemLootBoxReward();
        var face = Reward(out var icon, out var name, out var amount);
        (item.Icon, item.TextTop, item.TextBottom) = (icon, name, amount);
        return face.With(item);
    }

    static SceneObject Reward(out Image icon, out Label name, out Label amount)
    {
        var face = Column(Caption("", 30).As(out name).AtLeast(0, 72), Picture(null, 110).As(out icon), Caption("", 40).As(out amount))
            .With(new Box { Look = GameLooks.Plate with { Shadow = 0, Radius = 26 }, IsSolid = false })
            .With(new QeltView { Sets = { new QeltAnimation(Open).SetIBDDelay(0.1f).Scale(1, 0.25f, from: 0.5f, ease: Ease.OutBack) } });
        name.Wraps = true;
        return face.Spaced(4).Padded(new(16, 14)).Size(220, 276).AtLeast(180, 256);
    }
}
