namespace Fairground.Runtime;

// Each time a set is played its tweens are made anew, for values, targets and the view's index may have changed.
public sealed partial class QeltAnimation
{
    readonly List<Track> tracks = [];
    QeltView? view;
    int tracksLeft;

    public bool IsPlaying => tracksLeft > 0;

    /// <summary>It is to begin again when it ends.</summary>
    internal bool IsRepeating { get; set; }

    /// <summary>One time through. The view hears when the last tween has ended, or at once if there is nothing to do.</summary>
    internal void Play(QeltView player)
    {
        ClearSequences();
        view = player;
        if (!Enabled)
            QeltDebug.Warning(DebugType.Animation, player, "{0} set is disabled", Event);
        else if (BehaviourBase.TweenEngine is { } engine)
            Begin(engine);
        if (!IsPlaying)
            player.AnimationCallBack(Event, empty: true);
    }

    /// <summary>Stops it where it is, without a word.</summary>
    public void ClearSequences()
    {
        foreach (var track in tracks)
            track.Kill();
        tracks.Clear();
        tracksLeft = 0;
    }

    /// <summary>Goes to its end at once. The view hears of it as usual, and may play it again in that moment.</summary>
    internal void Complete()
    {
        foreach (var track in tracks.ToArray())
            track.Complete();
    }

    void Begin(ITweenAnimation engine)
    {
        for (var i = 0; i < Items.Count; i++)
        {
            if (view!.TargetOf(Items[i]) is { } target)
                TrackOf(target, Items[i].Type, engine).Append(Items[i], view.Index);
            else
                QeltDebug.Error(DebugType.Animation, view, "Animation item error at {0}; {1}; Line №{2}", view.FullName, Event, i);
        }
        tracksLeft = tracks.Count;
    }

    Track TrackOf(QeltTweenable target, Type type, ITweenAnimation engine)
    {
        foreach (var track in tracks)
        {
            if (track.Type == type && track.Target.Rect == target.Rect)
                return track;
        }
        var added = new Track(target, type, engine, engine.CreateSequence($"{view!.ID}_{type}_", true), Delay);
        engine.OnComplete(added.Sequence, OnTrackComplete);
        tracks.Add(added);
        return added;
    }

    void OnTrackComplete()
    {
        if (--tracksLeft == 0)
            CallBack();
    }

    /// <summary>Counts as ended, and the view hears of it.</summary>
    public void CallBack()
    {
        tracksLeft = 0;
        view?.AnimationCallBack(Event, empty: false);
    }
}
