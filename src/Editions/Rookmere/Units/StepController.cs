using System.Numerics;

namespace Fairground.Rookmere;

/// <summary>Lets a unit's footsteps be heard: whenever it has gone so far, or at each step that a clip tells.</summary>
public sealed class StepController : MultipleComponentBase<StepController>
{
    ISoundSettings? soundSettings;
    Vector3 lastPosition;

    /// <summary>By the way that it has gone, while it is in sight.</summary>
    public bool ByMovement { get; set; } = true;

    /// <summary>What is left until the next step.</summary>
    public Clamper StepDistance { get; set; } = new(0, 0.75f, 0.75f);

    /// <summary>Whether this one is in sight counts; without any, all steps are heard.</summary>
    public Drawer? Rend { get => field ?? Get<TopDownPController>()?.SeenPart; set; }

    public void Check()
    {
        if (!ByMovement || Rend is { WasSeen: false })
            return;
        var position = Transform.Position;
        StepDistance.Current -= Vector3.Distance(lastPosition, position);
        lastPosition = position;
        if (StepDistance.Current >= 0)
            return;
        Play();
        StepDistance.Refresh();
    }

    /// <summary>For the events of a clip.</summary>
    public void PlayFootStepAudio()
    {
        if (!ByMovement)
            Play();
    }

    void Play() => soundSettings?.Play(EffectTarget.Step, Transform.Position);

    protected override void OnStart()
    {
        soundSettings = Get<ISoundSettings>();
        lastPosition = Transform.Position;
    }
}
