namespace Fairground.Rookmere;

public sealed class MotobikeSystem : SceneSystem
{
    protected override void Join() { }
}
