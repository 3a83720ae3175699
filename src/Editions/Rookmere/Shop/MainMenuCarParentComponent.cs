namespace Fairground.Rookmere;

/// <summary>The player's car stands on it in the menu.</summary>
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
