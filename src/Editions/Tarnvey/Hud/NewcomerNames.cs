namespace Fairground.Tarnvey;

/// <summary>Asks for the names of those who were in the town before there was a screen to show them.</summary>
public sealed class NewcomerNames : Component
{
    protected override void OnStart() => Scenes.All<Nameplate>().ForEach(static plate => plate.Announce());
}
