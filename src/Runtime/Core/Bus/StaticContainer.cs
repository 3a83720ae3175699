namespace Fairground.Runtime;

/// <summary>The services of the running game, one for each key. Nothing else ties them together.</summary>
public static class StaticContainer
{
    static readonly PerRun<Dictionary<StaticType, IStatic>> services = new(() => []);

    /// <summary>The later service of a key replaces the earlier; null removes it.</summary>
    public static void Set(StaticType type, IStatic? service)
    {
        if (service is null)
            services.Value.Remove(type);
        else
            services.Value[type] = service;
    }

    /// <summary>Ends a service's registration; one that has taken over its key meanwhile keeps it.</summary>
    public static void Remove(IStatic service)
    {
        if (services.Value.GetValueOrDefault(service.StaticType) == service)
            services.Value.Remove(service.StaticType);
    }

    public static IStatic? Get(StaticType type) => services.Value.GetValueOrDefault(type).Alive();

    public static T? Get<T>(StaticType type) where T : class
    {
        var service = Get(type);
        if (service is not (null or T))
            Log.Info($"Static with type {type} not initialized! Fix IT!", service);
        return service as T;
    }
}
