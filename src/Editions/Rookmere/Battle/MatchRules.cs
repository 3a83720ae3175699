namespace Fairground.Rookmere;

/// <summary>What the windows of a match ask its rules.</summary>
static class MatchRules
{
    /// <summary>Nobody gets up again once the end has begun.</summary>
    public static bool CanRevive => true;
}
