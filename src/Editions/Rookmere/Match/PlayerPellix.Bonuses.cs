namespace Fairground.Rookmere;

// What works on him for a while.
public sealed partial class PlayerPellix
{
    void StopBonuses() { }
}
