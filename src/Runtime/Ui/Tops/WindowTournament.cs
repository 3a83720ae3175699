using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The leaderboards of a tournament, what there is to win, and how long it still goes on.</summary>
public sealed class WindowTournament : Window
{
    readonly Rows<ItemRewardPlace> items = new();
    Routine? counting;

    public List<TransformMapper> Placers { get; } = [];

    /// <summary>Lists the rewards that have an order.</summary>
    public SceneObject? RootRewards { get; set; }

    /// <summary>Whose rewards those are; empty for none.</summary>
    public string DataRewardsId { get; set; } = "rewards.place.tournament";

    public Label? Timer { get; set; }

    /// <summary>A number of the sound library; -1 for none.</summary>
    public int SoundOnClick { get; set; } = -1;

    public void OnClickSound()
    {
        if (SoundOnClick >= 0)
            Sounds?.Play(SoundOnClick, Vector3.Zero);
    }

    public void UpdateInfo()
    {
        Placers.ForEach(static placer => placer.Init());
        if (RootRewards is not null)
            ItemRewardPlace.Fill(items, RootRewards, DataRewardsId);
        counting?.Stop();
        if (Timer is not null && Placers is [var first, ..])
            counting = Run(Count(Timer, first));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        UpdateInfo();
    }

    static IEnumerator<Wait> Count(Label timer, TransformMapper first)
    {
        while (true)
        {
            timer.Text = Math.Max(0, first.DataTop?.Left ?? 0).ToTimeFull();
            yield return Wait.Seconds(1);
        }
    }
}
