namespace Fairground.Rookmere;

/// <summary>The pictures of the ways to die, for the list of the dead.</summary>
static class Deaths
{
    const string Folder = "UI/Icons/Deaths/";

    public const string Gun = Folder + "gun", Knife = Folder + "knife", Blast = Folder + "blast", Car = Folder + "car", Water = Folder + "water", Ring = Folder + "ring";
}
