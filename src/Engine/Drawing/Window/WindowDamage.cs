using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>Hears when the system has lost a part of what the window shows, as after another one lay over it.</summary>
static unsafe class WindowDamage
{
    /// <summary>False where the library hides the way to it. Whether Macs tell of everything, nobody has tried yet.</summary>
    public static bool Listen()
    {
        var setRefresh = (delegate* unmanaged[Cdecl]<void*, void*, void*>)HiddenFunctions.Find("glfwSetWindowRefreshCallback");
        if (setRefresh is null || OperatingSystem.IsMacOS())
            return false;
        delegate* unmanaged[Cdecl]<void*, void> refresh = &OnRefresh;
        setRefresh(Raylib.GetWindowHandle(), refresh);
        return true;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void OnRefresh(void* window) => Display.ShowAgain();
}
