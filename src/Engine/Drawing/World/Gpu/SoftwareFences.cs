using System.Runtime.InteropServices;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// Mesa, which draws where there is no graphics card, may free the fence of a finished picture while the last of its threads
/// still writes to it: on a busy machine the game dies of that, at some later moment. What somebody else holds as well stays, so
/// we hold each until long after.
/// </summary>
sealed unsafe class SoftwareFences
{
    const uint AllIsDrawn = 0x9117;

    /// <summary>It has no more than 64 pictures under way: of earlier ones every thread has taken leave.</summary>
    const int Enough = 128;

    // The library fills these places anew with each window.
    static readonly delegate* unmanaged<uint, uint, nint>* hold = (delegate* unmanaged<uint, uint, nint>*)Find("glad_glFenceSync");
    static readonly delegate* unmanaged<nint, void>* release = (delegate* unmanaged<nint, void>*)Find("glad_glDeleteSync");

    readonly Queue<nint> held = new(Enough + 1);
    readonly bool areNeeded = Window.DrawsInSoftware && hold is not null && *hold is not null && release is not null;

    /// <summary>To be called between one picture and the next.</summary>
    public void Hold()
    {
        if (!areNeeded)
            return;
        held.Enqueue((*hold)(AllIsDrawn, 0));
        if (held.Count > Enough)
            (*release)(held.Dequeue());
    }

    static nint Find(string name)
    {
        var library = NativeLibrary.Load(Raylib.NativeLibName, typeof(Raylib).Assembly, null);
        return NativeLibrary.TryGetExport(library, name, out var place) ? place : 0;
    }
}
