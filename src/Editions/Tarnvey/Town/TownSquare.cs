using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>One letter of the plan.</summary>
readonly record struct TownSquare(int Column, int Row)
{
    public Vector3 Middle => new(
        (Column - (TownPlan.Columns - 1) / 2f) * TownPlan.Cell, 0, ((TownPlan.Rows - 1) / 2f - Row) * TownPlan.Cell);

    /// <summary>Who holds this half of the town: 0 is the player's side, to the west.</summary>
    public int Team => Column < TownPlan.Columns / 2 ? 0 : 1;

    /// <summary>Towards the enemy.</summary>
    public Vector3 Front => Team == 0 ? Vector3.UnitX : -Vector3.UnitX;

    /// <summary>The same in degrees. Things that differ from side to side are built to look there.</summary>
    public float Yaw => Team == 0 ? 90 : 270;

    /// <summary>Something that always looks the same in the same place, from 0 to 1.</summary>
    /// <param name="salt">Another one for each question.</param>
    public float Dice(int salt)
    {
        var number = (uint)(Column * 374761393 + Row * 668265263 + salt * 69069);
        number = (number ^ number >> 13) * 1274126177;
        return ((number ^ number >> 16) & 0xFFFF) / 65536f;
    }
}

/// <summary>A rectangle of the plan, from its north-western to its south-eastern square.</summary>
readonly record struct TownBlock(TownSquare First, TownSquare Last)
{
    public Vector3 Middle => (First.Middle + Last.Middle) / 2;

    /// <summary>From west to east, and from north to south.</summary>
    public Vector2 Size => TownPlan.Cell * new Vector2(Last.Column - First.Column + 1, Last.Row - First.Row + 1);

    public IEnumerable<TownSquare> Squares
    {
        get
        {
            for (var row = First.Row; row <= Last.Row; row++)
            {
                for (var column = First.Column; column <= Last.Column; column++)
                    yield return new(column, row);
            }
        }
    }
}
