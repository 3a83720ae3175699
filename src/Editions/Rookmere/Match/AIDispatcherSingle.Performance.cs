namespace Fairground.Rookmere;

// How many people this machine can bear.
public sealed partial class AIDispatcherSingle
{
    /// <summary>Frames a second on a machine that bears everything.</summary>
    public float ReferenceFPS { get; set; } = 40;

    public int ReferenceMemoryMax { get; set; } = 3072;

    void Measure()
    {
        const long megabyte = 1 << 20;
        var memory = (float)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / megabyte) / ReferenceMemoryMax;
        var speed = (DevelopmentInfo?.AvgFPS ?? ReferenceFPS) / ReferenceFPS;
        DevelopmentInfo?.EndAVG();
        var part = Math.Clamp(MathF.Min(memory, speed), 0, 1);
        Records.Performance.Data?.Set(part);
        SetPerformance(part);
    }

    void SetPerformance(float part)
    {
        MaxNeutralsCount.SetByPercent(part);
        MaxNeutralsOnScene.SetByPercent(part);
    }
}
