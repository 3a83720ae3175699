/*
 * Plays a saved game against a ServerFolder and checks when progress is sent, when the player must
 * choose between two copies, and how leaderboards score and pay. Start connects the SDK, designs
 * the records, begins the game and opens the base page, where a question may appear. Restart keeps
 * the device's files; ChangeDevice loses them but keeps the server. Each start makes a new
 * BackendAPI, so a change to it has to be passed again. OnServer reads the gold straight from the
 * account, past the game, and "pages" holds the pages requested since the last start.
 */
namespace Fairground.Runtime.Tests;

public sealed class BackendTests : IDisposable
{
    /// <summary>For a game in which whoever has more gold is further.</summary>
    sealed class MoreGold : ServerProgressComparerBase
    {
        /// <summary>
        /// Loads the server's copy into records of its own, so that comparing doesn't touch the
        /// player's, and says whether it has more gold. Equal amounts give false.
        /// </summary>
        public override bool Compare(Dictionary<string, object?> serverData)
        {
            var server = new DataResources();
            server.Load("resources", serverData);
            return server.GetItem<DataResource>("resources.gold")!.Value > SavedGame.Balance("resources.gold").Value;
        }
    }

    readonly ReferenceRewardPlace firstPlace =
        new() { Place = 1, ResourceType = ReferenceType.Resources, ResourceId = "resources.gems", Amount = 5, Category = "tops" };

    internal sealed class ProfileWithTops : ProfileBase
    {
        /// <summary>
        /// The tops belong to the profile, so rewards and paid rounds are still known after a
        /// restart.
        /// </summary>
        public ProfileWithTops() => Own("tops", new DataTops());
    }

    readonly ServerFolder server = new(path: null);
    readonly List<string> pages = [];
    SavedGame game = NewGame();
    BackendAPI backend = null!;

    public void Dispose() => game.Dispose();

    static SavedGame NewGame() => new() { MakeProfile = () => new ProfileWithTops() };

    void Start(bool isOffline = false, Action<BackendAPI>? change = null)
    {
        Connect(isOffline);
        backend = new BackendAPI
        {
            Game = ProjectName.Harbolt,
            Senders =
            {
                new("resources", ReferenceType.Resources), new("strings", ReferenceType.Strings), new("purchases", ReferenceType.Purchases),
            },
        };
        // Runs before the API enters the scene, so that a changed setting holds from its first
        // frame.
        change?.Invoke(backend);
        game.Design(
            new ReferenceStrings { ["strings.login"] = new() { DefaultValue = "Player" }, ["strings.playerId"] = new() },
            new ReferenceRewardsPlaceContainer { ["rewards.place.tournament"] = new() { Rewards = { firstPlace } } },
            new ReferenceTops { ["tops.gold"] = new() { UpdateOnChange = true }, ["tops.wins"] = new() { SplitByPow = false } });
        game.Begin();
        game.Test.Add(new SceneObject { backend, new Coroutines(), new EventsQueue() });
        StaticType.UI.AddSubscriber(new Pages(pages));
        game.Test.Seconds(2);
        // Nobody is asked before he is at home.
        Assert.Empty(pages);
        // The base page allows the question. Its own request is cleared at once, so that "pages"
        // shows what comes in the following second.
        StaticType.UI.Reaction(Message.RequestPage, Page.Base);
        pages.Clear();
        game.Test.Seconds(1);
    }

    /// <summary>
    /// The fixed device id leads each new device to the same account, which tests write to as
    /// "Customphone". With another id a changed device would find no earlier progress.
    /// </summary>
    void Connect(bool isOffline)
    {
        BackendSdk.Folder = server;
        BackendSdk.IsOffline = isOffline;
        ServerProgressComparerBase.Register(ProjectName.Harbolt, () => new MoreGold());
        PlayerFiles.Write("device.id", "phone");
    }

    void Restart(bool isOffline = false, Action<BackendAPI>? change = null)
    {
        game.Test.Restart();
        Start(isOffline, change);
    }

