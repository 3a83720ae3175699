using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>A town on the table of the menu, to be chosen by a tap.</summary>
public sealed class TownComponent : MultipleComponentBase<TownComponent>, IClick
{
    /// <summary>Of its object; what hangs below makes up for that.</summary>
    public const float Size = 0.1f;

    const float Swollen = 0.105f, Seconds = 0.5f;

    public static readonly Signal<int> OnChoseTown = new();

    string? throbbing;

    public GameConfig? GameConfig { get; set; }

    public int Number { get; set; }

    /// <summary>Tells the chosen one from the others.</summary>
    public SceneObject? Frame { get; set; }

    /// <summary>Swells and shrinks without end: it is the chosen one.</summary>
    public void Throb()
    {
        Frame?.Active = true;
        if (BehaviourBase.TweenEngine is not { } tweens)
            return;
        throbbing = tweens.Scale(Transform, new Vector3(Swollen), Seconds);
        tweens.SetLoops(throbbing, -1, LoopType.Yoyo);
    }

    // With each new size it takes another place among all that one can run into: it rests while nobody sees the table.
    protected override void OnUpdate()
    {
        if (throbbing is not null)
            BehaviourBase.TweenEngine?.SetTimeScale(throbbing, Frame?.GetBelow<MeshDrawer>() is { WasSeen: true } ? 1 : 0);
    }

    public void Rest()
    {
        if (throbbing is not null)
            BehaviourBase.TweenEngine?.Kill(throbbing);
        throbbing = null;
        Frame?.Active = false;
        Transform.LocalScale = new Vector3(Size);
    }

    public void Shade(Color color)
    {
        foreach (var drawer in Object.GetAllBelow<MeshDrawer>())
            drawer.Tint = color;
    }

    void IClick.OnClick(PointerEvent pointer)
    {
        if (GameConfig?.TownAt(Number) is { IsOpen: true })
            OnChoseTown.Raise(Number);
    }
}
