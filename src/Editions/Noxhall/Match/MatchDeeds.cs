/*
 * Follows one match through events and turns it into statistics, task progress and pay. Begin
 * clears the statistics and subscribes to players, generators and cages; OnUpdate adds the
 * sprinted distance; Pay closes the account. GameManagerNoxhall calls Begin once everybody is
 * spawned, and Pay when the match has ended.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Counts what the player does in a match, for his pay and for the tasks of the day.</summary>
public sealed class MatchDeeds : BehaviourBase
{
    const float ThreeMinutes = 180;

    readonly List<(string Deed, double Count, float Coins)> done = [];
    UnitAnimatorController? me;
    Vector3 lastPlace;
    /// <summary>
    /// Session time at which the first survivor was caged; infinity until then, so that the first
    /// Min takes whatever time comes.
    /// </summary>
    float firstCage;
    int deaths;

    /// <summary>A match begins with these people.</summary>
    public void Begin(IReadOnlyList<UnitAnimatorController> people)
    {
        Statistics?.ClearStats();
        (firstCage, deaths) = (float.PositiveInfinity, 0);
        me = people.FirstOrDefault(unit => unit.IsMine);
        foreach (var unit in people)
            unit.Player!.OnUpdateState += state => Count(unit, state);
        foreach (var part in Scenes.All<QuestObject>())
        {
            // Only generators that belong to the FixMain quest count, and only when the player
            // himself completes them.
            if (part.QuestID == QuestTable.FixMain)
                part.Get<InteractiveSimpleProcessor>()?.OnComplete += actor => Count(actor, TaskTable.Generators);
        }
        foreach (var cage in Scenes.All<Cage>())
            cage.InteractiveProcessor?.OnComplete += CountFreed;
    }

    /// <summary>What the player did in the night that was paid last, and what each of it brought.</summary>
    public IReadOnlyList<(string Deed, double Count, float Coins)> Done => done;

    /// <summary>Pays for it all, and answers how many coins that were.</summary>
    public int Pay()
    {
        // Without a player of his own in the match, or nowhere to pay to, nothing is counted and
        // Done keeps its earlier content.
        if (Payer is not { } payer || Statistics is not { } statistics || me is null)
            return 0;
        Count(me.Data?.ReferenceId == Roster.Wren ? TaskTable.AsWren : me.Data?.ReferenceId == Roster.Finch ? TaskTable.AsFinch : "");
        // Has to come before the lines below, for both the list of deeds and the rewards are read
        // from the statistics.
        statistics.IncrementStat(PayTable.Match, 1);
        // Done hands out this very list, so whoever reads it must do so after Pay, and a later Pay
        // changes it under him.
        done.Clear();
        done.AddRange(PayTable.Deeds.Select(deed => (deed.Deed, statistics.GetStat(deed.Deed), deed.Coins))
            .Where(static deed => deed.Item2 > 0));
        var coins = 0.0;
        foreach (var reward in statistics.GetRewards(PayTable.Rewards))
        {
            // Whatever isn't soft currency goes towards the experience task as well.
            var amount = reward.GetAmount(payer);
            if (reward.ResourceId == CommonRecords.SoftCurrency.Id)
                coins = amount;
            else
                Count(TaskTable.Experience, amount);
            reward.Do(payer);
        }
        return (int)coins;
    }

    protected override void OnUpdate()
    {
        if (!me.IsAlive())
            return;
        var place = me.Transform.Position;
        if (me.IsSprinting)
            Count(TaskTable.Sprint, Vector3.Distance(place, lastPlace));
        // Kept while he walks, too, so that a sprint is measured from where it begins and not from
        // where the last one ended.
        lastPlace = place;
    }

    /// <summary>
    /// Hears the state changes of everybody. The first part heeds only the player's own escape, the
    /// rest only matters when he is the hunter.
    /// </summary>
    void Count(UnitAnimatorController unit, PlayerState state)
    {
        var time = GameManager?.SessionLength ?? 0;
        if (unit == me && state == PlayerState.Escaped)
        {
            Statistics?.IncrementStat(PayTable.Escape, 1);
            if (time <= ThreeMinutes)
                Count(TaskTable.Escape);
        }
        if (me is not { Team: 1 })
            return;
        if (state == PlayerState.Imprisoned)
            firstCage = MathF.Min(firstCage, time);
        if (state != PlayerState.Dead)
            return;
        Count(TaskTable.Kills);
        // The window runs from the first cage to the third death: caged at 100 and done at 270
        // makes 170 seconds and counts, done at 290 doesn't.
        if (++deaths == GameManagerNoxhall.Survivors && time - firstCage <= ThreeMinutes)
            Count(TaskTable.KillAll);
    }

    /// <summary>
    /// The actor is whoever completed the cage's interaction, so rescues by others bring the player
    /// nothing.
    /// </summary>
    static void CountFreed(IActor? actor)
    {
        if (actor is { IsMine: true })
            Statistics?.IncrementStat(PayTable.Freed, 1);
    }

    static void Count(IActor? actor, string task)
    {
        if (actor is { IsMine: true })
            Count(task);
    }

    static void Count(string task, double amount = 1) => TaskDispatcher?.Increment(task, amount);
}