    /// <summary>The same player with a new device, or after he has lost his files.</summary>
    void ChangeDevice(Action<BackendAPI>? change = null)
    {
        game.Dispose();
        game = NewGame();
        Start(change: change);
    }

    sealed class Pages(List<string> seen) : ISubscriber
    {
        public string Description { get; set; } = "";

        public void Reaction(Message message, params object?[] parameters)
        {
            // Writes dictionaries as their values in brackets, so a question reads as
            // "ServerData", the server's values and then the device's.
            if (message == Message.RequestPage)
                seen.Add(string.Join(' ', parameters.Select(Text)));
        }

        static string Text(object? parameter) => parameter is Dictionary<string, object?> data
            ? $"({string.Join(' ', data.Values)})"
            : $"{parameter}";
    }

    /// <summary>
    /// Relies on gold being the first resource and on the player's account being the first on the
    /// server.
    /// </summary>
    double OnServer => (double)((Dictionary<string, object?>)((List<object?>)JsonHelper.FromJSON(
        ServerAccount.Read(server.All.First())!.Data["resources"])["items"]!)[0]!)["value"]!;

    [Fact]
    public void Progress_outlives_the_device_when_the_player_wants_it()
    {
        Start();
        Assert.Equal(100, OnServer);
        SavedGame.Balance("resources.gold").Increment(50);
        SavedGame.Balance("resources.gems").Increment(3);
        // Changes are gathered and not sent at once; eleven seconds are enough for them to arrive.
        game.Test.Seconds(11);
        Assert.Equal(150, OnServer);
        Assert.Empty(pages);

        ChangeDevice();
        // The server's copy comes first, with its 3 gems, and the new device's follows with 0.
        Assert.StartsWith("ServerData (Player_", Assert.Single(pages));
        Assert.EndsWith(" 0 0)", pages[0]);
        Assert.Contains(" 0 3) (", pages[0]);
        // Until he has chosen, nothing is overwritten on either side.
        ReferenceType.Strings.GetData<DataString>("strings.login")!.Set("Ann");
        game.Test.Seconds(130);
        Assert.Equal((100, 150), (game.Gold, OnServer));
        // He has a name and has waited over two minutes, which would do for a score elsewhere. It
        // is the open question that refuses this one.
        Assert.False(backend.SendScoreToTop("tops.wins", 5, splitByPow: false));
        game.Heard.Clear();
        // Button 0 takes the server's copy and button 1 keeps the device's. Taking the server's
        // loads the game anew, hence "loaded" and the loading screen, and sending goes on
        // afterwards.
        game.Test.Find("ServerData").GetAllBelow<Button>()[0].Click();
        game.Test.Seconds(1);
        Assert.Equal("loaded", Assert.Single(game.Heard));
        Assert.Equal("LoadingScreen", Assert.Single(pages[1..]));
        Assert.Equal(150, game.Gold);
        SavedGame.Balance("resources.gold").Increment(1);
        game.Test.Seconds(11);
        Assert.Equal(151, OnServer);
    }

    [Fact]
    public void Who_keeps_his_device_s_copy_replaces_the_servers_and_all_of_it()
    {
        Start(change: SendCounters);
        SavedGame.Balance("resources.gold").Increment(50);
        // This goes to the server with the longs. The new device has no such 4, so none may be
        // left once its copy has replaced the server's; merging the two would keep it.
        CommonRecords.Sessions.Data!.Set(4);
        game.Test.Seconds(11);
        ChangeDevice(SendCounters);
        StaticType.UI.Reaction(Message.LocalClick);
        game.Test.Seconds(1);
        Assert.Equal((100, 100), (game.Gold, OnServer));
        Assert.DoesNotContain("\"value\": 4", ServerAccount.Read(server.All.First())!.Data["longs"]);

        static void SendCounters(BackendAPI api) => api.Senders.Add(new("longs", ReferenceType.Longs));
    }

