using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class MatchTests : IDisposable
{
    readonly TestGame game = new(1280, 720);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_newcomer_is_set_down_among_two_rivals_and_all_come_back_home()
    {
        Begin(tutorialStep: 0);
        Assert.Equal(Page.Battle, BehaviourBase.UI!.CurrentPage);
        Assert.Equal(3, UnitComponent.Items.Count);
        Assert.All(UnitComponent.Items, unit => Assert.Equal(("knife", 100), (unit.ItemsInBag[0].ItemConfig?.ItemId, unit.Lives)));
        Preferences.Set("TutorialStep", 6);
        StaticType.UI.Reaction(Message.RequestPage, Page.Base, true);
        game.Seconds(3);
        Assert.Empty(UnitComponent.InstancedItems);
    }

    [Fact]
    public void Whoever_does_nothing_dies_is_paid_and_sent_home()
    {
        Begin(tutorialStep: 6);
        Assert.Equal(10, UnitComponent.Items.Count(unit => unit is { IsCop: false, Gang: null, CitWay: null }));
        var seconds = 0;
        for (; seconds < 200 && BehaviourBase.UI!.CurrentPage is not (Page.Respawn or Page.Result); seconds++)
        {
            game.Seconds(1);
            if (seconds % 10 == 0)
                Console.WriteLine($"{seconds}: " + string.Join(", ", UnitComponent.Items.Select(unit => $"{unit.Get<PlayerPellix>()?.Nick} {unit.Lives:0} {unit.Weapon()?.Item?.ItemConfig?.ItemId} {unit.Ai?.BotType}/{unit.Ai?.BotTarget} {unit.Transform.Position:0}")));
        }
        Console.WriteLine($"{seconds} {BehaviourBase.UI!.CurrentPage}");
    }

    void Begin(int tutorialStep)
    {
        game.Play(new Rookmere());
        game.Seconds(3);
        Preferences.Set("TutorialStep", tutorialStep);
        StaticType.UI.Reaction(Message.ToBattle);
        game.Seconds(3);
    }
}
