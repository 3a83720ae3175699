namespace Fairground.Rookmere;

/// <summary>Keeps the player in one part of the lesson until he has learned what there is to learn.</summary>
public sealed class TutorialDoorComponent : MultipleComponentBase<TutorialDoorComponent>
{
    const float Depth = 10, Seconds = 1;

    public int Number { get; set; }

    public static TutorialDoorComponent? GetByNumber(int number)
    {
        foreach (var door in Items)
        {
            if (door.Number == number)
                return door;
        }
        return null;
    }

    /// <summary>It sinks into the ground.</summary>
    public void Open()
    {
        BehaviourBase.TweenEngine?.LocalMoveY(Transform, Transform.LocalPosition.Y - Depth, Seconds);
        BehaviourBase.Sounds?.Play(Tones.Door, GameComponent.MyPosition);
    }
}
