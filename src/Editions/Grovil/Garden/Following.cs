namespace Fairground.Grovil;

static class Following
{
    /// <summary>
    /// Joins an event, once however often it is called: tables are initialised again when a copy from the server is taken over.
    /// </summary>
    public static void Follow(this Signal signal, Action handler)
    {
        signal.Remove(handler);
        signal.Add(handler);
    }
}
