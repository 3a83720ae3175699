namespace Fairground.Valdren;

/// <summary>Somebody in a cage behind the boss's last stand: he calls for help, and is free when the boss has fallen.</summary>
public sealed class AllyValdren : BehaviourBase
{
    const float Height = 1.9f, CageHeight = 2.9f;

    /// <summary>From so far away the hero can hear him.</summary>
    const float Voice = 4.5f * Course.Place;

    const float SpeechSeconds = 2.5f;

    LevelValdren level = null!;
    SceneObject figure = null!, cage = null!;
    SayTextTypeValdren said;
    float freeFor;

    public AllyTypeValdren Type { get; init; }

    /// <summary>One place after the last one on which the boss stands.</summary>
    internal static int PlaceOn(Course course) => course.Length - 3;

    internal static SceneObject Make(AllyTypeValdren type, Course course)
    {
        var place = PlaceOn(course);
        return new("Ally", new(place * Course.Place, course.TopNear(place), 0.2f)) { new AllyValdren { Type = type } };
    }

    protected override void OnStart()
    {
        level = GetAbove<LevelValdren>()!;
        figure = Theme.Standing("Figure", AllyPictures.Of(Type), Height, -1);
        cage = Theme.Standing("Cage", AllyPictures.Cage, CageHeight).Put(new(0, 0, -0.1f));
        Object.Add([figure, cage, Theme.Shadow(2.4f)]);
    }

    protected override void OnLateUpdate()
    {
        if (level.Battle.IsWon)
            Say(SayTextTypeValdren.Thanks);
        else if (said == SayTextTypeValdren.None && Transform.Position.X - level.HeroPlace.X < Voice)
            Say(SayTextTypeValdren.SaveMe);
        if (said == SayTextTypeValdren.Thanks)
            freeFor += Time.Delta;
        Move((float)Time.Now);
    }

    // He waves behind the bars; then they fly off, and he jumps for joy.
    void Move(float time)
    {
        var joy = freeFor > 0 ? 0.7f * MathF.Abs(MathF.Sin(6 * time)) : 0;
        figure.Transform.LocalPosition = new(0, joy, 0);
        figure.Transform.LocalEulerAngles = new(0, 0, 7 * MathF.Sin(5 * time));
        cage.Transform.LocalPosition = new(0, 14 * freeFor * freeFor, -0.1f);
        cage.Transform.LocalEulerAngles = new(0, 0, 60 * freeFor);
    }

    void Say(SayTextTypeValdren text)
    {
        if (said == text)
            return;
        said = text;
        StaticType.UI.Reaction(Message.ShowEmotion, KeyOf(text), Transform, SpeechSeconds);
    }

    internal static string KeyOf(SayTextTypeValdren text) => text == SayTextTypeValdren.Thanks ? "ally_thanks" : "ally_save_me";
}
