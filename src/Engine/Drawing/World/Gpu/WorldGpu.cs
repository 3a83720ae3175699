using System.Collections.Concurrent;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>All that cameras share on the graphics card, for as long as the window is open.</summary>
sealed class WorldGpu
{
    [KeptBetweenRuns("The window stays open.")]
    static WorldGpu? current;

    readonly WorldPrograms[] byDay = [new(Quality.Low, hasLamps: false), new(Quality.High, hasLamps: false)];
    readonly WorldPrograms[] byLamplight = [new(Quality.Low, hasLamps: true), new(Quality.High, hasLamps: true)];
    readonly ConcurrentQueue<(uint Array, uint Buffer, uint Texture)> discarded = [];

    WorldGpu() => Picture = new WorldPicture(this);

    public static WorldGpu Current => current ??= new WorldGpu();

    public static bool IsOpen => current is not null;

    public WorldPicture Picture { get; }

    public SoftwareFences Fences { get; } = new();

    public WorldPrograms Programs => (Lamp.Burning.Count > 0 ? byLamplight : byDay)[(int)Display.Quality];

    /// <summary>To be called before the window closes, which takes all this along.</summary>
    public static void Close() => current = null;

    /// <summary>Callable from any thread.</summary>
    public void Discard(uint array, uint buffer, uint texture = 0) => discarded.Enqueue((array, buffer, texture));

    public void CleanUp()
    {
        while (discarded.TryDequeue(out var old))
        {
            if (old.Array != 0)
                Rlgl.UnloadVertexArray(old.Array);
            if (old.Buffer != 0)
                Rlgl.UnloadVertexBuffer(old.Buffer);
            if (old.Texture != 0)
                Rlgl.UnloadTexture(old.Texture);
        }
    }
}
