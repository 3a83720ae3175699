namespace Fairground.Rookmere;

/// <summary>
/// Shows a reward that the player has got. The request brings a title, a name and a picture's path, each of them or empty,
/// and the reward, which speaks for itself where they are.
/// </summary>
public sealed class WindowRewardPellix : Window
{
    public CongratulationParts Parts { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        Parts.Collect?.OnPress(() => Close(-1));
    }

    protected override void AfterShow(object?[] parameters)
    {
        base.AfterShow(parameters);
        if (parameters.Get<ReferenceRewardUniversal>() is not { } reward || Payer is not { } payer)
            return;
        var (title, name, icon) = (parameters.Get<string>(), parameters.Get<string>(1), parameters.Get<string>(2));
        var times = parameters.Get<float>() is > 0 and var factor ? factor : 1;
        var picture = icon.IsNullOrEmpty() ? null : ResourcesLoader?.Load<Picture>(icon);
        Parts.Show(title.IsNullOrEmpty() ? reward.TextLeft : title, "", picture ?? reward.GetSprite(), []);
        Parts.Text?.Object.Active = true;
        Parts.Text?.ShowKey(name.IsNullOrEmpty() ? $"+{(reward.GetAmount(payer) * times).ToFormatNumber()}" : name);
    }
}
