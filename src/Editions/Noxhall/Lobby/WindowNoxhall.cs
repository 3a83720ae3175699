namespace Fairground.Noxhall;

/// <summary>A window that moves as its view says.</summary>
public abstract class WindowNoxhall : Window
{
    protected QeltView? View { get; private set; }

    protected override void Init()
    {
        base.Init();
        View = Get<QeltView>();
        if (View is null)
            Log.Error("WindowNoxhall doesn't have QeltView component attached to it", this);
    }
}
