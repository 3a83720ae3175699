using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Fairground.Engine;

/// <summary>The loudspeakers. They open in the background; until then, and without any, the game plays in silence.</summary>
public sealed class SoundDevice : IDisposable
{
    /// <summary>A sound server that went away before the game, or hangs, never answers: the window would stand there for ever.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(1);

    readonly Task opening;

    SoundDevice() => opening = Task.Run(Begin);

    public static SoundDevice Open()
    {
        var device = new SoundDevice();
        Game.PauseChanged.Add(Rest);
        return device;
    }

    public void Dispose() => Task.Run(Close).Wait(patience);

    void Close()
    {
        opening.Wait();
        Audio.IsHeard = false;
        Audio.Voices = null;
        if (Raylib.IsAudioDeviceReady())
            Raylib.CloseAudioDevice();
    }

    static unsafe void Begin()
    {
        AlsaNoise.Silence();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Warning("No sound device was found: the game plays in silence.");
            Audio.IsHeard = false;
            return;
        }
        Audio.Voices = new Voices();
        var stream = Raylib.LoadAudioStream(Synth.Rate, sampleSize: 32, channels: 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    static void Rest(bool paused)
    {
        if (Audio.Voices is { } voices)
            voices.IsResting = paused;
    }

    // Runs on the device's own thread, where nothing may wait and nothing may be thrown.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static unsafe void Fill(void* buffer, uint frames)
    {
        var stereo = new Span<float>(buffer, (int)frames * 2);
        try
        {
            if (Audio.Voices is { } voices)
                voices.Mix(stereo);
            else
                stereo.Clear();
        }
        catch (Exception e)
        {
            stereo.Clear();
            Audio.Voices = null;
            Log.Exception(e);
        }
    }
}
