using System.Buffers.Binary;
using System.Reflection.PortableExecutable;

namespace Fairground.Engine;

/// <summary>A TrueType file: which shape stands for a character, how wide it is, and where its tables lie.</summary>
sealed class FontFile
{
    readonly byte[] data;
    readonly int advances;
    readonly int advanceCount;

    public FontFile(byte[] data)
    {
        this.data = data;
        UnitsPerEm = U16(Table("head") + 18);
        Ascent = I16(Table("hhea") + 4);
        Descent = I16(Table("hhea") + 6);
        advanceCount = U16(Table("hhea") + 34);
        advances = Table("hmtx");
    }

    public int UnitsPerEm { get; }

    /// <summary>How far a line reaches above its base line.</summary>
    public int Ascent { get; }

    /// <summary>How far it reaches below: a negative number.</summary>
    public int Descent { get; }

    /// <summary>
    /// One of the font's files out of the package that carries them, which the build puts into this assembly; null
    /// when it was built without.
    /// </summary>
    public static FontFile? Open(string name)
    {
        using var package = typeof(FontFile).Assembly.GetManifestResourceStream("Inter");
        if (package is null)
            return null;
        using var assembly = new PEReader(package);
        var files = assembly.GetSectionData(assembly.PEHeaders.CorHeader!.ResourcesDirectory.RelativeVirtualAddress).GetReader();
        files.ReadInt32();
        var (indexLength, _, count) = (files.ReadInt32(), files.ReadInt32(), files.ReadInt32());
        for (var i = 0; i < count; i++)
        {
            var path = files.ReadUTF8(files.ReadByte());
            var (offset, size) = (files.ReadInt32(), files.ReadInt32());
            if (!path.EndsWith('/' + name, StringComparison.Ordinal))
                continue;
            files.Offset = 2 * sizeof(int) + indexLength + offset;
            return new FontFile(files.ReadBytes(size));
        }
        return null;
    }

    /// <summary>The number of a character's shape, 0 when there is none.</summary>
    public int ShapeOf(int character)
    {
        var groups = CharacterGroups;
        var count = I32(groups + 12);
        for (var at = groups + 16; count > 0; at += 12, count--)
        {
            if (character <= I32(at + 4))
                return character < I32(at) ? 0 : I32(at + 8) + character - I32(at);
        }
        return 0;
    }

    public int AdvanceOf(int shape) => U16(advances + 4 * Math.Min(shape, advanceCount - 1));

    /// <summary>Where a table begins.</summary>
    public int Table(string tag)
    {
        for (var at = 12; ; at += 16)
        {
            if (tag.AsSpan().SequenceEqual([(char)data[at], (char)data[at + 1], (char)data[at + 2], (char)data[at + 3]]))
                return I32(at + 8);
        }
    }

    public byte U8(int at) => data[at];

    public ushort U16(int at) => BinaryPrimitives.ReadUInt16BigEndian(data.AsSpan(at));

    public short I16(int at) => BinaryPrimitives.ReadInt16BigEndian(data.AsSpan(at));

    public int I32(int at) => BinaryPrimitives.ReadInt32BigEndian(data.AsSpan(at));

    // The table of all characters, of kind 12: runs of neighbours with neighbouring shapes.
    int CharacterGroups
    {
        get
        {
            var table = Table("cmap");
            for (var at = table + 4; ; at += 8)
            {
                if (U16(table + I32(at + 4)) == 12)
                    return table + I32(at + 4);
            }
        }
    }
}
