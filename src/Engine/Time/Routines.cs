namespace Fairground.Engine;

/// <summary>The waiting routines, in the order in which they began to wait.</summary>
static class Routines
{
    sealed class State
    {
        public readonly List<Routine> Frame = [];
        public readonly List<Routine> FrameEnd = [];
        public readonly List<Routine> Step = [];
    }

    static readonly PerRun<State> state = new(() => new State());

    public static void Add(Routine routine) => ListFor(routine.WaitsFor).Add(routine);

    public static void RunFrame() => Run(state.Value.Frame);

    public static void RunFrameEnd() => Run(state.Value.FrameEnd);

    public static void RunStep() => Run(state.Value.Step);

    static List<Routine> ListFor(Wait.Kind kind) => kind switch
    {
        Wait.Kind.FrameEnd => state.Value.FrameEnd,
        Wait.Kind.Step => state.Value.Step,
        _ => state.Value.Frame,
    };

    // Only those that waited when the pass began: who waits again during it has to wait for the next one.
    static void Run(List<Routine> list)
    {
        if (list.Count == 0)
            return;
        var present = Lists<Routine>.Rent();
        present.AddRange(list);
        list.Clear();
        foreach (var routine in present)
        {
            if (routine.IsRunning && !routine.TryGoOn())
                list.Add(routine);
        }
        Lists<Routine>.Return(present);
    }
}
