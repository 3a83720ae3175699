using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>The sun flashes in the glass of a bot who aims. Whoever watches out has time to duck.</summary>
public sealed class Glint : Component
{
    const float Reach = 0.5f, Haste = 11, Smallest = 0.6f;

    /// <summary>Of the height of the picture, however far he is: one has to see it with the bare eye.</summary>
    const float Part = 0.045f;

    static readonly Picture star = new Sketch()
        .Flat(Sketch.Circle(50, 50, 14), 0xFFF6D0, 0.8f)
        .Flat(Sketch.Star(50, 50, 49, 7, 4), 0xFFFFFF)
        .ToPicture("glint");

    readonly SceneObject flash = new("Glint") { new SpriteDrawer { Picture = star, FacesCamera = true } };

    AIMarksman? Brain => field ??= Get<AIMarksman>();

    Presence? Presence => field ??= Get<Presence>();

    protected override void OnStart()
    {
        flash.Active = false;
        Object.Add(flash);
    }

    protected override void OnUpdate()
    {
        var isAiming = Brain is { IsAiming: true };
        flash.Active = isAiming;
        if (!isAiming || Presence is not { } somebody)
            return;
        flash.Transform.Position = somebody.Eyes + Reach * Transform.Forward;
        flash.Transform.LocalScale = new(
            SizeAt(flash.Transform.Position) * (0.55f + 0.45f * MathF.Abs(MathF.Sin((float)Time.Now * Haste))));
    }

    static float SizeAt(Vector3 place) => BehaviourBase.MainCamera?.Camera is { } camera
        ? MathF.Max(
            Smallest, Part * 2 * Vector3.Distance(camera.Transform.Position, place) * MathF.Tan(float.DegreesToRadians(camera.Angle / 2)))
        : Smallest;
}
