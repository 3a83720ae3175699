using System.Numerics;

namespace Fairground.Fusemark;

// Two ships become one: they swing apart, come back with a bang, and out of the flash comes the next one.
public partial class ItemUnitFusemark
{
    /// <summary>Ships that merge swing apart, and as long back again.</summary>
    const float MergeSeconds = 0.15f;

    /// <summary>How far, in widths of their picture.</summary>
    const float MergeReach = 0.75f;

    /// <summary>How much they lean outwards, in degrees.</summary>
    const float MergeLean = 16;

    ReferenceUnit? merging;

    /// <summary>Two ships are on their way to become one.</summary>
    public bool IsMerging => merging is not null;

    /// <summary>It has just come out of a merge.</summary>
    public void ShowOff()
    {
        Sheet?.Order = FieldOrder.Merging;
        Get<Animator>()?.Play("Merged");
        Get<Animator>()?.Play("Numbered");
    }

    void BeginMerge(ReferenceUnit next, DataSlot other)
    {
        merging = next;
        other.SetUnit("", UnitAction.Removed);
        if (Icon0 is null || Icon1 is null)
        {
            OnMerge();
            return;
        }
        // They fly over their neighbours, which can be touched all the same.
        Sheet?.Order = FieldOrder.Merging;
        Icon0.IsSolid = Icon1.IsSolid = false;
        LevelHolder?.Active = false;
        Icon1.Object.Active = true;
        SwingApart(Icon1, 1);
        TweenEngine!.OnComplete(SwingApart(Icon0, -1), OnMerge);
    }

    /// <summary>Slower and slower, and back with a bang.</summary>
    static string SwingApart(Image icon, int side)
    {
        var (engine, ship) = (TweenEngine!, icon.Transform);
        var apart = ship.LocalPosition + new Vector3(side * MergeReach * icon.Rect.Width, 0, 0);
        var swing = engine.LocalMove(ship, apart, MergeSeconds);
        foreach (var tween in (string[])[swing, engine.LocalRotate(ship, new(0, 0, -side * MergeLean), MergeSeconds)])
        {
            engine.SetEase(tween, Ease.OutCubic);
            engine.SetLoops(tween, 2, LoopType.Yoyo);
        }
        return swing;
    }

    void OnMerge()
    {
        if (merging is not { } next)
            return;
        EndMerge();
        Object.GetAbove<PanelSlots>()?.Celebrate(DataSlot);
        Effects?.Play(FieldEffects.Merge, Transform, false);
        Sounds?.Play(SoundId.Merge);
        StaticType.UI.Reaction(Message.MergeUnit, Rect, next.Level);
    }

    // The game may be closing: later nobody is left to keep the new ship.
    void OnPause(bool isPaused)
    {
        if (isPaused)
            CutMergeShort();
    }

    // Half of what the player had for the new ship is gone already.
    void CutMergeShort()
    {
        if (merging is not null)
            EndMerge();
    }

    void EndMerge()
    {
        // Its slot gets another item for the new ship, and this one ends.
        var next = merging!;
        merging = null;
        DataSlot.Merge(next, Payer!);
    }
}
