using System.Numerics;

namespace Fairground.Engine;

/// <summary>The letters of one weight as they stand on the sheet; boxes, where there is no font.</summary>
sealed class FontLetters(string name)
{
    /// <summary>How large letters stand on the sheet, in pixels.</summary>
    public const int Size = 64;

    /// <summary>Stands for every character that the font doesn't have.</summary>
    public const char Missing = '\0';

    static readonly Rect missingBox = new(5, 0, 32, 46);
    const int MissingLine = 5;

    readonly FontFile? file = FontFile.Open(name);

    public bool IsFound => file is not null;

    public float Ascent => file is null ? 0.95f : file.Ascent / (float)file.UnitsPerEm;

    public float Descent => file is null ? 0.25f : -file.Descent / (float)file.UnitsPerEm;

    public bool Has(char character) => character is Missing or ' ' || file?.ShapeOf(character) > 0;

    public float AdvanceOf(char character) => file is null || character == Missing
        ? (2 * missingBox.X + missingBox.Width) / Size
        : file.AdvanceOf(file.ShapeOf(character)) / (float)file.UnitsPerEm;

    /// <summary>In pixels of the sheet, from the pen's place on the base line.</summary>
    public List<OutlineEdge> OutlineOf(char character)
    {
        var edges = new List<OutlineEdge>();
        if (character == Missing)
        {
            AddBox(edges, missingBox, isHole: false);
            AddBox(edges, missingBox.Grow(-MissingLine), isHole: true);
        }
        else if (file is not null)
        {
            new FontOutline(file).Read(file.ShapeOf(character), Matrix3x2.CreateScale((float)Size / file.UnitsPerEm), edges);
        }
        return edges;
    }

    /// <summary>One row for each left character, one column for each right one, in parts of the text's size.</summary>
    public float[] StepsBetween(char[] characters)
    {
        if (file is null)
            return new float[characters.Length * characters.Length];
        var steps = new FontPairs(file).Read(Array.ConvertAll(characters, character => file.ShapeOf(character)));
        return Array.ConvertAll(steps, step => step / (float)file.UnitsPerEm);
    }

    static void AddBox(List<OutlineEdge> edges, Rect box, bool isHole)
    {
        Vector2[] corners = [box.Position, new(box.Right, box.Y), new(box.Right, box.Top), new(box.X, box.Top)];
        for (var i = 0; i < 4; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % 4]);
            edges.Add(isHole ? new OutlineEdge(to, from) : new OutlineEdge(from, to));
        }
    }
}
