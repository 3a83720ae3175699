using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>A card over everything else, as the windows of phones and stores are: also the back key reaches it first.</summary>
[UpdateOrder(-1)]
abstract class SdkCard : Component, ICardOwner
{
    Action? whenClosed;

    /// <summary>The player has left it, and it is on its way.</summary>
    protected bool IsClosing => whenClosed is not null;

    protected void Open(string name, params SceneObject?[] parts) =>
        SdkHost.Add(new SceneObject(name) { new Canvas { Order = CanvasOrder.Store }, this, Card(760, 700, parts) });

    /// <summary>The player has pressed the back key.</summary>
    protected abstract void Refuse();

    protected override void OnUpdate()
    {
        if (!this.Hears(Key.Escape))
            return;
        Input.Take(Key.Escape);
        Refuse();
    }

    /// <summary>The answer comes when the card has gone. Only the first way out counts.</summary>
    protected void Close(Action then)
    {
        if (IsClosing)
            return;
        whenClosed = then;
        // What it covers comes up under the finger.
        DoubleClick.Begin();
        GetBelow<Animator>()!.Fire("Close");
    }

    void ICardOwner.AnimationOpen() { }

    void ICardOwner.AnimationClose()
    {
        Object.Destroy();
        whenClosed?.Invoke();
    }
}
