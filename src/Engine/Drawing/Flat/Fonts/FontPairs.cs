/*
 * Fills a square of steps from the font's GPOS table, going through its lookups, their tables and,
 * in each table, the left shapes. ReadTable passes a row either to ReadPairs, where the file lists
 * single pairs, or to ReadClasses, where it gives steps for whole classes of shapes. Both write
 * only to cells that are still Unset, so the order of lookups and tables matters.
 */
using System.Numerics;

namespace Fairground.Engine;

/// <summary>Reads how much nearer or farther than usual two neighbouring shapes stand, as in "AV" and "To".</summary>
sealed class FontPairs(FontFile file)
{
    const short Unset = short.MinValue;

    /// <summary>One row for each left shape, one column for each right one, in the font's units.</summary>
    public short[] Read(int[] shapes)
    {
        var steps = new short[shapes.Length * shapes.Length];
        // Zero can't mark an open cell, because a table may set a pair to 0 and that must hold
        // against later tables.
        Array.Fill(steps, Unset);
        var lookups = file.Table("GPOS") + file.U16(file.Table("GPOS") + 8);
        for (var i = 0; i < file.U16(lookups); i++)
            ReadLookup(lookups + file.U16(lookups + 2 + 2 * i), shapes, steps);
        steps.AsSpan().Replace(Unset, (short)0);
        return steps;
    }

    // The first table that knows a pair decides; kind 9 only points on to a table that lies far away.
    void ReadLookup(int lookup, int[] shapes, short[] steps)
    {
        for (var i = 0; i < file.U16(lookup + 4); i++)
        {
            var table = lookup + file.U16(lookup + 6 + 2 * i);
            var kind = file.U16(lookup);
            // The far table's place takes four bytes and is counted from this small table, not
            // from the lookup.
            if (kind == 9)
                (kind, table) = (file.U16(table + 2), table + file.I32(table + 4));
            if (kind == 2)
                ReadTable(table, shapes, steps);
        }
    }

    void ReadTable(int table, int[] shapes, short[] steps)
    {
        var rightClasses = file.U16(table) == 2
            ? Array.ConvertAll(shapes, shape => ClassIn(table + file.U16(table + 10), shape))
            : null;
        // Several characters may share a shape, so one shape can lead to several columns; a shape
        // nobody asked for leads to none.
        var columns = Enumerable.Range(0, shapes.Length).ToLookup(i => shapes[i]);
        for (var left = 0; left < shapes.Length; left++)
        {
            // The coverage lists the left shapes that the table knows; the index also picks the
            // shape's list of pairs.
            var index = IndexIn(table + file.U16(table + 2), shapes[left]);
            if (index < 0)
                continue;
            var row = steps.AsSpan(left * shapes.Length, shapes.Length);
            if (rightClasses is not null)
                ReadClasses(table, shapes[left], rightClasses, row);
            else
                ReadPairs(table, table + file.U16(table + 10 + 2 * index), columns, row);
        }
    }

    void ReadPairs(int table, int pairs, ILookup<int, int> columns, Span<short> row)
    {
        var (size, step) = Record(table);
        for (var i = 0; i < file.U16(pairs); i++)
        {
            // Each entry is the right shape's number, two bytes, and then the record.
            var at = pairs + 2 + i * (2 + size);
            foreach (var right in columns[file.U16(at)])
            {
                if (row[right] == Unset)
                    row[right] = file.I16(at + 2 + step);
            }
        }
    }

    void ReadClasses(int table, int left, int[] rightClasses, Span<short> row)
    {
        var (size, step) = Record(table);
        var columns = file.U16(table + 14);
        // Records stand row by row, one row for each left class: class 3 with 10 columns of 2
        // bytes starts 60 bytes in.
        var first = table + 16 + ClassIn(table + file.U16(table + 8), left) * columns * size;
        for (var right = 0; right < row.Length; right++)
        {
            // Shapes that no class names are in class 0 and take its step too, so the whole row is
            // settled here.
            if (row[right] == Unset)
                row[right] = file.I16(first + rightClasses[right] * size + step);
        }
    }

    // The bits of two words name the numbers of a record, two bytes each; the left shape's advance is the third bit.
    (int Size, int Step) Record(int table)
    {
        // The step lies behind the numbers of the two lowest bits. Words 5 and 0 give a size of 4
        // and a step at 2; words 4 and 0 give 2 and 0.
        var (left, right) = (file.U16(table + 4), file.U16(table + 6));
        return (2 * (BitOperations.PopCount(left) + BitOperations.PopCount(right)), 2 * BitOperations.PopCount(left & 3u));
    }

    int IndexIn(int coverage, int shape)
    {
        var isList = file.U16(coverage) == 1;
        for (var i = 0; i < file.U16(coverage + 2); i++)
        {
            var at = coverage + 4 + i * (isList ? 2 : 6);
            var (from, to) = (file.U16(at), file.U16(isList ? at : at + 2));
            // A range holds its first and last shape and the first one's index: for 20 to 30 from
            // index 5, shape 23 has index 8.
            if (shape >= from && shape <= to)
                return isList ? i : file.U16(at + 4) + shape - from;
        }
        return -1;
    }

    /// <summary>
    /// Kind 1 lists a class for each shape from a first one on, the other kind gives ranges with
    /// one class each. A shape in neither has class 0.
    /// </summary>
    int ClassIn(int classes, int shape)
    {
        if (file.U16(classes) == 1)
        {
            var index = shape - file.U16(classes + 2);
            return index >= 0 && index < file.U16(classes + 4) ? file.U16(classes + 6 + 2 * index) : 0;
        }
        for (var i = 0; i < file.U16(classes + 2); i++)
        {
            var at = classes + 4 + 6 * i;
            if (shape >= file.U16(at) && shape <= file.U16(at + 2))
                return file.U16(at + 4);
        }
        return 0;
    }
}
