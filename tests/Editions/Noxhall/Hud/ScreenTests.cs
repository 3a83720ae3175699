/*
 * Drives whole matches through a Night, or one screen item in a bare Farmland, and checks what the
 * player is shown: hints, the arrow to the next goal, objective rows, roofs and alert marks. A
 * test places people, lets game time run so that the screen catches up, and then reads labels,
 * angles and active flags from the scene. Where no time passes between a call and its check, the
 * screen has to answer within that call. Each test builds its own world and disposes of it at the
 * end, so no state passes between them.
 */
using System.Numerics;

namespace Fairground.Noxhall.Tests;

public sealed class ScreenTests
{
    [Fact]
    public void Beside_a_generator_a_newcomer_reads_what_to_do_and_a_click_does_it()
    {
        using var night = new Night();
        // Only the hunter is taken out of play. The bots keep running here, as no StopBots is
        // called.
        night.Hunter.Object.Active = false;
        var generator = Scenes.All<InteractiveSimpleBehaviour>().First(thing => thing.TypePoint == PriorityTable.Generator);
        // The arrow leads there: it lies to the right.
        night.Me.Transform.Position = generator.Transform.Position - new Vector3(12, 0, 0);
        night.Game.Seconds(0.6);
        // The generator lies 12 units along positive X from the player, which the arrow shows as a
        // turn of 90 degrees about Z, give or take one.
        Assert.Equal(90, night.Game.Find("Hud/Way/Rotator").Transform.LocalEulerAngles.Z, 1f);
        // TransformInterest is the spot a thing is used from, not its centre. The button and both
        // hints are expected only once the player stands there.
        night.Me.Transform.Position = generator.TransformInterest!.Position;
        night.Game.Seconds(0.5);
        Assert.Equal("Repair", night.Game.Find("Hud/Generator").GetBelow<Label>()!.Text);
        // The translated hint is a pattern that gets the key's letter filled in. Single also makes
        // the test fail when two hints are there at once.
        Assert.Equal(string.Format("hint.repair.context".Translate(), "E"), Scenes.All<ItemHintInfo>().Single().Caption.Text);
        Assert.Equal("hint.repair.panel".Translate(), night.Game.Find("Hud/Notice").GetBelow<Label>()!.Text);
        night.Game.Click("Hud/Generator/Button");
        night.Game.Seconds(2);
        Assert.True(generator.IsBeingUsed(night.Me.GetBelow<InteractiveActor>()));
        Assert.Empty(Scenes.All<ItemHintInfo>());

        // The generator vanishes while it is in use. The player must be let go of it within three
        // frames, or he would hold on to something that no longer exists.
        generator.Object.DestroyNow();
        night.Game.Frames(3);
        Assert.Empty(Scenes.All<ItemHintInfo>());
        Assert.Null(night.Me.GetBelow<InteractiveActor>()!.CurrentInteractive);
    }

    [Fact]
    public void Nobody_is_told_to_press_a_key_where_a_friend_works_or_all_is_done()
    {
        using var night = new Night();
        night.StopBots();
        var things = Scenes.All<InteractiveSimpleBehaviour>();
        var generator = things.First(thing => thing.TypePoint == PriorityTable.Generator);
        var friend = night.Survivors.First(unit => !unit.IsMine);
        friend.Transform.Position = night.Me.Transform.Position = generator.TransformInterest!.Position;
        night.Game.Seconds(0.2);
        // Nor of a friend where he works himself, when he is hurt or heals meanwhile.
        Assert.True(night.Me.StartUse(generator));
        night.Game.Seconds(0.2);
        var life = night.Me.GetBelow<SimpleHPSystem>()!;
        // The player is already at work, so he needs no hint. A change of life, once sent out,
        // must not bring one back.
        life.ForceHPDelta(-10);
        life.SendHP();
        night.Game.Seconds(0.2);
        Assert.Null(Hint());
        night.Me.GetBelow<InteractiveActor>()!.StopUseCurrentObject();

        var (lever, pump) = (things.First(thing => thing.TypePoint == PriorityTable.Switch), things.First(thing => thing.Name == "Pump"));
        foreach (var (thing, words) in new[]
        {
            (generator, "A friend is at it"), (pump, "A friend is pumping"), (lever, "A friend is switching it on"),
        })
        {
            // Opened by hand, so that the pump and the lever can be used without first playing the
            // match up to them.
            thing.Get<InteractiveSimpleProcessor>()!.Available = true;
            friend.Transform.Position = night.Me.Transform.Position = thing.TransformInterest!.Position;
            night.Game.Seconds(0.2);
            Assert.True(friend.StartUse(thing));
            night.Game.Seconds(0.5);
            Assert.Equal(words, Hint());
            // Once the friend lets go, the same spot has to offer the key again within 0.2
            // seconds, with the player not having moved.
            friend.GetBelow<InteractiveActor>()!.StopUseCurrentObject();
            night.Game.Seconds(0.2);
            Assert.StartsWith("Press E", Hint());
        }

        var work = lever.Get<InteractiveSimpleProcessor>()!;
        Assert.True(night.Me.StartUse(lever));
        // ForceTimer takes the share that is done, so 1 means all of it. The half second after it
        // lets the work complete and the hint go.
        work.ForceTimer(1);
        night.Game.Seconds(0.5);
        Assert.True(work.Completed);
        Assert.Null(Hint());

        // Gives null when no hint is active. SingleOrDefault throws when several are, so each call
        // also checks that hints do not pile up.
        static string? Hint() => Scenes.All<ItemHintInfo>().SingleOrDefault(static hint => hint.Object.IsActive)?.Caption.Text;
    }

