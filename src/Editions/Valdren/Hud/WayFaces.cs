namespace Fairground.Valdren;

/// <summary>Who is on his way in this stage, and to whom.</summary>
public sealed class WayFaces : BehaviourBase
{
    public Image? Hero { get; set; }

    public Image? Boss { get; set; }

    protected override bool NeedsRect => true;

    protected override void OnEnable()
    {
        Hero.Show(Records.Heroes.Data?.Current?.Reference?.GetSprite(""));
        if (Records.Stages.Data?.Current?.Reference is { Boss: var boss })
            Boss.Show(EnemyPictures.Of(EnemyTypeValdren.Boss1 + boss - 1));
    }
}