    /// <summary>
    /// Choice 0 ends with the server's 210 and choice 1 with the device's 107, which is 100 plus
    /// the 7 gained here.
    /// </summary>
    [Theory]
    [InlineData(0, 210)]
    [InlineData(1, 107)]
    public void Whoever_has_gone_on_elsewhere_while_this_device_rested_is_asked_before_he_loses_that(int choice, double kept)
    {
        Start();
        game.Test.Seconds(11);
        GoOnElsewhere();
        SavedGame.Balance("resources.gold").Increment(7);
        // Going to rest sends the progress, but the account has changed in the meantime, so the
        // player is asked and both sides stay as they are.
        game.Test.Pause(true);
        game.Test.Pause(false);
        game.Test.Seconds(30);
        Assert.Equal("ServerData", Assert.Single(pages).Split(' ')[0]);
        Assert.Equal((107, 200), (game.Gold, OnServer));
        Assert.True(Scenes.First<WindowServerData>()!.ServerView.Mark!.Active);
        // The server moves on from 200 to 210 while the question is open. Choosing it must bring
        // the 210 of now and not the 200 that was there when he was asked.
        GoOnElsewhere();
        game.Test.Find("ServerData").GetAllBelow<Button>()[choice].Click();
        game.Test.Seconds(1);
        Assert.Equal((kept, kept), (game.Gold, OnServer));
        SavedGame.Balance("resources.gold").Increment(1);
        game.Test.Seconds(11);
        Assert.Equal(kept + 1, OnServer);

        void GoOnElsewhere()
        {
            var account = ServerAccount.Read(server.All.First())!;
            var gold = JsonHelper.FromJSON(account.Data["resources"]);
            ((Dictionary<string, object?>)((List<object?>)gold["items"]!)[0]!)["value"] = OnServer == 100 ? 200d : 210d;
            account.Data["resources"] = JsonHelper.ToJSON(gold);
            // The raised count marks the account as written by somebody else since this device
            // last saw it.
            account.Changes++;
            server.Write("Customphone", account.Write());
        }
    }

    /// <summary>He may want to look at the other one first.</summary>
    [Fact]
    public void Whoever_leaves_instead_of_choosing_is_asked_again()
    {
        Start();
        game.Test.Seconds(11);
        var account = ServerAccount.Read(server.All.First())!;
        // The name alone differs and the gold is equal on both sides, which is still enough for a
        // question.
        account.Data["strings"] = account.Data["strings"].Replace("Player_", "Ann");
        account.Changes++;
        server.Write("Customphone", account.Write());
        game.Test.Pause(true);
        game.Test.Pause(false);
        game.Test.Seconds(3);
        // The first pass sees the question that the pause brought, the second the one after a
        // restart. The last restart brings it once more for the click below, after which the next
        // start asks nothing.
        for (var starts = 0; starts < 2; starts++)
        {
            Assert.Equal("ServerData", Assert.Single(pages).Split(' ')[0]);
            pages.Clear();
            Restart();
        }
        game.Test.Find("ServerData").GetAllBelow<Button>()[1].Click();
        game.Test.Seconds(1);
        pages.Clear();
        Restart();
        Assert.Empty(pages);
    }

    /// <summary>Else a device that had once earned more would never be asked again.</summary>
    [Fact]
    public void Another_device_s_game_brings_its_own_total()
    {
        Start();
        SavedGame.Balance("resources.gold").Increment(50);
        game.Test.Seconds(11);
        ChangeDevice();
        // Leaves 100 gold but raises the total ever earned by 900. Taking the server's copy must
        // replace that total too, by 150.
        SavedGame.Balance("resources.gold").Increment(900);
        SavedGame.Balance("resources.gold").Increment(-900);
        StaticType.UI.Reaction(Message.ServerClick);
        game.Test.Seconds(1);
        Assert.Equal((150, 150), (game.Gold, SavedGame.Balance("resources.gold").Score));
    }

    [Fact]
    public void What_was_gained_before_there_were_rounds_counts_in_none()
    {
        Start();
        SavedGame.Balance("resources.gold").Increment(50);
        game.Test.Seconds(11);
        ChangeDevice();
        StaticType.UI.Reaction(Message.ServerClick);
        game.Test.Seconds(1);
        SavedGame.Balance("resources.gold").Increment(7);
        // The 150 that came with the server's copy belong to no round, so the score holds the 7
        // gained since.
        Assert.Equal((157, 7), (game.Gold, ReferenceType.Tops.GetData<DataTop>("tops.gold")!.Score));
    }

