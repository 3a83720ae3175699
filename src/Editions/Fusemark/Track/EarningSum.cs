namespace Fairground.Fusemark;

/// <summary>Says at the end of the track what a ship has brought.</summary>
public sealed class EarningSum : UIBase
{
    public void Show(double amount)
    {
        Get<Label>()!.Text = $"+{amount.ToFormatNumber()}";
        Get<Animator>()!.Fire("Rise");
    }
}
