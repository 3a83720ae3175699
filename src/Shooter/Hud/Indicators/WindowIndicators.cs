using System.Numerics;

namespace Fairground.Shooter;

/// <summary>What stands over the units of a battle: what each hit costs, and the name of whom one looks at.</summary>
public sealed class WindowIndicators : Window
{
    /// <summary>For the numbers.</summary>
    public SceneObject? Root { get; set; }

    public override void Reaction(Message message, params object?[] parameters)
    {
        base.Reaction(message, parameters);
        if (message == Message.Hit && MainCamera?.Camera is { } camera)
        {
            var (damage, target, zone) = (parameters.Get<float>(), parameters.Get<Transform>(), parameters.Get<ColliderType>());
            UIItemType.ItemDamageContext.Create(Root ?? Object, camera, parameters.Get<Vector3>(), damage, target, zone);
        }
        else if (message == Message.HighlighlerCreated && parameters.Get<IHighlightable>() is { } somebody && !IsNamed(somebody))
        {
            UIItemType.ItemLoginContext.Create(Object, somebody, parameters.Get<bool>(), parameters.Get<IDamageHandler>());
        }
    }

    bool IsNamed(IHighlightable somebody) =>
        Object.GetAllBelow<LoginContext>(alsoInactive: true).Exists(plate => plate.Highlightable == somebody);
}
