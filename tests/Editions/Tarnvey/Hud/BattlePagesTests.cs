/*
 * Brings up the pages of a battle out of a real local match. Open logs in, puts a weapon on the
 * stack, enters the battle and lets Play wait for the phase a state needs. Fight then produces
 * walking and two kills, and Show adds the rest. Curtain and Result come from the phase alone and
 * have no branch in Show.
 */
namespace Fairground.Tarnvey.Tests;

/// <summary>All that a player sees during a match.</summary>
public sealed class BattlePagesTests
{
    public static TheoryData<string> States =>
        ["Curtain", "Street", "Glass", "Dead", "View", "Table", "Weapons", "Result", "Pause", "Rules"];

    [Theory, MemberData(nameof(States))]
    public void Everything_over_the_town_fits_into_every_window(string state) =>
        PageWalk.Check($"Tarnvey {state}", game => Open(game, state));

    /// <summary>
    /// Seat 0 is the player, 1 and 2 are his friends, 3 to 5 his enemies.
    /// </summary>
    static IReadOnlyList<LocalSync> Seats => StaticType.Connector.Instance<LocalConnector>()!.Seats;

    static void Open(TestGame game, string state)
    {
        game.Play(new Tarnvey());
        game.Seconds(1);
        if (state == "Rules")
        {
            StaticType.UI.Reaction(Message.RequestPage, Page.GameRules);
            return;
        }
        // Login and weapon are set before ToBattle, so the match begins with them.
        CommonRecords.Login.Data!.Set("Annabelle");
        StaticType.StackController.Instance<StackController>()!.AddToStack(Wares.Arms[3].Id, 0);
        Tell(Message.ToBattle, GameMode.Squad, true);
        Play(game, state == "Curtain" ? GamePhase.WaitingForStart : state == "Result" ? GamePhase.Result : GamePhase.Game);
        // Fight is left out here, as its four seconds or so would run on past the state to be
        // shown.
        if (state == "Curtain")
            game.Seconds(6.2);
        else
            Fight(game);
        Show(state);
        game.Seconds(0.5);
    }

    /// <summary>
    /// Steps one frame at a time so as not to overrun the phase. It has no limit of its own, so the
    /// phase must still lie ahead.
    /// </summary>
    static void Play(TestGame game, GamePhase phase)
    {
        while (StaticType.Master.Instance<LocalMaster>()!.Phase != phase)
            game.Frames(1);
    }

    static void Fight(TestGame game)
    {
        // Nobody disturbs him: what he sees alive is to be seen.
        foreach (var brain in Scenes.All<AIMarksman>())
            brain.Enabled = false;
        // Who has walked knows how.
        game.Hold(Key.W);
        game.Seconds(3.5);
        game.Release(Key.W);
        // One victim on either side, the second felled by the player, so both kinds of news are on
        // the page.
        Down(Seats[1], Seats[4]);
        Down(Seats[5], Seats[0]);
    }

    /// <summary>
    /// Nine units ahead and turned the same way, so the player sees his back.
    /// </summary>
    static void LookAt(LocalSync other)
    {
        var (me, front) = (Seats[0].Transform, Seats[0].Transform.Position + 9 * Seats[0].Transform.Forward);
        other.Transform.Position = front;
        other.Transform.Rotation = me.Rotation;
    }

    /// <summary>
    /// 560 is far above the 100 points of a full life, so one call always suffices for a living
    /// target.
    /// </summary>
    static void Down(LocalSync target, LocalSync performer) =>
        target.Get<HitPointsSystem>()!.Damage(performer.ViewID, ColliderType.Head, 560);

    static void Show(string state)
    {
        switch (state)
        {
            case "Street":
                // 65 of 100 points hurts him badly but leaves him alive, which the street view
                // needs.
                Seats[0].Get<HitPointsSystem>()!.Damage(5, ColliderType.Body, 65);
                var place = Seats[0].Transform;
                Scenes.Main.Add(
                    new SceneObject("thing", place.Position + 3 * place.Forward + 0.2f * place.Right) { new InteractiveBehavior() });
                // Built before the message below, which hands over its transform.
                var turret = new SceneObject("turret", place.Position + 9 * place.Forward - 1.6f * place.Right);
                Scenes.Main.Add(turret);
                Tell(Message.GrenadesUse, 4);
                Tell(Message.TurretUse, 1, 30, "Textures/ShopItems/Scarecrow", turret.Transform);
                break;
            case "Glass":
                LookAt(Seats[2]);
                Tell(Message.Zoom, true);
                break;
            case "Dead": Down(Seats[0], Seats[4]); break;
            case "View":
                // He must be down first: DeathView is looked up among active objects only.
                Down(Seats[0], Seats[4]);
                Scenes.First<DeathView>()!.Look();
                break;
            case "Table": Tell(Message.Result, true, ResultContext.TabPressed); break;
            case "Weapons": Tell(Message.RequestPage, Page.Inventory); break;
            case "Pause": Tell(Message.RequestPage, Page.ExitMenu); break;
        }
    }

    static void Tell(Message message, params object?[] parameters) => StaticType.UI.Reaction(message, parameters);
}
