/*
 * Checks how a service passes messages to its subscribers and how it is found through its
 * StaticType. The constructor adds a UIMain and runs one frame, after which StaticType.UI leads to
 * that hub. Listeners write into one shared list, so its order is the order of delivery.
 */
namespace Fairground.Runtime.Tests;

public sealed class BusTests : IDisposable
{
    public sealed class Match : StaticBehaviour, IGameManager
    {
        public override StaticType StaticType => StaticType.GameManager;
        public IUnitController? Current => null;
        public float SessionLength => 0;
    }

    readonly TestGame game = new();
    readonly List<string> heard = [];
    readonly UIMain hub = new() { Mode = UIInstantiateMode.None };

    public BusTests()
    {
        game.Add(new SceneObject("hub") { hub });
        game.Frames(1);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_list_is_live_while_a_message_is_told()
    {
        var later = new Listener("later", heard);
        // Declared before it is built, because its own reaction has to name it.
        Listener leaving = null!;
        leaving = new Listener("leaving", heard, () => hub.RemoveSubscriber(leaving));
        hub.AddSubscriber(leaving);
        hub.AddSubscriber(new Listener("missing", heard));
        hub.AddSubscriber(new Listener("joining", heard, () => hub.AddSubscriber(later)));

        StaticType.UI.Reaction(Message.Zoom, true);
        // When "leaving" takes itself out, "missing" moves into its place, which the walk has
        // already passed, so "joining" is next. "later" is added at the end during the walk and
        // still hears this message.
        Assert.Equal(["leaving Zoom", "joining Zoom", "later Zoom"], heard);

        heard.Clear();
        StaticType.UI.Reaction(Message.Shot);
        // "joining" adds "later" a second time here, yet "later" hears the message once.
        Assert.Equal(["missing Shot", "joining Shot", "later Shot"], heard);
    }

    [Fact]
    public void One_that_fails_costs_nobody_the_message()
    {
        var failing = new Listener("failing", heard, () => throw new InvalidOperationException("broken"));
        hub.AddSubscriber(failing);
        hub.AddSubscriber(new Listener("next", heard));
        StaticType.UI.Reaction(Message.Shot);
        Assert.Equal(["failing Shot", "next Shot"], heard);
        // The exception does not reach the sender; it is kept as a failure of the game, and taken
        // out here.
        Assert.Single(game.TakeFailures());
        hub.RemoveSubscriber(failing);
    }

    /// <summary>
    /// The flag says whether the values fit the message. Zoom wants a bool, so 1 does not fit;
    /// Button wants the mode before the key; RequestPage puts up with more values after its pages.
    /// </summary>
    [Theory]
    [InlineData(Message.Zoom, true, true)]
    [InlineData(Message.Zoom, false, 1)]
    [InlineData(Message.Zoom, false, null)]
    [InlineData(Message.Button, true, ButtonMode.Down, ButtonKey.Use)]
    [InlineData(Message.Button, false, ButtonKey.Use)]
    [InlineData(Message.RequestPage, true, Page.Base, "and more")]
    [InlineData(Message.ExitMenu, false, 1)]
    public void Who_sends_what_a_message_does_not_carry_is_told(Message message, bool fits, params object?[] parameters)
    {
        if (!fits)
            game.Expect($"{message} carries (");
        hub.Event(message, parameters);
    }

    [Fact]
    public void A_service_says_goodbye_and_is_looked_up_again_when_there_is_a_new_one()
    {
        var first = new Match();
        game.Add(new SceneObject("first") { first });
        game.Frames(1);
        // Makes the service a subscriber as well, so that its leaving has to clear it from the
        // hub's list, as the last assertion checks.
        StaticType.UI.AddSubscriber(first);
        first.AddSubscriber(new Listener("friend", heard));
        // Read once while the first is there, so that the same property must later give up what it
        // found.
        Assert.Same(first, BehaviourBase.GameManager);

        // As when one level replaces another: the new one is there before the old one has left.
        var second = new Match();
        first.Object.Destroy();
        game.Add(new SceneObject("second") { second });
        game.Frames(1);
        Assert.Equal(["friend DestroyStatic"], heard);
        Assert.Same(second, StaticType.GameManager.Instance());
        Assert.Same(second, BehaviourBase.GameManager);
        Assert.DoesNotContain(first, hub.Subscribers);
    }

    [Fact]
    public void What_is_meant_for_an_absent_service_is_dropped()
    {
        // Drops what the setup has logged, so that the empty list below speaks for these calls
        // alone.
        game.ForgetLines();
        StaticType.Sounds.Reaction(Message.Shot);
        StaticType.Sounds.Event(Message.Shot);
        StaticType.Sounds.AddSubscriber(null);
        Assert.False(StaticType.Sounds.Exists());
        Assert.Null(BehaviourBase.Sounds);
        Assert.Empty(game.Lines);

        // The hub exists but is no ISounds, which gives null and the same line as a service that
        // is not there.
        Assert.Null(StaticType.UI.Instance<ISounds>());
        Assert.Equal("Static with type UI not initialized! Fix IT!", game.Lines[^1].Text);
        game.Expect("Subscriber is null! [UI] hub");
        hub.AddSubscriber(null);
    }
}