    [Fact]
    public void A_roof_opens_over_whoever_lies_near_by()
    {
        using var night = new Night();
        night.StopBots();
        night.Hunter.Transform.Position = FarmPlan.MiddleOf(4, 23);
        var (friend, hut) = (night.Survivors.First(unit => !unit.IsMine), FarmBuilding.All[2].Area);
        // The friend lies half a unit outside the hut's edge, and the player stands 6.5 units to
        // the side of him. Neither moves later, so the friend's state alone decides about the
        // roof.
        friend.Transform.Position = new(hut.Center.X, 0, hut.Max.Z + 0.5f);
        night.Me.Transform.Position = friend.Transform.Position - new Vector3(6.5f, 0, 0);
        // A hut can have several lifts over the same area. The one wanted is not limited to
        // OnlyBehind, and Single insists that there is just one such lift.
        var roof = Scenes.All<RoofLift>().Single(lift => lift.Area == hut && !lift.OnlyBehind).Get<MeshDrawer>()!;
        night.Game.Seconds(2);
        Assert.True(roof.Enabled);
        friend.SetState(PlayerState.Knocked);
        night.Game.Seconds(2);
        Assert.False(roof.Enabled);
    }

    [Fact]
    public void The_arrow_leads_on_from_where_a_friend_works()
    {
        using var night = new Night();
        night.StopBots();
        var generator = Scenes.All<InteractiveSimpleBehaviour>().First(thing => thing.TypePoint == PriorityTable.Generator);
        var friend = night.Survivors.First(unit => !unit.IsMine);
        friend.Transform.Position = night.Me.Transform.Position = generator.TransformInterest!.Position;
        night.Game.Seconds(1);
        // Beside a generator that nobody uses the arrow is off, because the player has arrived. It
        // comes on again when the friend takes the work, though the player stays where he is.
        Assert.False(Scenes.First<WayPointer>()!.Rotator.Object.Active);
        Assert.True(friend.StartUse(generator));
        night.Game.Seconds(1);
        Assert.True(Scenes.First<WayPointer>()!.Rotator.Object.Active);
    }

    [Fact]
    public void The_arrow_leads_on_to_what_a_roof_hides()
    {
        using var night = new Night();
        night.StopBots();
        var barn = FarmBuilding.All.Single(static building => building.RoofTop == RoofTop.Tower).Area;
        // Of the generators below the barn's upper bounds in X and Z, this takes the one with the
        // greatest X, which is the closest to the wall at Max.X.
        var inside = Scenes.All<QuestObject>().FindAll(static thing => thing.QuestID == QuestTable.FixMain)
            .Select(static thing => thing.Transform).Where(place => place.Position.X < barn.Max.X && place.Position.Z < barn.Max.Z)
            .MaxBy(static place => place.Position.X)!;
        var arrow = night.Game.Find("Hud/Way/Rotator");
        // Half a unit beyond the wall, level with the generator: near it, yet outside, so the
        // arrow must still lead on.
        night.Me.Transform.Position = inside.Position with { X = barn.Max.X + 0.5f };
        night.Game.Seconds(0.6);
        Assert.True(arrow.IsActive);
        night.Me.Transform.Position = inside.Position + new Vector3(2, 0, 0);
        night.Game.Seconds(0.6);
        Assert.False(arrow.IsActive);
    }

