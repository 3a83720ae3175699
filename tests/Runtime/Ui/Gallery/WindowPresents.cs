/*
 * Holds back the real closing of a window until its view has played the closing animation. Close
 * starts that animation, and OnViewCompleted calls the base Close once it has ended. Init must
 * have collected the presents before AfterShow resets them for a new showing.
 */
using Fairground.Runtime;
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Gallery;

/// <summary>A window made of views: it and the presents in it move when they are told.</summary>
sealed class WindowPresents : Window
{
    static readonly Picture[] things = [Icons.Gem, Icons.Coin, Icons.Heart];

    QeltView view = null!;
    List<QeltView> presents = [];

    /// <summary>The page changes when the window is out of sight.</summary>
    public override void Close(float timeout, params object?[] parameters) => view.PlayAnimation(UIAnimationEvent.Close);

    protected override void Init()
    {
        base.Init();
        view = Get<QeltView>()!;
        view.OnAnimationCompleted.Add(OnViewCompleted);
        presents = Object.Descendant("Presents")!.GetAllBelow<QeltView>();
        presents.ForEach(present => present.OnViewEvent = OnPresentEvent);
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        view.PlayAnimation(Open);
        foreach (var present in presents)
        {
            present.State!.Opened = false;
            // Index picks the picture, so it has to lie between 0 and 2.
            present.SetWidget("Thing", things[present.Index]);
            present.PlayAnimation(Open);
            present.PlayAnimation(Custom1);
        }
    }

    void OnViewCompleted(QeltView _, UIAnimationEvent e)
    {
        if (e == UIAnimationEvent.Close)
            base.Close(-1);
    }

    static void OnPresentEvent(QeltView present, ViewEvent e)
    {
        // A present that has performed Open ignores further clicks.
        if (e != ViewEvent.Click || present.IsPerformed(ViewEvent.Open))
            return;
        present.State!.Opened = true;
        // Custom1 from AfterShow may still be running and would otherwise go on beside Click.
        present.KillAnimations();
        present.PlayAnimation(Click);
    }
}
