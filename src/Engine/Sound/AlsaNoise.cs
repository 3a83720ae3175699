using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>Linux' sound library fills the terminal with its search for devices; nobody can do anything with that.</summary>
static unsafe class AlsaNoise
{
    public static void Silence()
    {
        if (OperatingSystem.IsLinux()
            && NativeLibrary.TryLoad("libasound.so.2", out var library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<void*, int>)setHandler)((delegate* unmanaged[Cdecl]<void>)&Ignore);
    }

    // It is called with a text to fill in and any number of values: none of them is looked at.
    [UnmanagedCallersOnly(CallConvs = [typeof(System.Runtime.CompilerServices.CallConvCdecl)])]
    static void Ignore() { }
}