    [Fact]
    public void The_hunter_is_led_on_from_where_he_has_looked()
    {
        using var night = new Night(isHunter: true);
        night.StopBots();
        var generator = Scenes.All<QuestObject>().Find(thing => thing.QuestID == QuestTable.FixMain)!;
        // Two units is the distance at which the survivor's arrow goes out in the test above. For
        // the hunter it has to stay on, as it leads him to the next place.
        night.Me.Transform.Position = generator.Transform.Position + new Vector3(2, 0, 0);
        night.Game.Seconds(1);
        Assert.True(night.Game.Find("Hud/Way/Rotator").IsActive);
    }

    [Fact]
    public void Objectives_are_there_again_when_the_screen_was_hidden_and_make_room_for_the_next_one()
    {
        using var night = new Night();
        night.Hunter.Object.Active = false;
        Assert.Equal(QuestTable.FixMain, Rows().Single().Quest!.ID);
        StaticType.UI.Reaction(Message.RequestPage, Page.Settings);
        night.Game.Frames(2);
        Assert.Empty(Rows());
        StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
        night.Game.Frames(2);
        // The row is fetched anew, because the rows were gone while the settings page was open.
        var row = Rows().Single();
        var generators = Scenes.All<QuestObject>().Where(thing => thing.QuestID == QuestTable.FixMain).ToList();
        generators[0].ForceCompletion(changeAvailable: true);
        // No frame runs between the completion and this check, so the row must light its bulb
        // straight from the quest's change. One generator done means one white bulb.
        Assert.Equal(1, row.Bulbs.Count(bulb => bulb.Object.IsActive && bulb.Tint == Color.White));
        // With these three, four generators are done, which completes the objective and puts the
        // ready icon on the same row.
        generators.Skip(1).Take(3).ToList().ForEach(thing => thing.ForceCompletion(changeAvailable: true));
        Assert.True(row.ReadyIcon is { Object.IsActive: true, Picture: not null });
        // The finished row stays for a moment before it makes way. Single then proves both that
        // the next objective has come and that the old row has gone.
        night.Game.Seconds(3.2);
        Assert.Equal(QuestTable.OpenGate, Rows().Single().Quest!.ID);

        static List<ItemQuestView> Rows() => Scenes.All<ItemQuestView>();
    }

    [Fact]
    public void A_mark_goes_out_when_what_is_heard_next_comes_from_too_far_away()
    {
        using var farm = new Farmland();
        farm.Game.Add(new SceneObject("Services") { new ItemsFactory() });
        var alert = new SimpleAlert();
        farm.Game.Add(new SceneObject("Cry") { alert });
        var marks = new SceneObject("Marks") { new CanvasGroup() };
        farm.Game.Find("UI").Add(marks);
        farm.Me.Team = 1;
        var mark = UIItemType.ItemAlert.Create<ItemAlert>(marks, alert)!;
        farm.Game.Frames(1);
        alert.InvokeOnAlert();
        Assert.Equal(1, mark.Alpha.Alpha);
        // The mark was visible for a cry close by. From 50 units away the next cry must put it out
        // within the call itself, as no frame runs in between.
        farm.Me.Transform.Position = new(50, 0, 0);
        alert.InvokeOnAlert();
        // The mark is only hidden here, not destroyed, so it must also let the pointer through to
        // what lies beneath it. It dies later, together with its alert.
        Assert.Equal((0, true), (mark.Alpha.Alpha, mark.Alpha.LetsPointerThrough));
        alert.Object.DestroyNow();
        farm.Game.Frames(2);
        Assert.False(mark.IsAlive());
    }

    [Fact]
    public void Extra_time_runs_once_however_often_its_objective_changes()
    {
        using var farm = new Farmland();
        farm.Game.Add(new SceneObject("Services") { new ItemsFactory() });
        var quest = new Quest { ID = "a", AmountToComplete = 0, ExtraTime = 10 };
        var parent = new SceneObject("Rows") { new CanvasGroup() };
        farm.Game.Find("UI").Add(parent);
        var row = UIItemType.ItemQuestView.Create<ItemQuestView>(parent, quest, 0)!;
        var bar = new Image();
        row.Fill = bar;
        farm.Game.Frames(1);
        // Five changes in a row must not start five countdowns. With 10 seconds of extra time, 5
        // seconds later the bar has to stand at 5 / 10 = 0.5.
        for (var i = 0; i < 5; i++)
            quest.OnChange?.Invoke(quest);
        farm.Game.Seconds(5);
        Assert.Equal(0.5f, bar.FillAmount, 0.02f);
        row.DestroySelf();
        farm.Game.Seconds(1);
        // An event's delegate is null only when nobody is subscribed, so this proves that the
        // destroyed row has taken its handler off the quest.
        Assert.Null(quest.OnChange);
    }
}
