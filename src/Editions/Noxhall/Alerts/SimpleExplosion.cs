namespace Fairground.Noxhall;

/// <summary>A thing that bangs when whoever mends it makes a mistake.</summary>
public sealed class SimpleExplosion : SimpleAlert
{
    IInteractiveProcessor? work;

    public SimpleExplosion() => (Text, MyText, Icon) = ("alert.explosion.text", "alert.explosion.text.my", "alerts.explosion.icon");

    public override AlertSource Source => AlertSource.Explosion;

    public override bool Check() => work is { Completed: false, Available: true } && work.IsBeingUsed(null) && base.Check();

    protected override void OnStart()
    {
        base.OnStart();
        work = Get<IInteractiveProcessor>();
        work?.OnMiniGameInteractCallback += (worker, success) =>
        {
            if (success)
                return;
            IsMine = worker is { IsMine: true };
            Alert(0);
            IsMine = false;
        };
        // It is heard far away when it runs again, and everybody has been told what that was.
        work?.OnComplete += _ =>
        {
            Text = "";
            Alert(0);
        };
    }
}
