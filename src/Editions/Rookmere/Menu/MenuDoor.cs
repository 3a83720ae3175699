namespace Fairground.Rookmere;

/// <summary>A part of the menu that opens after some matches: one new thing at a time. The newest wears a star.</summary>
public sealed class MenuDoor : UIBase
{
    /// <summary>So many the player has to have behind him.</summary>
    public int Matches { get; set; } = 1;

    public SceneObject? Star { get; set; }

    public void Look(long matches)
    {
        Object.Active = matches >= Matches;
        Star?.Active = matches == Matches && matches > 1;
    }
}