    [Fact]
    public void A_question_that_another_page_has_covered_comes_again_until_it_is_answered()
    {
        Start();
        SavedGame.Balance("resources.gold").Increment(50);
        game.Test.Seconds(11);
        ChangeDevice();
        // Another page covers the question, and returning to the base page brings it back within a
        // second. The second pass shows that it doesn't come back just once.
        for (var times = 0; times < 2; times++)
        {
            BehaviourBase.EventsQueue!.AddToQueue(StaticType.UI, Message.RequestPage, immediate: true, Page.Event);
            game.Test.Seconds(1);
            Assert.Equal(Page.Event, BehaviourBase.UI!.CurrentPage);
            StaticType.UI.Reaction(Message.RequestPage, Page.Base);
            game.Test.Seconds(1);
            Assert.Equal(Page.ServerData, BehaviourBase.UI.CurrentPage);
        }
        game.Test.Find("ServerData").GetAllBelow<Button>()[1].Click();
        game.Test.Seconds(1);
        Assert.Equal((Page.Base, 100), (BehaviourBase.UI!.CurrentPage, OnServer));
    }

    [Fact]
    public void Whoever_leaves_before_he_has_chosen_finds_the_servers_copy_whole()
    {
        Start(change: api => KeepLevel(api, 7));
        SavedGame.Balance("resources.gold").Increment(50);
        game.Test.Seconds(11);
        // The new device would send level 0 in place of 7.
        ChangeDevice(api => KeepLevel(api, 0));
        Assert.Single(pages);
        // A game that ends sends its progress, but with the question still open it must leave the
        // server's 7 alone.
        game.Test.Restart();
        Assert.Contains("7", ServerAccount.Read(server.All.First())!.Data["progress"]);

        static void KeepLevel(BackendAPI api, int level) => api.Senders.Add(new("progress", () => new() { ["level"] = level }));
    }

    [Fact]
    public void A_name_that_the_server_has_never_heard_of_is_told_at_the_next_start()
    {
        Start();
        game.Test.Expect("There is no connection to the server.");
        // The name is set while the connection is gone, so sending it fails. The restart connects
        // again and has to notice that the server doesn't know it.
        BackendSdk.IsOffline = true;
        ReferenceType.Strings.GetData<DataString>("strings.login")!.Set("Ann");
        game.Test.Seconds(1);
        Restart();
        Assert.Equal("Ann", ServerAccount.Read(server.All.First())!.DisplayName);
    }

    [Fact]
    public void What_was_earned_without_a_connection_is_sent_later()
    {
        Start();
        game.Test.Expect("There is no connection to the server.");
        BackendSdk.IsOffline = true;
        SavedGame.Balance("resources.gold").Increment(7);
        // Attempts fail for 25 seconds and the server stays at 100. Once it can be reached, the 7
        // arrive without any further change.
        game.Test.Seconds(25);
        Assert.Equal(100, OnServer);
        BackendSdk.IsOffline = false;
        game.Test.Seconds(11);
        Assert.Equal(107, OnServer);
        // The device falls to 77 without the server's knowing, against the 107 there. At the next
        // start with a connection neither side may silently win, so the player is asked and still
        // has his 77.
        BackendSdk.IsOffline = true;
        SavedGame.Balance("resources.gold").Increment(-30);
        Restart(isOffline: true);
        Restart();
        Assert.Equal("ServerData", Assert.Single(pages).Split(' ')[0]);
        Assert.Equal(77, game.Gold);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(-30)]
    public void What_changed_just_before_the_end_is_on_the_server(double change)
    {
        Start();
        SavedGame.Balance("resources.gold").Increment(change);
        // Two seconds are too short for the usual sending, so it is the end of the game that has
        // to deliver the change.
        game.Test.Seconds(2);
        // Some things are paid only as the game goes to rest.
        Game.PauseChanged.Add(static isPaused => SavedGame.Balance("resources.gold").Increment(5));
        Restart();
        Assert.Empty(pages);
        // The 5 paid on going to rest are included: 135 and 75 on both sides. They have to be
        // added before the last sending, or the server would lack them and the next start might
        // ask.
        Assert.Equal((105 + change, 105 + change), (game.Gold, OnServer));
    }

