namespace Fairground.Runtime;

/// <summary>Whose log lines they are: see <see cref="DebugTools"/>.</summary>
public enum DebugSubject
{
    /// <summary>Stands in for subjects without settings of their own.</summary>
    None = 0,
    SubjectA = 1,
    SubjectB = 11,
    SubjectC = 21,
    SubjectD = 22,
    SubjectE = 23,
    SubjectF = 24,
}
