/*
 * Draws the single rows that fill the windows of the small games: bolts, fuses, signs and drops.
 * The owner hands over loose parameters and Initialize picks them out by type, so a window must
 * pass the types that are read here. Rows that can be pressed share a base, which holds an index
 * and a callback and gives the callback up at the first press. The two plain rows at the end take
 * no presses.
 */
using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Something to press in a small game, once.</summary>
public abstract class ItemMiniGame : ItemNoxhall
{
    int index;
    Action<int>? callback;

    public Button Button { get; set; } = null!;

    public override void Initialize(params object?[] parameters) =>
        (index, callback) = (parameters.Get<int>(), parameters.Get<Action<int>>());

    public override void DestroySelf() => Object.Destroy();

    protected override void OnStart() => Button.Clicked.Add(OnClick);

    /// <summary>Too late.</summary>
    protected void Rest() => callback = null;

    void OnClick()
    {
        // Cleared before the call, because the call may lead to a new Initialize of this same row,
        // as when a round is rebuilt. Clearing it afterwards would wipe the new callback and leave
        // the row dead.
        var call = callback;
        callback = null;
        call?.Invoke(index);
    }
}

/// <summary>A bolt that is lit or not.</summary>
public sealed class ItemMiniGameCage : ItemMiniGame
{
    public Image Icon { get; set; } = null!;

    public override UIItemType ItemType => UIItemType.ItemMiniGameCage;

    public override void Initialize(params object?[] parameters)
    {
        base.Initialize(parameters);
        Icon.Object.Active = parameters.Get<bool>();
    }
}

/// <summary>A fuse with a number, which burns down.</summary>
public sealed class ItemMiniGameNumbers : ItemMiniGame
{
    public BarGauge Icon { get; set; } = null!;

    public Label Text { get; set; } = null!;

    public override UIItemType ItemType => UIItemType.ItemMiniGameNumbers;

    public override void Initialize(params object?[] parameters)
    {
        base.Initialize(parameters);
        Text.Text = $"{parameters.Get<int>(1)}";
        View?.PlayAnimation(UIAnimationEvent.Open);
        Run(Burn(parameters.Get<float>()));
    }

    IEnumerator<Wait> Burn(float time)
    {
        // With a time of 2 the gauge starts at 1, stands at 0.5 after one second, and the loop
        // ends once left is below 0. A press doesn't stop the burning.
        for (var left = time; left >= 0; left -= Time.Delta)
        {
            Icon.Value = left / time;
            yield return Wait.Frame;
        }
        // The row can still be seen while it closes, so its callback is dropped as well and a late
        // press does nothing.
        View?.PlayAnimation(UIAnimationEvent.Close);
        Rest();
    }
}

/// <summary>A sign that points somewhere.</summary>
public sealed class ItemMiniGameCageDamage : ItemMiniGame
{
    public RectTransform Arrow { get; set; } = null!;

    public override UIItemType ItemType => UIItemType.ItemMiniGameCageDamage;

    public override void Initialize(params object?[] parameters)
    {
        base.Initialize(parameters);
        Arrow.LocalEulerAngles = new Vector3(0, 0, parameters.Get<float>());
        View?.PlayAnimation(UIAnimationEvent.Open);
    }
}

/// <summary>A drop more or less in the boat.</summary>
public sealed class ItemMiniGameBoat : ItemNoxhall
{
    public override UIItemType ItemType => UIItemType.ItemMiniGameBoat;

    public override void DestroySelf() => Object.Destroy();
}

/// <summary>A bolt for one of two hands.</summary>
public sealed class ItemMiniGameCageUpgrade : ItemNoxhall
{
    public override UIItemType ItemType => UIItemType.ItemMiniGameCageUpgrade;

    public override void Initialize(params object?[] parameters)
    {
        if (!parameters.Get<bool>())
            View?.PlayAnimation(UIAnimationEvent.Custom1);
    }

    public override void DestroySelf() => Object.Destroy();
}
