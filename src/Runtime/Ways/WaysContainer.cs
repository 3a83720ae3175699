/*
 * Keeps the list of ways from which others take one by number or at random. The object outlives
 * its scene, so the list is built anew at the start, when a level is loaded and when the battle
 * page is set.
 */
namespace Fairground.Runtime;

/// <summary>Knows the ways of each level: all objects with the tag "Way".</summary>
public sealed class WaysContainer : StaticBehaviour, IWays
{
    const string Tag = "Way";

    List<Way> ways = [];

    public override StaticType StaticType => StaticType.Ways;

    [NotAuthored]
    public override string Description
    {
        get => $"[WaysContainer] {Name}";
        set => Object.Name = value;
    }

    protected override void OnWake()
    {
        base.OnWake();
        Object.SurviveSceneChanges();
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.ScenesManager);
        FindAllWays();
    }

    public Way? GetRandom() => ways.RandomElement();

    public Way? GetByIndex(int index) => index >= 0 && index < ways.Count ? ways[index] : null;

    public override void Reaction(Message message, params object?[] parameters)
    {
        if (message == Message.LevelLoaded || (message == Message.SetPage && parameters.Get<Page>() == Page.Battle))
            FindAllWays();
    }

    /// <summary>
    /// The tag alone is enough: a tagged object without a Way gets one here. The old list is
    /// replaced, not extended.
    /// </summary>
    public void FindAllWays() =>
        ways = [.. Scenes.All<Transform>().Where(thing => thing.Object.Tag == Tag).Select(thing => thing.Object.GetOrAdd<Way>())];
}
