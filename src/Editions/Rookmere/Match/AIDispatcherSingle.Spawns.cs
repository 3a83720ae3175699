/*
 * Builds the bodies that the dispatcher puts on the map and gives them their part in the match. A
 * spawn takes two steps: Make builds a unit and places it, then SetBot gives it a brain and enters
 * it in bots. Either may yield null, which the callers have to allow for. Townspeople in reserve
 * stop after the first step and lie inactive in pool until Populate wakes some of them. StartGame
 * calls Populate before it brings the rivals; police, gang members and guards come by message.
 */
using System.Numerics;

namespace Fairground.Rookmere;

// Who comes from where.
public sealed partial class AIDispatcherSingle
{
    /// <summary>Nobody begins this near to somebody like him.</summary>
    const float RoomOfRivals = 50, RoomOfTownspeople = 2;

    /// <summary>The table of outfits by number, whatever anybody asks for.</summary>
    static DataUnitPellix? SkinAt(int index) => Skins is { } skins && index >= 0 && index < skins.Items.Count ? skins.GetItem(index) : null;

    /// <summary>Some more townspeople, while there is a match.</summary>
    public override void SpawnBots(Vector3 position, int count)
    {
        if (!started || Skins?.Neutral is not { } neutral)
            return;
        // A count of -1 stands for KillBonus; 0 brings nobody.
        for (var i = 0; i < (count == -1 ? KillBonus : count); i++)
        {
            var aside = 2 * Chance.InsideCircle();
            // The circle's Y becomes Z, so newcomers scatter over the ground and not in height.
            if (Make(neutral, TeamColors.Nobody, position + new Vector3(aside.X, 0, aside.Y)) is { } walker)
                SetBot(walker, TeamColors.Nobody, neutral);
        }
    }

    void Populate(DataUnitPellix neutral)
    {
        // Whoever still waits in the pool counts, so it is only topped up. A null from Make ends
        // the loop, which could otherwise run forever.
        while (pool.Count < MaxNeutralsCount.Current && Make(neutral, TeamColors.Nobody, FreePlace(RoomOfTownspeople)) is { } walker)
        {
            SetWaiting(walker, true);
            pool.Add(walker);
        }
        // Backwards, so that a marker leaving the list when destroyed makes the loop skip none.
        for (var i = NPCSpawnComponent.Items.Count - 1; i >= 0; i--)
        {
            var marker = NPCSpawnComponent.Items[i];
            if (SkinAt(marker.Skin) is { } skin && Make(skin, TeamColors.Nobody, marker.Transform.Position) is { } resident)
                SetBot(resident, TeamColors.Nobody, neutral);
            // The marker goes even if its outfit number is unknown and nobody took its place.
            marker.Object.Destroy();
        }
        // A tenth, cut to a whole number: 240 gives 24, which a lesson lowers to
        // TownspeopleInLesson, 6 by default.
        var share = (int)(MaxNeutralsOnScene.Current * 0.1f);
        if (!TutorialSystem.IsComplete())
            share = Math.Min(share, TownspeopleInLesson);
        for (var i = 0; i < share && pool.Count > 0; i++)
        {
            var walker = pool[0];
            // From here SetBot's list holds the walker instead of the pool; DestroyBots goes
            // through both.
            pool.RemoveAt(0);
            SetWaiting(walker, false);
            // In the lesson one can begin only where its rivals do, and would catch what is meant for them.
            if (!TutorialSystem.IsComplete() && NavigationSystem.GetRunPoint(walker.Transform.Position) is { } aside)
                walker.Transform.Position = aside.Position;
            SetBot(walker, TeamColors.Nobody, neutral);
        }
    }

    // What one sees of a unit is no part of its object, and would stand in the street.
    static void SetWaiting(ColliderInfo walker, bool isWaiting)
    {
        walker.Object.Active = !isWaiting;
        walker.Model?.Active = !isWaiting;
    }

    void SpawnBot(DataUnitPellix skin, int team)
    {
        // With all nicks taken, the bot is called by its team number, such as 7.
        if (Make(skin, team, PlaceOfRival()) is { } bot)
            Introduce(SetBot(bot, team, skin), FreeNick() ?? $"{team}");
    }

