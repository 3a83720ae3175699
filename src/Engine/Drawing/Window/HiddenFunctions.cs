using System.Runtime.InteropServices;
using System.Text;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>
/// Finds functions that the window library is built of but doesn't offer to others. On Linux and on Macs its file still names
/// them.
/// </summary>
static unsafe partial class HiddenFunctions
{
    /// <summary>The kind of section that lists all names, and where a file tells of its sections.</summary>
    const int NameList = 2, SectionsAt = 40, SectionCountAt = 60;

    [StructLayout(LayoutKind.Sequential)]
    readonly struct Section
    {
        public readonly int Name, Kind;
        public readonly long Flags, Address, Offset, Size;
        public readonly int Link, Info;
        public readonly long Alignment, EntrySize;
    }

    [StructLayout(LayoutKind.Sequential)]
    readonly struct Symbol
    {
        public readonly int Name;
        public readonly short Kind, Section;
        public readonly long Address, Size;
    }

    [StructLayout(LayoutKind.Sequential)]
    struct Place
    {
        public byte* File;
        public byte* Start;
        public void* SymbolName, Symbol;
    }

    /// <summary>What these functions call the window: a Mac tells everybody else of another thing.</summary>
    public static void* Window => OperatingSystem.IsMacOS()
        ? ((delegate* unmanaged[Cdecl]<void*>)Find("glfwGetCurrentContext"))()
        : Raylib.GetWindowHandle();

    /// <summary>Null when it isn't to be found.</summary>
    public static void* Find(string name)
    {
        if (!(OperatingSystem.IsLinux() || OperatingSystem.IsMacOS()) || !Environment.Is64BitProcess)
            return null;
        var library = NativeLibrary.Load(Raylib.NativeLibName, typeof(Raylib).Assembly, null);
        var known = (void*)NativeLibrary.GetExport(library, nameof(Raylib.PollInputEvents));
        if ((OperatingSystem.IsMacOS() ? LocateOnMac(known, out var place) : Locate(known, out place)) == 0)
            return null;
        var file = File.ReadAllBytes(Marshal.PtrToStringUTF8((nint)place.File)!);
        var address = OperatingSystem.IsMacOS() ? MacSymbols.AddressOf(file, name) : AddressOf(file, name);
        return address == 0 ? null : place.Start + address;
    }

    static long AddressOf(ReadOnlySpan<byte> file, string name)
    {
        var wanted = Encoding.UTF8.GetBytes(name + '\0');
        var sections = Read<Section>(file, MemoryMarshal.Read<long>(file[SectionsAt..]), MemoryMarshal.Read<short>(file[SectionCountAt..]));
        foreach (var section in sections)
        {
            if (section.Kind != NameList)
                continue;
            var names = file[(int)sections[section.Link].Offset..];
            foreach (var symbol in Read<Symbol>(file, section.Offset, (int)(section.Size / sizeof(Symbol))))
            {
                if (names[symbol.Name..].StartsWith(wanted))
                    return symbol.Address;
            }
        }
        return 0;
    }

    static ReadOnlySpan<T> Read<T>(ReadOnlySpan<byte> file, long offset, int count) where T : unmanaged =>
        MemoryMarshal.Cast<byte, T>(file.Slice((int)offset, count * sizeof(T)));

    /// <summary>Tells which file an address belongs to, and where that file begins in memory.</summary>
    [LibraryImport("libdl.so.2", EntryPoint = "dladdr")]
    private static partial int Locate(void* address, out Place place);

    [LibraryImport("libSystem.dylib", EntryPoint = "dladdr")]
    private static partial int LocateOnMac(void* address, out Place place);
}