    [Fact]
    public void A_kill_leaves_the_device_as_far_as_the_server()
    {
        Start();
        // Stops in the very frame in which the first sending arrives. A kill gives no chance to
        // save, so the device must have stored by then what it sent; otherwise the server would be
        // ahead of it.
        while (OnServer == 100)
        {
            SavedGame.Balance("resources.gold").Increment(1);
            game.Test.Frames(1);
        }
        game.Test.Restart(kill: true);
        Start();
        Assert.Empty(pages);
        Assert.Equal(OnServer, game.Gold);
    }

    [Fact]
    public void What_never_left_the_device_is_sent_at_the_next_start()
    {
        Start();
        BackendSdk.IsOffline = true;
        SavedGame.Balance("resources.gold").Increment(30);
        // The device is ahead of the server here, 130 to 100, so its progress is sent and not
        // lost.
        Restart();
        game.Test.Seconds(11);
        Assert.Equal((130, 130), (game.Gold, OnServer));
    }

    [Fact]
    public void The_game_does_not_end_before_the_server_has_what_it_was_sent()
    {
        using var cache = new TemporaryCache();
        // A hundred writes are begun right before the end. Restart may return only when each has
        // its file, or the count below falls short.
        for (var i = 0; i < 100; i++)
            new ServerFolder(Path.Combine(cache.Folder, $"{i}")).Write("phone", "{}");
        game.Test.Restart();
        Assert.Equal(100, Directory.GetFiles(cache.Folder, "phone.json", SearchOption.AllDirectories).Length);
    }

    [Fact]
    public void A_copy_that_makes_no_sense_changes_nothing()
    {
        Start();
        game.Test.Restart();
        // The copy is spoiled between the end and the next start, since an ending game would still
        // write its own over it.
        var account = ServerAccount.Read(server.All.First())!;
        account.Data["resources"] = "{broken";
        server.Write("Customphone", account.Write());
        game.Test.Expect("The server's copy of 'resources' makes no sense");
        // ProjectName.None has no comparer registered here. The unreadable copy is reported,
        // brings no question, and gives way to the device's at the next sending.
        Start(change: api => api.Game = ProjectName.None);
        Assert.Empty(pages);
        SavedGame.Balance("resources.gold").Increment(7);
        game.Test.Seconds(11);
        Assert.Equal(107, OnServer);
    }

    [Fact]
    public void Purchases_are_sent_at_once_and_everything_when_the_game_rests()
    {
        Start();
        SavedGame.Balance("resources.gold").Increment(7);
        // Sends the purchases at once but not the gold, which is still 100 a second later. Going
        // to rest then sends everything.
        game.Profile.Purchases.Items[0].Send();
        game.Test.Seconds(1);
        Assert.Equal(100, OnServer);
        game.Test.Pause(true);
        game.Test.Pause(false);
        game.Test.Seconds(1);
        Assert.Equal(107, OnServer);
    }

    [Theory]
    [InlineData(123456.7, 123400)]
    [InlineData(0.5, 0.5)]
    [InlineData(0, 0)]
    [InlineData(-7, 0)]
    [InlineData(1.5e300, 1.5e300)]
    public void Scores_of_any_size_come_back_from_the_leaderboard(double score, double read)
    {
        Start();
        ReferenceType.Strings.GetData<DataString>("strings.login")!.Set("<b>Ann</b>");
        // A score is accepted two minutes after the start and not before.
        game.Test.Seconds(120);
        backend.SendScoreToTop("tops.gold", score, splitByPow: true);
        game.Test.Seconds(1);
        var top = ReferenceType.Tops.GetData<DataTop>("tops.gold")!;
        // A split score keeps its leading digits: 123456.7 comes back as 123400, with 12.34
        // allowed either way. Negative scores come back as 0, and 1.5e300 keeps its size.
        Assert.Equal(read, top.Members.Me!.Score, read / 10_000);
        // Angle brackets are taken out of the name, so that it can't act as markup in the list.
        Assert.Equal("bAnn/b", top.Members.Me.Nick);
        // Place counts from 0, whereas RewardPlace counts from 1 and uses 0 for no reward.
        Assert.Equal(0, top.Place);
    }

