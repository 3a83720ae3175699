using System.Runtime.InteropServices;

namespace Fairground.Engine;

/// <summary>
/// Without a graphics card, Linux draws with memory from the C library: millions of bytes that are given back to the
/// system after each picture and fetched again for the next. That takes longer than a third of the drawing.
/// </summary>
static partial class HeapMemory
{
    const int KeptAtTop = -1, LargestWithinHeap = -3;
    const int Megabyte = 1 << 20;

    /// <summary>Lets the library keep some. To be called before it is first used for drawing.</summary>
    public static void Keep()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            Set(LargestWithinHeap, 32 * Megabyte);
            Set(KeptAtTop, 64 * Megabyte);
        }
        catch (EntryPointNotFoundException)
        {
            // Other C libraries have ways of their own.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Set(int option, int value);
}
