namespace Fairground.Runtime;

/// <summary>
/// Names one thing in authored data. What it stands for is looked up when it is first needed, and remembered: ask
/// it every frame if you like.
/// </summary>
public class ReferenceGetter(ReferenceType referenceType, string referenceId)
{
    sealed class Found
    {
        public Data? Data;
        public ReferenceBase? Reference;
        public DataCollection? Datas;
        public ReferenceCollection? References;
    }

    // One in a static field outlives the game that it was asked in.
    readonly PerRun<Found> found = new(static () => new());

    public ReferenceGetter() : this(ReferenceType.None, "") { }

    public ReferenceType ReferenceType { get; set; } = referenceType;

    public string ReferenceId { get; set; } = referenceId;

    /// <summary>Logs whoever uses the runtime record, and each of its changes.</summary>
    public bool Debug { get; set; }

    /// <summary>The runtime record; null before the profile has it.</summary>
    public Data? Data
    {
        get
        {
            var data = found.Value.Data ??= ReferenceType.GetData<Data>(ReferenceId);
            if (Debug && data is not null)
            {
                data.DebugEnabled = true;
                Log.Info($"Data {ReferenceType} => {ReferenceId} is used!".Color("green"));
            }
            return data;
        }
    }

    /// <summary>The design record.</summary>
    public ReferenceBase? Reference => found.Value.Reference ??= ReferenceType.GetRef<ReferenceBase>(ReferenceId);

    public T? GetData<T>() where T : class => Data as T;

    public T? GetRef<T>() where T : class => Reference as T;

    public T? GetDatas<T>() where T : class => (found.Value.Datas ??= ReferenceType.GetDatas<DataCollection>()) as T;

    public T? GetRefs<T>() where T : class => (found.Value.References ??= ReferenceType.GetRefs<ReferenceCollection>()) as T;

    public override string ToString() => $"{ReferenceType} {ReferenceId}";
}