    [Fact]
    public void Scores_come_one_at_a_time_and_from_players_with_a_name()
    {
        Start();
        game.Test.Seconds(120);
        // Without a name nothing is entered, and the attempt doesn't use up the two minutes, as
        // the 5 below is accepted right away.
        backend.SendScoreToTop("tops.wins", 5, splitByPow: false);
        game.Test.Seconds(1);
        Assert.Null(Top.Members.Me);
        ReferenceType.Strings.GetData<DataString>("strings.login")!.Set("Ann");
        backend.SendScoreToTop("tops.wins", 5, splitByPow: false);
        // The 6 comes at once and the 7 after 119 seconds, both within two minutes of the 5, so
        // the 5 stands.
        backend.SendScoreToTop("tops.wins", 6, splitByPow: false);
        game.Test.Seconds(119);
        backend.SendScoreToTop("tops.wins", 7, splitByPow: false);
        Restart();
        Assert.Equal(5, Top.Members.Me!.Score);
        Assert.Equal(0, Top.RewardPlace);

        // A week ends the round: the player is paid for first place, the new list is empty and the
        // time left is at most a week.
        game.Test.Skip(TimeSpan.FromDays(7));
        Restart();
        Assert.Equal(1, Top.RewardPlace);
        Assert.Empty(Top.Members.Items);
        Assert.InRange(Top.Left, 1, 7 * 24 * 3600);
    }

    [Fact]
    public void Whoever_is_second_by_a_few_digits_is_paid_for_the_second_place()
    {
        Start();
        ReferenceType.Strings.GetData<DataString>("strings.login")!.Set("Ann");
        game.Test.Seconds(120);
        backend.SendScoreToTop("tops.gold", 1.43e20, splitByPow: true);
        var rival = new ServerAccount { PlayerId = "rival" };
        // The rival gets the same power and twice the leading number, so he is ahead by the digits
        // alone. Comparing just the powers would make it a draw.
        foreach (var (name, value) in ServerAccount.Read(server.All.First())!.Statistics)
            rival.Statistics[name] = name.Contains("_number") ? 2 * value : value;
        server.Write("rival", rival.Write());
        game.Test.Skip(TimeSpan.FromDays(7));
        Restart();
        Assert.Equal(2, ReferenceType.Tops.GetData<DataTop>("tops.gold")!.RewardPlace);
    }

    [Theory]
    [InlineData(90)]
    [InlineData(-90)]
    public void A_clock_that_was_wrong_once_takes_no_score_and_lets_no_round_pay_twice(int weeks)
    {
        Start();
        ReferenceType.Strings.GetData<DataString>("strings.login")!.Set("Ann");
        Play();
        var score = Top.Score;
        // The clock jumps 90 weeks and the round played is paid. The 7 gold gained at the wrong
        // time must not show in the score once the clock is right again.
        Assert.Equal(1, RewardAfter(weeks));
        SavedGame.Balance("resources.gold").Increment(7);
        Assert.Equal(0, RewardAfter(-weeks));
        Assert.Equal((score, score), (Top.Score, Top.Members.Me!.Score));
        // This round was paid during the jump, so its regular end pays nothing.
        Assert.Equal(0, RewardAfter(1));
        // The rounds that a clock has run ahead of pay in their time.
        Play();
        Assert.Equal(1, RewardAfter(1));

        void Play()
        {
            game.Test.Seconds(120);
            SavedGame.Balance("resources.gold").Increment(5);
            Assert.True(backend.SendScoreToTop("tops.wins", Top.Score, splitByPow: false));
            game.Test.Seconds(1);
        }

        long RewardAfter(int weeks)
        {
            // Clearing and storing the place first makes sure that the value returned was paid by
            // this restart. Negative weeks turn the clock back.
            Top.RewardPlace = 0;
            Top.Send();
            game.Test.Skip(TimeSpan.FromDays(7 * weeks));
            Restart();
            return Top.RewardPlace;
        }
    }

