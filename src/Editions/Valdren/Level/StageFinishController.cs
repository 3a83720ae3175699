namespace Fairground.Valdren;

/// <summary>Wakes the boss of a stage when the player comes to its end.</summary>
public sealed class StageFinishController : Component, ITriggerEnter
{
    /// <summary>Nobody hops over it.</summary>
    const float Height = 12;

    /// <summary>Sleeps until then.</summary>
    public SceneObject? Boss { get; set; }

    internal static SceneObject Make(Course course, SceneObject boss)
    {
        var place = course.BossAt - Battle.BossReach;
        boss.Active = false;
        return new("Finish", new(place * Course.Place, course.TopNear(place) + Height / 2, 0))
        {
            new StageFinishController { Boss = boss },
            new BoxCollider { IsTrigger = true, Size = new(Course.Place, Height, 2) },
        };
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == Tags.PLAYER_TAG)
            ActivateBoos();
    }

    /// <summary>Everybody looks at him for a moment.</summary>
    public void ActivateBoos()
    {
        if (Boss is not { Active: false })
            return;
        Boss.Active = true;
        GetAbove<LevelValdren>()?.Present(Boss);
    }
}
