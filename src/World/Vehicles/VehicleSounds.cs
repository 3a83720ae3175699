namespace Fairground.World;

/// <summary>What all vehicles sound like, whatever they are made of.</summary>
public static class VehicleSounds
{
    /// <summary>Runs on and on where the vehicle is, and higher the faster the vehicle says it is.</summary>
    /// <param name="sound">The number of a turning motor.</param>
    public static SoundNodeSetting Engine(int sound) => new("engine", new SoundNodePitchParameter
    {
        Id = "speed",
        Curve = { { 0, 0.7f }, { 1, 1.5f } },
        LerpUp = 8,
        Output = new SoundNodeTranform { Output = new SoundNodeLoop { Output = new SoundNodeSource { SoundId = sound } } },
    });
}
