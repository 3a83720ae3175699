/*
 * Builds the interface templates for the name card, the new rank, the news list with its rows, and
 * the question before leaving. Each method makes the controls first, catches them with out
 * variables or Get, and hands them to the window or item component that fills and watches them
 * later. Texts and pictures that depend on the player therefore start empty here. The strings in
 * the Template attributes are the paths of the templates.
 */
namespace Fairground.Noxhall;

static class PlayerCards
{
    /// <summary>
    /// The name card. Its window hides Keep and Back until the text differs from the stored name.
    /// </summary>
    [Template("UI/Parts/Base/Name")]
    static SceneObject Name()
    {
        var line = Field("player_name", 20).As(out TextField field);
        // Submitting the field clicks the Keep button, so both ways end in the same handler of the
        // window.
        field.Submitted.Runs<WindowUnitStateNoxhall>(static (window, _) => window.ContinueButton.Click());
        var keep = MainButton("player_keep").Named("Keep");
        var back = Button("player_back", Icons.Restart).Named("Back");
        var card = Card(800, 0, Title("player_title"), line, Caption("", 32).As(out Label id), Row(back, keep), CloseButton());
        return new()
        {
            new WindowUnitStateNoxhall
            {
                Pages = { Page.Stat },
                InputField = field,
                UserIDText = id,
                ContinueButton = keep.Get<Button>()!,
                ReturnName = back.Get<Button>()!,
            },
            card,
        };
    }

    /// <summary>
    /// The card of a new rank. Level, newcomer and rewards are filled in by
    /// WindowLevelUpNoxhall.AfterShow.
    /// </summary>
    [Template("UI/Parts/Common/Rank")]
    static SceneObject Rank()
    {
        var (rewards, ok) = (Row().Named("Rewards"), MainButton("noxhall_fine").Named("Fine").With(new EnterKey()));
        var joins = Caption("", 48).As(out Label name);
        name.Tint = Theme.Amber.Lighter(0.3f);
        var card = Card(900, 0,
            Title("rank_title"), Caption("", 110).As(out Label level), Picture(null, 280).As(out Image newcomer), joins, rewards, ok);
        return new()
        {
            new WindowLevelUpNoxhall
            {
                Pages = { Page.LevelUp },
                SoundShow = SoundId.LevelUp,
                LevelText = level,
                Newcomer = newcomer,
                NewcomerName = name,
                RewardsPlace = rewards,
                OkButton = ok.Get<Button>()!,
            },
            new Canvas { Order = CanvasOrder.Questions }, card,
        };
    }

    [Template("UI/Parts/Base/News")]
    static SceneObject News()
    {
        // Stays empty here; WindowSocialNetworks fills it with rows made from the
        // ItemSocialNetwork template below.
        var rows = Column().Named("Rows");
        return new()
        {
            new WindowSocialNetworks { Pages = { Page.Instagram }, ItemsPlacer = rows },
            Card(800, 0, Title("news_title"), rows, CloseButton()),
        };
    }

    [Template("UI/Items/ItemType/ItemSocialNetwork")]
    static SceneObject Place()
    {
        var gift = Row(Picture(null, 54).As(out Image coin), Caption("", 36).As(out Label amount)).Named("Gift");
        var visit = Caption("news_visit", 32).Named("Visit");
        // The item is made before its row because the row carries its SocialButton, which makes
        // the whole row the thing to press. The icon comes into being only with the row, so it is
        // assigned afterwards, together with the two labels.
        var item = new ItemSocialNetwork
        {
            SocialButton = new Button(),
            ButtonGetPlace = gift,
            ButtonGoToPlace = visit,
            GetResourceIcon = coin,
            GetAmountText = amount,
        };
        var words = Column(Caption("", 44).Left().As(out Label name), Text("", 28).Left().As(out Label about)).Grows(1, 0);
        // Gift and visit are both in the row, but ItemSocialNetwork.UpdateStates keeps just one of
        // them active.
        var row = Row(Picture(null, 90).As(out Image icon), words, gift, visit)
            .With(item.SocialButton).With(new Box { Look = GameLooks.Plate with { Shadow = 0 } }).With(new QeltView()).With(item);
        (item.SocialIcon, item.SocialName, item.SocialDescription) = (icon, name, about);
        return row.AtLeast(680, 120);
    }

    [Template("UI/Parts/Base/ExitGame")]
    static SceneObject Quit()
    {
        var leave = Button("exit_leave").Named("Leave");
        // The Enter key belongs to the button that stays, so a hasty press doesn't quit the game.
        var stay = MainButton("exit_stay").Named("Stay").LeadsTo(Page.Base).With(new EnterKey());
        return new()
        {
            new WindowExitGame { Pages = { Page.ApplyExit }, CloseGameButton = leave.Get<Button>()! },
            new Canvas { Order = CanvasOrder.Questions },
            Card(820, 0, Title("exit_game"), Row(leave, stay), CloseButton()),
        };
    }
}
