namespace Fairground.Shooter;

/// <inheritdoc cref="IImpactFactory"/>
public sealed class ImpactFactory : StaticBehaviour, IImpactFactory
{
    public override StaticType StaticType => StaticType.ImpactFactory;

    /// <param name="parameters">Its kind and its numbers; then, where the kind asks for them, seconds and how often.</param>
    public IImpact? CreateImpact(params object?[] parameters)
    {
        var (delta, timer) = (parameters.Get<Settings>() ?? new(), parameters.Get<float>());
        IImpact? impact = parameters.Get<ImpactType>() switch
        {
            ImpactType.Permanent => new PermanentChanger(delta),
            ImpactType.Periodic => new PeriodicChanger(delta, timer, parameters.Int()),
            ImpactType.Timer => new TimerChanger(delta, timer),
            _ => null,
        };
        if (impact is not null)
            Log.Info($"Created impact: [{impact}]", this);
        return impact;
    }
}
