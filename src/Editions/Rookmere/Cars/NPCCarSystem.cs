namespace Fairground.Rookmere;

/// <summary>A car of the road belongs to the road no more once somebody has taken or wrecked it.</summary>
public sealed class NPCCarSystem : SceneSystem
{
    protected override void Join()
    {
        Hear(CarComponent.OnDestroyed, static (car, _) => car.NpcWay = null);
        Hear(CarComponent.OnEnter, static (car, _) => car.NpcWay = null);
    }
}
