namespace Fairground.Runtime;

/// <summary>Runs routines for whoever can't run its own, or may be gone before they end: one for each sender.</summary>
public interface ICoroutines
{
    void StopStaticCoroutine(object sender);

    /// <summary>Stops the sender's earlier routine first.</summary>
    void StartStaticCoroutine(object sender, IEnumerator<Wait> routine);
}
