/*
 * Gathers processor, graphics and memory figures from the runtime, the environment, the window
 * and, where it exists, /proc/cpuinfo. Processor and graphics card are held in PerRun values,
 * while the count and the memory are asked for at each call. ReadProcessor begins with a fallback
 * name and lets the file replace it.
 */
using System.Globalization;
using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>How strong the player's machine is, as far as its system tells.</summary>
public static class Machine
{
    const string ProcessorFile = "/proc/cpuinfo";

    static readonly PerRun<(string Name, float Megahertz)> processor = new(ReadProcessor);

    static readonly PerRun<string> graphicsCard = new(() => Window.Current is null ? "" : Window.GpuName);

    public static string Processor => processor.Value.Name;

    /// <summary>As it runs at the moment; 0 where the system doesn't say.</summary>
    public static float ProcessorMegahertz => processor.Value.Megahertz;

    public static int ProcessorCount => Environment.ProcessorCount;

    /// <summary>Empty without a window.</summary>
    public static string GraphicsCard => graphicsCard.Value;

    /// <summary>
    /// Shifting by 20 divides by 1,048,576: 8,589,934,592 bytes give 8192.
    /// </summary>
    public static int MemoryMegabytes => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    static (string, float) ReadProcessor()
    {
        var name = Environment.GetEnvironmentVariable("PROCESSOR_IDENTIFIER") ?? $"{RuntimeInformation.ProcessArchitecture}";
        if (!File.Exists(ProcessorFile))
            return (name, 0);
        // An empty line ends each processor's block, so this reads the first one only.
        var lines = File.ReadLines(ProcessorFile).TakeWhile(line => line.Length > 0).ToList();
        // Without such a line Find gives null, parsing fails and megahertz stays 0.
        _ = float.TryParse(Find(lines, "cpu MHz"), CultureInfo.InvariantCulture, out var megahertz);
        return (Find(lines, "model name") ?? name, megahertz);
    }

    static string? Find(List<string> lines, string key) =>
        lines.Find(line => line.StartsWith(key, StringComparison.Ordinal))?.Split(':', 2)[^1].Trim();
}
