using System.Runtime.InteropServices;
using Raylib_cs;

namespace Fairground.Engine;

sealed partial class Window
{
    /// <summary>What the driver calls the graphics card; empty where the library doesn't let anybody ask.</summary>
    internal static unsafe string GpuName
    {
        get
        {
            const uint Renderer = 0x1F01;
            var library = NativeLibrary.Load(Raylib.NativeLibName, typeof(Raylib).Assembly, null);
            if (!NativeLibrary.TryGetExport(library, "glad_glGetString", out var place))
                return "";
            var ask = *(delegate* unmanaged<uint, nint>*)place;
            return Marshal.PtrToStringUTF8(ask(Renderer)) ?? "";
        }
    }
}
