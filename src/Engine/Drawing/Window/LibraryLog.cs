using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// Passes on why the graphics card refuses a shader. The drawing library has more to say, but nothing that isn't told
/// better by those who know what they asked of it.
/// </summary>
static unsafe class LibraryLog
{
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
    }
}
