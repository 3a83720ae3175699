namespace Fairground.World;

/// <summary>A unit as another machine sees it.</summary>
public interface ISync
{
    bool IsLocal { get; }

    bool IsMine { get; }

    int ViewID { get; }

    string NickName { get; }

    int Team { get; }
}
