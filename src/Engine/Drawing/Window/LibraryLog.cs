using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// Passes on why the graphics card refuses a shader or a window. The drawing library has more to say, but nothing that
/// isn't told better by those who know what they asked of it.
/// </summary>
static unsafe class LibraryLog
{
    /// <summary>How a line begins when no window opens. The numbers: there is no OpenGL, or not this version, or no such pixels.</summary>
    static readonly string[] refusals =
        ["GLFW: Failed to initialize", "GLFW: Error: 65542 ", "GLFW: Error: 65543 ", "GLFW: Error: 65545 "];

    public static void Listen()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Hear);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* values)
    {
        var line = Logging.GetLogMessage((nint)text, (nint)values);
        if (line.StartsWith("SHADER", StringComparison.Ordinal) && line.Contains(" error: ", StringComparison.Ordinal))
            Log.Error(line.Trim());
        // The library would go on without a window, and crash: often before it says itself that there is none.
        if (Window.Current is null && refusals.Any(start => line.StartsWith(start, StringComparison.Ordinal)))
        {
            Log.Error("No window can be opened: this needs a graphics driver with OpenGL 3.3. Remote desktops may have none.");
            Environment.Exit(1);
        }
    }
}
