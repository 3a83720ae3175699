using System.Numerics;

namespace Fairground.Runtime;

/// <summary>The end of every chain: plays a sound of the library.</summary>
public sealed class SoundNodeSource : SoundNodeBase
{
    public int SoundId { get; set; } = -1;

    public override List<SoundSource>? Play(Vector3 position)
    {
        if (SoundId == -1)
        {
            Log.Error($"The sound id of '{Name}' is -1!".Color("magenta"), this);
            return null;
        }
        Sources ??= [];
        Sources.RemoveAll(IsOver);
        if (BehaviourBase.Sounds?.Play(SoundId, position) is not { } source)
            return [];
        // Whether it goes on is for the nodes above to say, not for the mixer's settings.
        source.Loops = false;
        Sources.Add(source);
        return [source];
    }

    public override void UpdateParameter(string id, float value) { }
}
