namespace Fairground.Runtime;

// The reward comes as a stream of coins, for which the time of the window may be too short: what is left comes at once.
public sealed partial class WindowsDailyBonus
{
    const float SecondsPerCoin = 0.01f;

    Routine? stream;
    int coinsLeft;

    protected override void AfterHide(object?[] parameters)
    {
        base.AfterHide(parameters);
        PayRest();
        Event(Message.CheckAddMoney, true);
    }

    protected override void OnDisable() => PayRest();

    void Stream(double amount)
    {
        PayRest();
        Event(Message.CheckAddMoney, amount);
        coinsLeft = (int)Math.Ceiling(Math.Clamp(amount, 0, int.MaxValue));
        stream = Run(PayCoins());
    }

    IEnumerator<Wait> PayCoins()
    {
        while (coinsLeft > 0)
        {
            Pay(1);
            yield return Wait.Seconds(SecondsPerCoin);
        }
    }

    void PayRest()
    {
        stream?.Stop();
        if (coinsLeft > 0)
            Pay(coinsLeft);
    }

    void Pay(int coins)
    {
        coinsLeft -= coins;
        StaticType.UI.Reaction(Message.AddMoney, coins, false, true, true);
    }
}
