namespace Fairground.Rookmere;

/// <summary>The pictures of the deaths that no weapon brings, for the list of the dead.</summary>
static class Deaths
{
    const string Folder = "UI/Icons/Deaths/";

    public const string Blast = Folder + "blast", Car = Folder + "car", Water = Folder + "water", Ring = Folder + "ring";
}
