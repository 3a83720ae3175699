/*
 * Downloads a file into memory piece by piece, so that the size limit and the progress both go by
 * what has arrived so far. Failures reach the caller as exceptions.
 */
namespace Fairground.Engine;

/// <summary>Fetches files from the web, over https only.</summary>
public static class WebFile
{
    const int LargestFile = 512 << 20;

    /// <summary>The progress, from 0 to 1, is told on another thread.</summary>
    public static async Task<byte[]> Fetch(string address, Action<float> progress)
    {
        if (!address.StartsWith("https://", StringComparison.OrdinalIgnoreCase))
            throw new IOException("Files come from addresses that begin with https:// only.");
        using var client = new HttpClient();
        // Returns once the headers are there; by default the whole body would be buffered before
        // the loop could count it.
        using var answer = await client.GetAsync(address, HttpCompletionOption.ResponseHeadersRead);
        answer.EnsureSuccessStatusCode();
        using var stream = await answer.Content.ReadAsStreamAsync();
        using var file = new MemoryStream();
        var part = new byte[1 << 16];
        for (int count; (count = await stream.ReadAsync(part)) > 0;)
        {
            file.Write(part, 0, count);
            if (file.Length > LargestFile)
                throw new IOException("The file is too large.");
            // Without a stated length this is 1 from the first piece on; with 262144 stated, 65536
            // bytes give 0.25.
            progress(file.Length / (float)Math.Max(file.Length, answer.Content.Headers.ContentLength ?? 0));
        }
        return file.ToArray();
    }
}
