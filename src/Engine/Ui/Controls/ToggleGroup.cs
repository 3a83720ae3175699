namespace Fairground.Engine;

/// <summary>Toggles of which at most one is on.</summary>
public sealed class ToggleGroup : Component
{
    readonly List<Toggle> members = [];

    /// <summary>The one that is on can be switched off, so that none is.</summary>
    public bool AllowsNone { get; set; }

    public Toggle? Current => members.Find(static toggle => toggle.IsOn);

    internal void Join(Toggle toggle) => members.Add(toggle);

    internal void Leave(Toggle toggle) => members.Remove(toggle);

    /// <summary>Without this toggle none would be on.</summary>
    internal bool IsHeldBy(Toggle toggle)
    {
        if (AllowsNone)
            return false;
        foreach (var member in members)
        {
            if (member != toggle && member.IsOn)
                return false;
        }
        return true;
    }

    internal void TurnOthersOff(Toggle chosen)
    {
        for (var i = members.Count - 1; i >= 0; i--)
        {
            if (i < members.Count && members[i] != chosen)
                members[i].IsOn = false;
        }
    }
}
