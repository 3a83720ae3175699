namespace Fairground.Runtime;

public enum ValutaName
{
    None = 0,
    Credits = 1,
    Expa = 2,
    Gold = 3,
    Point = 4,
    Money = 5,
}

/// <summary>So much of one currency.</summary>
public sealed record Valuta(ValutaName Name, int Value);

/// <summary>A price. It names each currency at most once, and as a number it is what it takes in credits.</summary>
public sealed class Cost(params Valuta[] valutas)
{
    public IReadOnlyList<Valuta> Valutas => valutas;

    /// <summary>-1 when it takes nothing of that kind.</summary>
    public int GetCost(ValutaName name) => Array.Find(valutas, valuta => valuta.Name == name)?.Value ?? -1;

    public static implicit operator int(Cost cost) => cost.GetCost(ValutaName.Credits);

    public static implicit operator Cost(int credits) => new(new Valuta(ValutaName.Credits, credits));

    public override string ToString() => valutas is [var first, ..] ? $"{first.Value}" : "";
}
