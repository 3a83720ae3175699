namespace Fairground.Rookmere;

/// <summary>Where the player's car stands in the menu. Its map comes and goes.</summary>
public sealed class MainMenuCarParentComponent : Component
{
    static readonly PerRun<Transform?> item = new(() => null);

    public static readonly Signal OnEn = new();

    public static Transform? Item => item.Value.Alive();

    protected override void OnEnable()
    {
        item.Value = Transform;
        OnEn.Raise();
    }
}
