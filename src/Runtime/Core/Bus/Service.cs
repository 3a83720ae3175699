namespace Fairground.Runtime;

/// <summary>Remembers the service of one contract and looks again only when its object was destroyed.</summary>
static class Service<T> where T : class
{
    static readonly PerRun<T?> found = new(() => null);

    public static T? At(StaticType type) => found.Value.Alive() ?? (found.Value = StaticContainer.Get<T>(type));

    public static void Put(T? service) => found.Value = service;
}
