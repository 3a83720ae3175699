namespace Fairground.Runtime;

public interface IAIDispacther
{
    /// <summary>The names that bots play under; may be empty.</summary>
    List<string> Nicks { get; }
}
