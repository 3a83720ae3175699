using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>A straw man who has had enough of standing, and hops to and fro on his pole.</summary>
static class Hopper
{
    const float Speed = 110;

    public static SceneObject Make(Vector3[] corners)
    {
        var man = StrawMan.Make(corners[0]);
        var look = new SceneObject("Look");
        var legs = new CharacterMover { Radius = 0.3f, Height = 1.8f, Center = new(0, 0.9f, 0) };
        man.Name = "Hopper";
        man.Get<SettingsContainer>()!.Settings[SettingName.Speed] = new(Speed);
        man.Add(legs);
        man.Add(new FPController { Character = legs, Direction = look.Transform });
        var lap = new Lap { Look = look.Transform, Hops = true };
        lap.Corners.AddRange(corners);
        man.Add(lap);
        man.Add(look);
        man.Layer = Layers.Unit;
        return man;
    }
}
