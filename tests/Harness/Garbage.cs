namespace Fairground.Harness;

public static class Garbage
{
    /// <summary>
    /// How many bytes a deed leaves behind. Where the collector comes in between, it counts memory that nobody has used: then
    /// the deed is done once more.
    /// </summary>
    public static long Of(Action deed)
    {
        while (true)
        {
            var (collections, before) = (GC.CollectionCount(0), GC.GetAllocatedBytesForCurrentThread());
            deed();
            var left = GC.GetAllocatedBytesForCurrentThread() - before;
            if (GC.CollectionCount(0) == collections)
                return left;
        }
    }
}
