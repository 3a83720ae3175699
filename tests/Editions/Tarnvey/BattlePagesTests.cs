/*
 * Brings up the pages of a battle without running a match, so their layout can be checked alone.
 * Open starts a fresh game, adds TwoSides as the game rules, requests the page and feeds the UI
 * invented scores, kills and times through Tell. Show then adds what is special to one state.
 * PageWalk.Check receives Open as a callback, so a state must be reachable from a new game. Rules
 * branches off before any battle news.
 */
using System.Numerics;

namespace Fairground.Tarnvey.Tests;

/// <summary>All that a player sees during a match, without the match.</summary>
public sealed class BattlePagesTests
{
    /// <summary>
    /// Null when STATES is unset, and then the full list runs. "Dead,Pause" gives two cases. Names
    /// are not trimmed and must match those in Show exactly.
    /// </summary>
    static string[]? Wanted => Environment.GetEnvironmentVariable("STATES")?.Split(',');

    public static TheoryData<string> States => [.. Wanted ?? ["Curtain", "Street", "Glass", "Dead", "Table", "Result", "Pause", "Rules"]];

    [Theory, MemberData(nameof(States))]
    public void Everything_over_the_town_fits_into_every_window(string state) => PageWalk.Check($"Tarnvey {state}", game => Open(game, state));

    static void Open(TestGame game, string state)
    {
        // Set before Play, so the game already starts in that language.
        if (Environment.GetEnvironmentVariable("SPEAKS") is { } language)
            Platform.Language = language;
        game.Play(new Tarnvey());
        game.Seconds(3);
        // Added before the page is requested, so the teams are there when it opens.
        game.Add(new SceneObject("sides") { new TwoSides() });
        StaticType.UI.Reaction(Message.RequestPage, state == "Rules" ? Page.GameRules : Page.Battle);
        game.Seconds(1);
        if (state == "Rules")
            return;
        Tell(Message.SetTeamScore, 0, 3);
        Tell(Message.SetTeamScore, 1, 2);
        // The number after the picture fits the first name's side in TwoSides: Juniper is in team
        // 0, Flint and Slate in team 1.
        Tell(Message.BattleMessageRequest, "Juniper", "Copper", "label_kill", "/Textures/BattleIcons/AssaultRifle01_Icon", 0, true);
        Tell(Message.BattleMessageRequest, "Flint", "Moss", "label_kill", "/Textures/BattleIcons/AssaultRifle01_Icon", 1);
        Tell(Message.BattleMessageRequest, "Slate", "", "label_connected", "", 1);
        Tell(Message.RankUp, 2, 3);
        Tell(Message.FragUp, 1);
        Tell(Message.Timer, 117, GamePhase.Game);
        // Who has walked knows how.
        if (state != "Curtain")
            StaticType.Input.Event(Message.Axis, Fairground.Runtime.Axis.Vertical, 1f);
        // News needs game time to appear: 3 + 1 + 1.2 + 0.5 = 5.7 seconds pass before the page is
        // judged.
        game.Seconds(1.2);
        Show(state);
        game.Seconds(0.5);
    }

    /// <summary>
    /// Has no default case: a name without a branch leaves the plain battle page.
    /// </summary>
    static void Show(string state)
    {
        switch (state)
        {
            case "Curtain":
                foreach (var card in Scenes.All<CurtainCard>())
                {
                    // The cards listen to network events, which nobody sends here, so they are
                    // told directly, the phase as its number.
                    card.Reaction(Message.NetMessageReceive, NetEvent.GamePhase, (int)GamePhase.WaitingForStart);
                    card.Reaction(Message.NetMessageReceive, NetEvent.Timer, 9);
                    card.Reaction(Message.NetMessageReceive, NetEvent.Timer, 4);
                }
                Tell(Message.Timer, 4, GamePhase.WaitingForStart);
                break;
            case "Street":
                Tell(Message.BattleAchieveRequest, "iHit", 44);
                Tell(Message.ParameterChanged, SettingName.HP, 35f, 100f);
                break;
            case "Glass":
                Tell(Message.Zoom, true);
                Tell(Message.AutoShotTimer, new Clamper(0, 0.4f, 1));
                break;
            case "Dead": Tell(Message.Result, true, ResultContext.PlayerDead); break;
            case "Table": Tell(Message.Result, true, ResultContext.TabPressed); break;
            case "Result":
                Tell(Message.Result, true, ResultContext.CalculatedResult);
                // Works only after the Result message, because First skips inactive objects and
                // would give null for a closed window.
                Scenes.First<WindowResult>()!.InitStats(BattleResult.Victory, [new(StatisticParameter.Frags, 4), new(StatisticParameter.Accuracy, 0.4567f), new(StatisticParameter.Credits, 24_350), new(StatisticParameter.Damage, 1820)]);
                break;
            case "Pause": Tell(Message.RequestPage, Page.ExitMenu); break;
        }
    }

    static void Tell(Message message, params object?[] parameters) => StaticType.UI.Reaction(message, parameters);

    internal sealed class TwoSides : StaticBehaviour, IGameRules
    {
        public override StaticType StaticType => StaticType.GameRules;

        public IReadOnlyDictionary<int, TeamNet> Teams { get; } = new Dictionary<int, TeamNet>
        {
            [0] = new() { Score = 3, Players = [new Somebody("Annabelle"), new Somebody("Juniper"), new Somebody("Moss")] },
            [1] = new() { Score = 2, Players = [new Somebody("Flint"), new Somebody("Copper"), new Somebody("Slate")] },
        };
    }

    sealed class Somebody(string name) : INetPlayer
    {
        /// <summary>
        /// Only Annabelle begins with A, so exactly one of the six is the player. The name must not
        /// be empty.
        /// </summary>
        public bool IsMine => name[0] == 'A';

        public bool IsLocal => true;

        /// <summary>
        /// The same for all six, so it cannot tell them apart.
        /// </summary>
        public int PlayerID => 1;

        public int TeamID { get; set; }

        public int WeaponId => 0;

        public string NickName => name;

        public Vector3 LookPoint => default;

        public Transform Transform => Scenes.First<Transform>()!;

        public ISync? Sync => null;

        public Subscribers Subscribers { get; } = new();

        /// <summary>
        /// Both interfaces ask for a Description, so each gets its own.
        /// </summary>
        string ISender.Description { get; set; } = "";

        string ISubscriber.Description { get; set; } = "";

        public void SetStats(StatisticParameter parameter, float delta) { }

        public void Reaction(Message message, params object?[] parameters) { }
    }
}
