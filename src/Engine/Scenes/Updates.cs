/*
 * Sorts components into four lists, one for each hook that can be called on them, so that a list
 * walks only classes that override its hook. Join asks HooksOf what a component's type wants and
 * hands it to the matching lists. The answer is worked out by reflection at the first component of
 * a type and then kept across runs, while the lists belong to one run.
 */
using System.Reflection;

namespace Fairground.Engine;

/// <summary>Earlier numbers first; components without one have 0.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class UpdateOrderAttribute(int order) : Attribute
{
    public int Order => order;
}

/// <summary>Who wants which hook, in the order of the frame. Hooks that a class doesn't override cost nothing.</summary>
static class Updates
{
    /// <summary>
    /// The numbers are bits in the one UpdateLists value of a component, so each list needs its own
    /// power of two. With a shared bit, joining one list would make the other turn the component
    /// away.
    /// </summary>
    public static readonly PerRun<UpdateList> Steps = new(() => new(1, static component => component.OnStep()));
    public static readonly PerRun<UpdateList> Frames = new(() => new(2, static component => component.OnUpdate()));
    public static readonly PerRun<UpdateList> Animations = new(() => new(4, static component => component.OnAnimate()));
    public static readonly PerRun<UpdateList> LateFrames = new(() => new(8, static component => component.OnLateUpdate()));

    [KeptBetweenRuns("Types don't change while the program runs.")]
    static readonly Dictionary<Type, Hooks> hooks = [];

    public static void Join(Component component)
    {
        var wanted = HooksOf(component.GetType());
        if (wanted.Step)
            Steps.Value.Join(component, wanted.Order);
        if (wanted.Frame)
            Frames.Value.Join(component, wanted.Order);
        if (wanted.Animation)
            Animations.Value.Join(component, wanted.Order);
        if (wanted.Late)
            LateFrames.Value.Join(component, wanted.Order);
    }

    static Hooks HooksOf(Type type)
    {
        if (!hooks.TryGetValue(type, out var found))
        {
            // The order is inherited: a subclass without its own attribute takes that of its base
            // class.
            found = new Hooks(
                Overrides(type, nameof(Component.OnStep)),
                Overrides(type, nameof(Component.OnUpdate)),
                Overrides(type, nameof(Component.OnAnimate)),
                Overrides(type, nameof(Component.OnLateUpdate)),
                type.GetCustomAttribute<UpdateOrderAttribute>(inherit: true)?.Order ?? 0);
            hooks.Add(type, found);
        }
        return found;
    }

    /// <summary>
    /// GetMethod finds the most derived version, so an override anywhere between Component and the
    /// type counts. The hooks must stay non-public, or the search finds nothing and the result is
    /// null.
    /// </summary>
    static bool Overrides(Type type, string hook) =>
        type.GetMethod(hook, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);

    readonly record struct Hooks(bool Step, bool Frame, bool Animation, bool Late, int Order);
}
