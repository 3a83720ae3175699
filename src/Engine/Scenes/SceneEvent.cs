using System.Runtime.CompilerServices;

namespace Fairground.Engine;

/// <summary>
/// A list of calls that are made when something happens to a thing: a click, an entry. The authored ones belong
/// to the template and its copies, and come first; code adds and removes its own.
/// </summary>
public abstract class SceneEventOf<THandler, TValue> : SignalOf<THandler, TValue>, ITakesOver where THandler : Delegate
{
    List<Authored>? authored;

    /// <summary>An authored call goes to its target or, without one, to what <paramref name="Find"/> finds.</summary>
    readonly record struct Authored(Delegate Call, SceneThing? Target, Func<Component, object?>? Find);

    public bool IsEmpty => authored is null && !HasHandlers;

    void ITakesOver.TakeOver(object original, Copier copier)
    {
        if (((SceneEventOf<THandler, TValue>)original).authored is not { } calls)
            return;
        authored = new List<Authored>(calls.Count);
        foreach (var call in calls)
            authored.Add(call with { Target = copier.Reference(call.Target), Call = copier.Delegate(call.Call)! });
    }

    private protected void Author(Delegate call, SceneThing? target) =>
        (authored ??= []).Add(new Authored(call, target, null));

    private protected void AuthorAbove<T>(Delegate call) where T : class =>
        (authored ??= []).Add(new Authored(call, null, static owner => owner.GetAbove<T>()));

    private protected void RaiseAll(Component owner, TValue value)
    {
        for (var i = 0; i < authored?.Count; i++)
            CallAuthored(authored[i], owner, value);
        CallHandlers(value, owner);
    }

    private protected abstract void Call(Delegate authored, object target, TValue value);

    void CallAuthored(in Authored call, Component owner, TValue value)
    {
        try
        {
            if ((call.Find is null ? call.Target.Alive() : call.Find(owner)) is { } target)
                Call(call.Call, target, value);
            else if (call.Find is not null)
                Log.Error($"Nothing above {owner} takes its call: hang it below the component that should.", owner);
        }
        catch (Exception e)
        {
            Log.Exception(e, owner);
        }
    }
}

/// <inheritdoc/>
public sealed class SceneEvent : SceneEventOf<Action, ValueTuple>
{
    /// <summary>Calls the nearest component of that kind above the owner, found when it happens.</summary>
    public void Runs<T>(Action<T> call) where T : class => AuthorAbove<T>(call);

    /// <summary>Calls a thing of the same tree; a copy calls its own.</summary>
    public void Calls<T>(T target, Action<T> call) where T : SceneThing => Author(call, target);

    public void Raise(Component owner) => RaiseAll(owner, default);

    private protected override void Call(Action handler, ValueTuple value) => handler();

    // An action that takes one kind of thing can be called with any object of that kind.
    private protected override void Call(Delegate authored, object target, ValueTuple value) =>
        Unsafe.As<Action<object>>(authored)(target);
}

/// <inheritdoc/>
public sealed class SceneEvent<TValue> : SceneEventOf<Action<TValue>, TValue>
{
    /// <inheritdoc cref="SceneEvent.Runs"/>
    public void Runs<T>(Action<T, TValue> call) where T : class => AuthorAbove<T>(call);

    /// <inheritdoc cref="SceneEvent.Calls"/>
    public void Calls<T>(T target, Action<T, TValue> call) where T : SceneThing => Author(call, target);

    public void Raise(Component owner, TValue value) => RaiseAll(owner, value);

    private protected override void Call(Action<TValue> handler, TValue value) => handler(value);

    private protected override void Call(Delegate authored, object target, TValue value) =>
        Unsafe.As<Action<object, TValue>>(authored)(target, value);
}
