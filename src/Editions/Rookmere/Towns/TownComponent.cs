namespace Fairground.Rookmere;

/// <summary>A town on the table of the menu, to be chosen by a tap.</summary>
public sealed class TownComponent : MultipleComponentBase<TownComponent>, IClick
{
    public static readonly Signal<int> OnChoseTown = new();

    public GameConfig? GameConfig { get; set; }

    public int Number { get; set; }

    void IClick.OnClick(PointerEvent pointer)
    {
        if (GameConfig?.TownAt(Number) is { IsOpen: true })
            OnChoseTown.Raise(Number);
    }
}