    [Fact]
    public void Each_leaderboard_counts_its_own_rounds()
    {
        Start(change: CountDays);
        ReferenceType.Strings.GetData<DataString>("strings.login")!.Set("Ann");
        for (var day = 1; day <= 7; day++)
        {
            game.Test.Seconds(120);
            // The whole week's score lies in one round, and each day's in its own.
            if (day == 1)
                Assert.True(backend.SendScoreToTop("tops.gold", 7, splitByPow: true));
            // A new score each day falls into a round of its own, so each restart pays once and
            // adds one paid round. The weekly board pays once, after the seventh day.
            Assert.True(backend.SendScoreToTop("tops.wins", day, splitByPow: false));
            game.Test.Skip(TimeSpan.FromDays(1));
            Restart(change: CountDays);
            Assert.Equal((1, day), (Top.RewardPlace, Top.PaidRounds.Count));
            Assert.Empty(Top.Members.Items);
            Top.RewardPlace = 0;
        }
        var week = ReferenceType.Tops.GetData<DataTop>("tops.gold")!;
        Assert.Equal((1, 1), (week.RewardPlace, week.PaidRounds.Count));

        // The rounds are set on BackendSdk and not on the API that is passed in. Each restart
        // repeats it so that "tops.wins" keeps changing daily.
        static void CountDays(BackendAPI server) => BackendSdk.Rounds = new() { Daily = { "tops.wins" } };
    }

    [Fact]
    public void A_reward_that_was_not_taken_yet_is_not_lost_to_that_of_the_next_round()
    {
        Start();
        ReferenceType.Strings.GetData<DataString>("strings.login")!.Set("Ann");
        for (var round = 0; round < 2; round++)
        {
            game.Test.Seconds(120);
            Assert.True(backend.SendScoreToTop("tops.wins", 5, splitByPow: false));
            game.Test.Skip(TimeSpan.FromDays(7));
            Restart();
        }
        // Place 1 is worth 5 gems. The first round's reward is still waiting when the second
        // comes, so it is paid out directly, and RewardPlace holds the second.
        Assert.Equal((1, 5), (Top.RewardPlace, SavedGame.Balance("resources.gems").Value));
    }

    [Fact]
    public void Among_others_the_player_rises_by_his_score()
    {
        Start(change: JoinOthers);
        game.Test.Skip(TimeSpan.FromDays(5));
        Restart(change: JoinOthers);
        // The list shows ten members, the player among them, but places count everybody: behind 30
        // rivals he is at 30, counted from 0.
        Assert.Equal((10, 0), (Top.Members.Items.Count, Top.Members.Me!.Score));
        var last = Top.Place;
        Assert.Equal(30, last);
        ReferenceType.Strings.GetData<DataString>("strings.login")!.Set("Ann");
        game.Test.Seconds(120);
        Assert.True(backend.SendScoreToTop("tops.wins", 20, splitByPow: false));
        game.Test.Seconds(1);
        Assert.Equal(20, Top.Members.Me!.Score);
        // A score of 20 against rivals whose bests go up to 50 lifts him by at least five places
        // but not to the top.
        Assert.InRange(Top.Place, 1, last - 5);

        static void JoinOthers(BackendAPI server)
        {
            BackendSdk.Crowd = new ServerCrowd
            {
                Names = [.. Enumerable.Range(1, 30).Select(number => $"Rival {number}")],
                Bests = { ["tops.wins"] = 50 },
            };
            // The list is asked for again right after a score is sent, so the new place is known
            // without a restart.
            server.RequestLeaderBoardsAfterSend = true;
        }
    }

    /// <summary>
    /// Looked up at each use, so that after a restart it gives the new game's record and not the
    /// old one's.
    /// </summary>
    static DataTop Top => ReferenceType.Tops.GetData<DataTop>("tops.wins")!;
}
