/*
 * Runs battles as bare simulations, without a TestGame, to check that the stages can be won and
 * that deaths are fair. Wins lets a Bot play a stage, while Die taps blindly and keeps a copy of
 * the battle from before each step, so that Bot.HasWayOut can judge a moment shortly before the
 * death. Battles run in parallel, which is why results go through ConcurrentBag and Interlocked.
 */
using System.Collections.Concurrent;

namespace Fairground.Valdren.Tests;

/// <summary>All stages, played by somebody who looks ahead and by somebody who doesn't look at all.</summary>
public sealed class StagesTests
{
    /// <summary>
    /// Seconds of battle after which a run that still goes on is given up.
    /// </summary>
    const float Patience = 240;

    static readonly Arm axe = new(10, 0.24f, 1, 1, 0.42f);

    static readonly IReadOnlyList<ReferenceStageValdren> stages = StageTable.Table.Records;

    static Battle Begin(ReferenceStageValdren stage) =>
        new Battle(Pieces.Join(stage.Way, stage.Boss), bossHits: stage.BossHits) { Arm = axe }.Copy();

    [Fact]
    public void Each_stage_can_be_won_within_five_attempts()
    {
        var lost = new ConcurrentBag<string>();
        Parallel.ForEach(stages, stage =>
        {
            // Any stops at the first seed that wins, so only a lost stage costs all five battles.
            if (!Enumerable.Range(0, 5).Any(seed => Wins(stage, seed)))
                lost.Add(stage.Id);
        });
        Assert.Empty(lost);
    }

    static bool Wins(ReferenceStageValdren stage, int seed)
    {
        var (battle, bot) = (Begin(stage), new Bot(seed));
        while (!battle.IsOver && battle.Time < Patience)
        {
            if (bot.Taps(battle))
                battle.Tap();
            battle.Advance();
        }
        return battle.IsWon;
    }

    /// <summary>The game may kill a careless finger, but never an innocent one.</summary>
    [Fact]
    public void Nearly_every_death_could_have_been_avoided()
    {
        var (deaths, unfair) = (0, new ConcurrentBag<string>());
        Parallel.ForEach(stages.SelectMany(_ => Enumerable.Range(0, 20), (stage, seed) => (stage, seed)), run =>
        {
            // Null, from a run that didn't end in death, doesn't match the pattern and is left
            // out.
            if (Die(Begin(run.stage), new Random(run.seed)) is not var (dead, before))
                return;
            Interlocked.Increment(ref deaths);
            if (!Bot.HasWayOut(before, NoticeOf(dead)))
                unfair.Add($"{run.stage.Id}: {dead.Hero.Death} at place {Course.PlaceAt(dead.Hero.X)}");
        });
        // The share below means little without enough deaths: of 200, six may be unfair.
        Assert.InRange(deaths, 200, 360);
        Assert.True(unfair.Count <= deaths * 0.03f, $"{unfair.Count} of {deaths}:\n{string.Join('\n', unfair.Order())}");
    }

    static float NoticeOf(Battle dead) => dead.Hero.Death == DeathType.Splash ? 1.15f : 0.6f;

    // Taps at random. Answers the end, and what was there one notice before it.
    static (Battle Dead, Battle Before)? Die(Battle battle, Random random)
    {
        var past = new List<Battle>();
        var tapAt = 0f;
        while (!battle.IsOver && battle.Time < 90)
        {
            // Copied before the tap and the step, so the entry n places from the end shows the
            // battle n steps before its end.
            past.Add(battle.Copy());
            if (battle.Time >= tapAt)
            {
                battle.Tap();
                tapAt = battle.Time + 0.15f + 0.9f * random.NextSingle();
            }
            battle.Advance();
        }
        // A death sooner than its notice is judged from the very first copy.
        return battle.Hero.State == HeroState.Dead
            ? (battle, past[Math.Max(0, past.Count - (int)(NoticeOf(battle) / Battle.Step))])
            : null;
    }
}
