/*
 * Turns changes in a unit's hit points into a flash, sparks, a camera jolt and a row of hearts.
 * OnWake builds the hearts and sparks, and OnStart subscribes to the SimpleHPSystem below. Feel
 * answers a blow with all the signs, whereas Count only shows the hearts. Both routines are kept
 * in fields, so that a new blow stops the running one before it starts its own.
 */
namespace Fairground.Noxhall;

/// <summary>Lets a blow be felt by both: he lights up, sparks fly, the picture jolts, and hearts say how much he still bears.</summary>
public sealed class BlowSigns : BehaviourBase
{
    const int Hearts = 2;
    const float FlashSeconds = 0.12f, HeartSeconds = 2.5f, Above = 3f, Apart = 0.42f;

    static readonly Color white = new(3, 3, 3), lost = new(0.25f, 0.28f, 0.4f);

    readonly List<SpriteDrawer> hearts = [];
    SceneObject row = null!;
    Particles sparks = null!;
    Routine? flash, telling;

    protected override void OnWake()
    {
        row = new SceneObject("Hearts", new(0, Above, 0));
        for (var i = 0; i < Hearts; i++)
        {
            var heart = new SpriteDrawer { Picture = Icons.Heart, Height = 0.4f, FacesCamera = true, Order = 5 };
            hearts.Add(heart);
            // Centres the row on the unit: with 2 hearts the offsets are -0.21 and 0.21.
            row.Add(new SceneObject("Heart", new((i - (Hearts - 1) / 2f) * Apart, 0, 0)) { heart });
        }
        row.Active = false;
        var burst = FarmEffects.Sparks(new(0, 1.2f, 0));
        sparks = burst.Get<Particles>()!;
        Object.Add([row, burst]);
    }

    protected override void OnStart()
    {
        if (GetBelow<SimpleHPSystem>() is not { } life)
            return;
        // Also when he gets up, or is whole again.
        life.OnChangeHPCallback += hp => Count(hp.Percent);
        life.OnChangeHPPercentCallback += Feel;
        // The blow that brings him down raises the death callback and not the percent one, so it
        // is passed on here as 0.
        life.OnDeathCallback += () => Feel(0);
    }

    void Feel(float left)
    {
        sparks.Play();
        // The hunter's blow, or one at the player himself.
        if (GameManager?.Me is { Team: not 0 } || Get<UnitAnimatorController>() is { IsMine: true })
            MainCamera?.Camera.Shake(left > 0 ? 0.8f : 1.4f, 0.3f);
        flash?.Stop();
        flash = Run(LightUp());
        Count(left);
    }

    void Count(float left)
    {
        telling?.Stop();
        // Rounds up, so that whoever has anything left keeps a heart: 0.6 lights 2, 0.5 lights 1
        // and 0 none.
        telling = Run(Tell((int)MathF.Ceiling(left * Hearts)));
    }

    IEnumerator<Wait> LightUp()
    {
        var body = Object.Child("Model")?.GetAllBelow<MeshDrawer>() ?? [];
        foreach (var part in body)
            part.Tint = white;
        yield return Wait.Seconds(FlashSeconds);
        foreach (var part in body)
            part.Tint = Color.White;
    }

    IEnumerator<Wait> Tell(int left)
    {
        foreach (var (number, heart) in hearts.Index())
            heart.Tint = number < left ? Color.White : lost;
        row.Active = true;
        yield return Wait.Seconds(HeartSeconds);
        row.Active = false;
    }
}
