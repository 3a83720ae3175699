using System.Numerics;

namespace Fairground.Tarnvey;

/// <summary>
/// What the player hears of the duel itself: whom he has hit and what has hit him, the cloth on his glass and his own breath, and
/// a clock before the curtain falls.
/// </summary>
public sealed class DuelSounds : BehaviourBase, ISubscriber
{
    /// <summary>For so long the world is far away after a hit.</summary>
    const float Daze = 0.5f;

    const float SecondsOfABreath = 4.5f, SecondsToHoldIt = 0.6f;

    const int Ticks = 3;

    float hitPoints;
    double hurtAt, attackedAt;
    double breathesAt = double.PositiveInfinity;

    [NotAuthored]
    public string Description { get => Name; set => Object.Name = value; }

    public void Reaction(Message message, params object?[] parameters)
    {
        switch (message)
        {
            case Message.Hit when parameters.Get<Transform>() is not null:
                Sounds?.Play(parameters.Get<ColliderType>() == ColliderType.Head ? Tones.HeadBell : Tones.OwnShotHits);
                break;
            case Message.ParameterChanged when parameters.Get<SettingName>() == SettingName.HP:
                Feel(parameters.Get<float>());
                break;
            case Message.Explosion:
                Sounds?.Play(Tones.Blast, parameters.Get<Vector3>());
                break;
            case Message.Zoom:
                RaiseGlass(parameters.Get<bool>());
                break;
            case Message.Result when parameters.Get<BattleResult>() == BattleResult.Victory:
                Sounds?.Play(SoundId.LevelDone);
                break;
            case Message.Result when parameters.Get<BattleResult>() is BattleResult.Defeat or BattleResult.Draw:
                Sounds?.Play(SoundId.Defeat);
                break;
            case Message.Timer when parameters.Int() == (int)GamePhase.WaitingForStart && parameters.Get<float>() is > 0 and <= Ticks:
                Sounds?.Play(Tones.Clock);
                break;
        }
    }

    protected override void OnStart()
    {
        this.Hear(StaticType.UI);
        this.Hear(StaticType.Master);
    }

    protected override void OnUpdate()
    {
        Listen();
        if (Time.Now < breathesAt)
            return;
        breathesAt = Time.Now + SecondsOfABreath;
        Sounds?.Play(Tones.Breath);
    }

    /// <summary>What was meant for the player and hasn't hit him goes past his ear.</summary>
    void Listen()
    {
        if (GameManager?.Current?.Transform.Object.Get<Presence>() is not { } me || me.AttackedAt <= attackedAt)
            return;
        attackedAt = me.AttackedAt;
        if (hurtAt < attackedAt)
            Sounds?.Play(Tones.Whip);
    }

    void Feel(float left)
    {
        if (left < hitPoints)
        {
            hurtAt = Time.Now;
            Sounds?.Play(Tones.OwnHit);
            Resources.Load<SoundMixer>("Sounds/Mixer")?.Group("SFX")?.StepBack(Daze);
        }
        hitPoints = left;
    }

    void RaiseGlass(bool value)
    {
        if (value)
            Sounds?.Play(Tones.GlassUp);
        breathesAt = value ? Time.Now + SecondsToHoldIt : double.PositiveInfinity;
    }
}
