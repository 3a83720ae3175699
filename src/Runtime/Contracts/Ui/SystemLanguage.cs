namespace Fairground.Runtime;

/// <summary>The languages of the games. The values stand in saved files.</summary>
public enum SystemLanguage
{
    /// <summary>Stands for Latin American Spanish.</summary>
    Catalan = 5,
    English = 10,
    French = 14,
    German = 15,
    Italian = 21,
    Japanese = 22,
    Korean = 23,
    Portuguese = 28,
    Russian = 30,
    Spanish = 34,
    Thai = 36,
    Turkish = 37,
    ChineseSimplified = 40,

    /// <summary>Stands for Brazilian Portuguese.</summary>
    Unknown = 42,
}