    // No two of a match are called the same.
    string? FreeNick() => Nicks.Except(bots.Select(static bot => bot.Alive()?.Get<PlayerPellix>()?.Nick ?? "")).RandomElement();

    /// <summary>Whoever plays a part in a scripted scene does only what stands in it, and falls at the first hit.</summary>
    void SpawnActor(ActorComponent actor, int team)
    {
        if (SkinAt(actor.Skin) is not { } skin
            || Make(skin, team, actor.Transform.Position, $"Prefabs/Units/{actor.Model}") is not { } player)
            return;
        actor.Unit = SetBot(player, team, skin);
        player.Transform.Rotation = actor.Transform.Rotation;
        player.Get<TopDownPController>()?.IsActor = true;
        if (actor.Unit is { } unit)
            unit.Lives = unit.MaxLives = 1;
    }

    void SpawnCop(object?[] parameters)
    {
        var index = parameters.Get<int>();
        // 0 asks for the usual police outfit, so entry 0 of the table can't be had this way.
        if ((index == 0 ? Skins?.Cop : SkinAt(index)) is not { } skin
            || Make(skin, TeamColors.Police, parameters.Get<Vector3>()) is not { } cop)
            return;
        var unit = SetBot(cop, TeamColors.Police, skin);
        Introduce(unit, Nicknames.Cop);
        parameters.Get<CopSpawnScenarioItem>()?.CopUnit = unit;
    }

    void SpawnGangMember(int index, Vector3 position, GangComponent gang)
    {
        if (SkinAt(index) is not { } skin || Make(skin, TeamColors.Gang, position) is not { } member
            || SetBot(member, TeamColors.Gang, skin) is not { } unit)
            return;
        Introduce(unit, Nicknames.Gangster);
        // HasRival takes a living unit without Gang or CitWay for a rival unless it is police or
        // the player, so without this link the member would hold up the win.
        unit.Gang = gang;
        gang.Members.Add(unit);
    }

    void SpawnCITGuard(int index, Vector3 position, CITWayComponent way)
    {
        if (SkinAt(index) is not { } skin || Make(skin, TeamColors.Guard, position) is not { } guard
            || SetBot(guard, TeamColors.Guard, skin) is not { } unit)
            return;
        Introduce(unit, Nicknames.Guard);
        // Keeps the guard from counting as a rival, as Gang does for gang members.
        unit.CitWay = way;
        way.Guards.Add(unit);
    }

    static void Introduce(UnitComponent? unit, string name) => unit?.Get<PlayerPellix>()?.Nick = name;

    static Vector3 FreePlace(float room) => RespawnController?.GetPoint(TeamColors.Nobody, room)?.Position ?? Vector3.Zero;

    /// <summary>Far from all others who fight. Townspeople are everywhere.</summary>
    static Vector3 PlaceOfRival()
    {
        const int tries = 20;
        // Starting at -1 lets the first place win even with a room of 0. Rooms of 12, 30 and 55
        // end the search at the third; if none reaches 50, the roomiest of the 20 is taken.
        var (best, most) = (Vector3.Zero, -1f);
        for (var i = 0; i < tries && most < RoomOfRivals; i++)
        {
            var place = FreePlace(RoomOfTownspeople);
            // With no units about, the room stays infinite and the first place is taken at once.
            var room = float.PositiveInfinity;
            foreach (var unit in UnitComponent.Items)
                room = MathF.Min(room, Vector3.Distance(unit.Transform.Position, place));
            if (room > most)
                (best, most) = (place, room);
        }
        return best;
    }

    static ColliderInfo? Make(DataUnitPellix skin, int team, Vector3 place, string? looks = null)
    {
        if (GameManagerPellix.InstantiateUnit(skin, team) is not { } unit)
            return null;
        unit.ModelPath = looks ?? unit.ModelPath;
        unit.Transform.Position = place;
        // The model is no part of the object, so it has to be moved as well.
        unit.Model?.Transform.Position = place;
        return unit;
    }
}
