/*
 * Checks how stars are won and lost in a small scene that holds a GameComponent, a CopSystem and
 * bare units, with no edition played. The constructor adds the player and a rival, raises the
 * start event and lets one frame pass. The tests then raise deeds or let time go by, and read
 * GameComponent.Wanted, which is static and shared with the panel.
 */
using System.Numerics;

namespace Fairground.Rookmere.Tests;

public sealed class WantedTests : IDisposable
{
    readonly TestGame game = new();
    readonly CopSystem police = new();
    readonly UnitComponent me, rival;

    public WantedTests()
    {
        Preferences.Set("TutorialStep", 6);
        game.Add(new SceneObject("Game") { new GameComponent(), police });
        (me, rival) = (Add("me", isMine: true), Add("rival"));
        GameComponent.OnGameStart.Raise();
        game.Frames(1);
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("kills one of the townspeople", 1)]
    [InlineData("hits somebody", 0)]
    [InlineData("hits somebody before a policeman", 1)]
    [InlineData("kills a policeman", 2)]
    [InlineData("takes the money", 3)]
    [InlineData("looks on while a rival kills a policeman", 0)]
    public void The_player_is_wanted_for_what_he_does(string deed, int stars)
    {
        switch (deed)
        {
            case "kills one of the townspeople":
                NPCComponent.OnDeath.Raise(new NPCComponent(), me);
                break;
            case "hits somebody":
                UnitComponent.OnDamage.Raise(rival, me, 5, null);
                break;
            case "hits somebody before a policeman":
                // Ten units away is near enough to be a witness: the same blow brings no star
                // without him.
                Add("cop", place: 10).IsCop = true;
                UnitComponent.OnDamage.Raise(rival, me, 5, null);
                break;
            case "takes the money":
                BonusComponent.OnTake.Raise(new BonusComponent { Type = BonusType.MoneyPile }, me);
                break;
            default:
                // A hundred units away, yet the kill itself brings two stars, and none if the
                // rival did it.
                var cop = Add("cop", place: 100);
                cop.IsCop = true;
                UnitComponent.OnDeath.Raise(cop, deed == "kills a policeman" ? me : rival, null);
                break;
        }
        Assert.Equal(stars, GameComponent.Wanted);
    }

    [Fact]
    public void A_star_comes_back_when_he_is_wanted_again_while_it_goes()
    {
        var (panel, star) = (new BattlePanel(), new Image());
        panel.Stars.Add(star);
        game.Add(new SceneObject("Panel") { panel, new SceneObject("Star") { star } });
        Want(1, seconds: 0.5);
        Want(0, seconds: 0.5);
        // The star has been going for half a second when this call wants it back; it must end up
        // active and opaque.
        Want(1, seconds: 1.5);
        Assert.True(star.Object.Active);
        Assert.Equal(1, star.Tint.A);

        void Want(int stars, double seconds)
        {
            // Set before the message, which carries no number of its own.
            GameComponent.Wanted = stars;
            panel.Reaction(Message.Wanted);
            game.Seconds(seconds);
        }
    }

    [Fact]
    public void Stars_climb_while_the_police_see_him_and_fall_while_he_hides()
    {
        var cop = Add("cop", place: 8);
        cop.IsCop = true;
        police.NextPhase();
        // With a policeman 8 units away, 21 seconds bring two stars. From 50 away, one is gone
        // after 8 seconds and the other after 15.
        game.Seconds(21);
        Assert.Equal(2, GameComponent.Wanted);
        cop.Transform.Position = new(50, 0, 0);
        game.Seconds(8);
        Assert.Equal(1, GameComponent.Wanted);
        game.Seconds(7);
        Assert.Equal(0, GameComponent.Wanted);
        // With no star left, losing one more must stop at zero and not go below.
        GameComponent.LoseStar.Raise();
        Assert.Equal(0, GameComponent.Wanted);
    }

    UnitComponent Add(string name, bool isMine = false, float place = 0)
    {
        var unit = new UnitComponent { Lives = 100, IsAi = !isMine, PController = new TopDownPController { IsMine = isMine } };
        game.Add(new SceneObject(name, new Vector3(place, 0, 0)) { unit });
        return unit;
    }
}
