using System.Runtime.InteropServices;
using System.Text;

namespace Fairground.Engine;

/// <summary>The names in a Mac's library file: it begins with a list of commands, and one of them tells where they are.</summary>
static class MacSymbols
{
    const uint ForOneProcessor = 0xFEEDFACF;
    const int NameList = 2, CommandCountAt = 16, CommandsAt = 32;

    [StructLayout(LayoutKind.Sequential)]
    readonly struct Command
    {
        public readonly int Kind, Size, SymbolsAt, SymbolCount, NamesAt;
    }

    [StructLayout(LayoutKind.Sequential)]
    readonly struct Symbol
    {
        public readonly int Name, Kind;
        public readonly long Address;
    }

    /// <summary>From where the file begins in memory; 0 when it isn't to be found.</summary>
    public static long AddressOf(ReadOnlySpan<byte> file, string name)
    {
        if (MemoryMarshal.Read<uint>(file) != ForOneProcessor)
            return 0;
        var wanted = Encoding.UTF8.GetBytes($"_{name}\0");
        var at = CommandsAt;
        for (var left = MemoryMarshal.Read<int>(file[CommandCountAt..]); left > 0; left--)
        {
            var command = MemoryMarshal.Read<Command>(file[at..]);
            at += command.Size;
            if (command.Kind != NameList)
                continue;
            foreach (var symbol in MemoryMarshal.Cast<byte, Symbol>(file[command.SymbolsAt..])[..command.SymbolCount])
            {
                if (file[(command.NamesAt + symbol.Name)..].StartsWith(wanted))
                    return symbol.Address;
            }
        }
        return 0;
    }
}
