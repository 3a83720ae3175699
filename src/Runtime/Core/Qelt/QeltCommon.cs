namespace Fairground.Runtime;

/// <summary>How often something is looked after. No game uses it yet.</summary>
public enum QeltUpdate
{
    Micro10 = 0,
    Micro50 = 1,
    Micro100 = 2,
    Micro200 = 3,
    Micro300 = 4,
    Micro400 = 5,
    Micro500 = 6,
    Sec1 = 7,
    Sec5 = 8,
}

/// <summary>Two tables that the Qelt tools share.</summary>
public static class QeltCommon
{
    /// <summary>In seconds.</summary>
    public static IReadOnlyDictionary<QeltUpdate, float> UpdateIntervals { get; } = new Dictionary<QeltUpdate, float>
    {
        [QeltUpdate.Micro10] = 0.01f,
        [QeltUpdate.Micro50] = 0.05f,
        [QeltUpdate.Micro100] = 0.1f,
        [QeltUpdate.Micro200] = 0.2f,
        [QeltUpdate.Micro300] = 0.3f,
        [QeltUpdate.Micro400] = 0.4f,
        [QeltUpdate.Micro500] = 0.5f,
        [QeltUpdate.Sec1] = 1,
        [QeltUpdate.Sec5] = 5,
    };

    /// <summary>Channels of the log that stand out.</summary>
    public static IReadOnlyDictionary<DebugType, Color> DebugColors { get; } = new Dictionary<DebugType, Color>
    {
        [DebugType.Core] = new(1, 0, 0),
        [DebugType.Events] = Color.Hex(0xFFF79E),
        [DebugType.Manager] = Color.White,
    };
}
