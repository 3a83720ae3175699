using System.Numerics;

namespace Fairground.World;

/// <summary>
/// Makes what bots do next. Those actions that each of them needs every few seconds are used again and again: whoever keeps
/// one after its end holds somebody else's. A game whose bots do other things puts a factory of its own into its scene; bots
/// reach it as <see cref="AI.Actions"/>.
/// </summary>
public class ActionsFactory : StaticBehaviour, IActionsFactory
{
    static readonly PerRun<Stack<FollowAction>> follows = new(() => []);
    static readonly PerRun<Stack<FollowPController>> chases = new(() => []);
    static readonly PerRun<Stack<SearchAction>> searches = new(() => []);

    public override StaticType StaticType => StaticType.ActionsFactory;

    /// <param name="time">Seconds; below 0 without end.</param>
    public virtual FollowAction CreateFollow(Transform target, AI ai, float time)
    {
        var action = follows.Value.TryPop(out var old) ? old : new();
        action.Init(target, ai, time);
        return action;
    }

    /// <inheritdoc cref="CreateFollow(Transform, AI, float)"/>
    public virtual FollowPController CreateFollow(PController target, AI ai, float time)
    {
        var action = chases.Value.TryPop(out var old) ? old : new();
        action.Init(target, ai, time);
        return action;
    }

    public virtual SearchAction CreateSearch(bool enemy, float time, AI ai)
    {
        var action = searches.Value.TryPop(out var old) ? old : new();
        action.Init(time, ai, enemy);
        return action;
    }

    public virtual UseAction CreateUse(AI ai, IInteractive interactive, float time) => new(time, ai, interactive);

    /// <summary>
    /// An action by its kind: the first parameter of each type counts. Null for what needs more than parameters.
    /// </summary>
    public virtual AIActionBase? Create(params object?[] parameters)
    {
        var (owner, seconds) = (parameters.Get<AI>()!, parameters.Get<float>());
        return parameters.Get<AIAction>() switch
        {
            AIAction.Rest => new RestAction(seconds, owner),
            AIAction.Movement => new MovementAction(parameters.Get<Vector3>(), seconds, owner),
            AIAction.Patrol => new PatrolAction(parameters.Get<Way>()!, owner, parameters.Int(), parameters.Get<bool>()),
            AIAction.Follow => CreateFollow(parameters.Get<Transform>()!, owner, seconds),
            AIAction.Search => CreateSearch(parameters.Get<bool>(), seconds, owner),
            _ => null,
        };
    }

    /// <summary>Takes back what is over.</summary>
    public virtual void Put(AIActionBase action)
    {
        switch (action)
        {
            case FollowAction follow: follows.Value.Push(follow); break;
            case FollowPController chase: chases.Value.Push(chase); break;
            case SearchAction search: searches.Value.Push(search); break;
        }
    }
}
