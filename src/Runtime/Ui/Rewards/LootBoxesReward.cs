namespace Fairground.Runtime;

/// <summary>Shows what was in a box, one prize after the other. No game uses it yet.</summary>
public sealed class LootBoxesReward : Component
{
    public SceneObject[] Rewards { get; set; } = [];

    /// <summary>Reveals that many prizes, but never the last one. -1 hides all of them.</summary>
    public void SetReward(int index)
    {
        if (index != -1)
        {
            Run(Reveal(Math.Clamp(index, 0, Math.Max(0, Rewards.Length - 1))));
            return;
        }
        foreach (var prize in Rewards)
            prize.Active = false;
    }

    IEnumerator<Wait> Reveal(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Rewards[i].Active = true;
            yield return Wait.Seconds(Chance.Range(0.1f, 0.24f));
        }
    }
}
