/*
 * Shows the feature that comes with the request and then marks it through SetShow; without a
 * feature it leaves the parts as they are.
 */
namespace Fairground.Rookmere;

/// <summary>Something has opened to the player. No game uses it yet.</summary>
public sealed class WindowNewFeaturePellix : Window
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
        if (parameters.Get<DataFeature>() is not { } feature)
            return;
        var (name, icon) = (parameters.Get<string>(1), parameters.Get<string>(2));
        // A picture's path in the request goes before the feature's own sprite, just as a given
        // name goes before its name.
        var picture = icon.IsNullOrEmpty() ? feature.Reference?.GetSprite() : ResourcesLoader?.Load<Picture>(icon);
        Parts.Show("feature_title", name.IsNullOrEmpty() ? feature.Reference?.Name ?? "" : name, picture, []);
        feature.SetShow();
    }
}
