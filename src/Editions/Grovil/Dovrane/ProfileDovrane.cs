namespace Fairground.Dovrane;

/// <summary>What the player has here. It is kept under the garden's name: both faces of the game share their files' form.</summary>
public sealed class ProfileDovrane : ProfileBase
{
    readonly DataDovrane dovrane = new();

    public ProfileDovrane() => Own("grovil", dovrane);

    public override T? GetDatas<T>(ReferenceType type) where T : class =>
        type == ReferenceType.Grovil ? dovrane as T : base.GetDatas<T>(type);
}

public sealed class DataDovrane : DataCollection
{
    public override ReferenceType ReferenceType => ReferenceType.Dovrane;
}
