using System.Numerics;

namespace Fairground.World;

// The marks that it leaves on the road.
public sealed partial class VehicleRovanta
{
    const float MarkPause = 1, MarkLife = 5;

    readonly List<SceneObject> marks = [];
    double lastSkidmarksTime = double.NegativeInfinity;

    /// <summary>Leaves a mark on the road, at most one in a second.</summary>
    public void DrawSkidmarks()
    {
        // Small vehicles have wheels for show only.
        var isRolling = wheelsForward.Length > 0 ? HasWheelOnGround : onGround;
        if (skidmarks is null || !isRolling || Time.Now - lastSkidmarksTime < MarkPause)
            return;
        Run(Skid(skidmarks));
        if (speed.Percent > 0.5f)
            SoundContainer?.Play("brake");
        lastSkidmarksTime = Time.Now;
    }

    // It grows below the car, and then stays where it is.
    IEnumerator<Wait> Skid(SceneObject template)
    {
        var mark = template.Copy();
        mark.SetParent(template.Parent, keepWorldPlace: false);
        mark.Put(Vector3.Zero).Active = true;
        marks.RemoveAll(static old => old.IsDestroyed);
        marks.Add(mark);
        yield return Wait.Seconds(SkidmarksTime);
        if (!mark.IsAlive())
            yield break;
        mark.SetParent(null);
        mark.Destroy(MarkLife);
    }

    void ClearSkidmarks()
    {
        foreach (var mark in marks)
            mark.Alive()?.Destroy();
        marks.Clear();
    }
}
