namespace Fairground.Runtime;

/// <summary>
/// The profile of a game with departments. They have no file of their own and live in whole profiles only: after an
/// ordinary start there are none. A game that begins with them takes over its own, <c>Deserealize(Serialize())</c>.
/// No game uses it yet.
/// </summary>
public sealed class ProfileCommon : ProfileBase
{
    const string Key = "departments";

    public DataDepartments? Departments { get; private set; }

    [NotAuthored]
    public override string Description { get => $"[StaticPattern] {Name}"; set => base.Description = value; }

    public override T? GetDatas<T>(ReferenceType type) where T : class =>
        type == ReferenceType.Department ? Departments as T : base.GetDatas<T>(type);

    public override void Deserealize(Dictionary<string, object?> data)
    {
        base.Deserealize(data);
        Departments ??= new DataDepartments();
        Departments.Load(Key, data);
        TellLoaded(Resources, Departments);
    }

    public override Dictionary<string, object?> Serialize() => Departments?.Reference is null
        ? base.Serialize()
        : base.Serialize().With(Key, Departments.Serialize());
}
