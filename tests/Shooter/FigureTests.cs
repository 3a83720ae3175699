/*
 * Checks what animators are told: aim angles, the weapon held, and clips started after a delay;
 * one more test covers which renderers a MaterialsContainer collects. Each test builds a small
 * scene, sends messages straight to the component and reads the animator's parameters or state.
 */
using System.Numerics;

namespace Fairground.Shooter.Tests;

public sealed class FigureTests : IDisposable
{
    readonly Yard yard = new();

    public void Dispose() => yard.Dispose();

    [Theory]
    [InlineData(60, false, 60, true, 0)]
    [InlineData(90, false, 90, false, 0)]
    [InlineData(60, true, 60, true, 1)]
    public void A_figure_looks_aside_and_turns_only_when_it_moves(float aside, bool moves, float horizontal, bool looksUp, float turned)
    {
        var (animator, life) = (new Animator(), new HitPointsSystem());
        var system = new AnimatorSystem { Animator = animator, HitPointsSystem = life };
        var figure = yard.Game.Add(new SceneObject("figure") { new SettingsContainer(), new SimpleNetPlayer(), life, animator, system });
        yard.Game.Frames(1);
        // InputMagnitude is what tells a moving figure from a standing one, so it is set before
        // the aim arrives.
        animator.Set("InputMagnitude", moves ? 1 : 0);
        var way = Vector3.Transform(Vector3.UnitZ, Angles.FromEuler(0, aside, 0));
        // The point is 10 away and 5 up, so it always calls for an upward look, yet at 90 degrees
        // aside the vertical angle must stay 0. No frame passes before the checks: angles and turn
        // have to be set within this call.
        system.Reaction(Message.Aiming, 10 * way + 5 * Vector3.UnitY);
        Assert.Equal(horizontal, animator.Get("HorAimAngle"), 5f);
        Assert.Equal(looksUp, animator.Get("VerAimAngle") != 0);
        Assert.Equal(turned, MathF.Sign(figure.Transform.EulerAngles.Y));
    }

    [Fact]
    public void An_animator_learns_of_the_last_weapon_as_soon_as_it_can()
    {
        var (animator, switcher) = (new Animator(), new AnimatorSwitcher());
        var hands = new SceneObject("hands") { new SceneObject("model") { animator } };
        hands.Add(switcher);
        yard.Game.Add(hands);
        // With the animator off the messages cannot be passed on and the parameter stays 0. Once
        // it is on, the Shotgun must arrive: it replaced the Rifle, and the None that came after
        // it does not count as a weapon.
        animator.Enabled = false;
        switcher.Init(Message.WeaponUsed, "Held");
        switcher.Reaction(Message.WeaponUsed, WeaponClass.Rifle);
        switcher.Reaction(Message.WeaponUsed, WeaponClass.Shotgun);
        switcher.Reaction(Message.WeaponUsed, WeaponClass.None);
        yard.Game.Frames(5);
        Assert.Equal(0, animator.Get("Held"));
        animator.Enabled = true;
        yard.Game.Frames(3);
        Assert.Equal((int)WeaponClass.Shotgun, animator.Get("Held"));
    }

    [Fact]
    public void Hands_play_a_clip_for_each_reload_a_moment_later()
    {
        var animator = new Animator { States = { new AnimatorState("rest"), new AnimatorState("load") } };
        var hands = new HandsAnimation
        {
            Clips =
            {
                new() { Type = HandsAnimationType.Idle, Clips = ["rest"] },
                new() { Type = HandsAnimationType.Reload, Clips = ["load"] },
            },
        };
        yard.Game.Add(new SceneObject("weapon") { animator, hands });
        hands.Init();
        yard.Game.Frames(1);
        Assert.True(animator.IsIn("rest"));
        hands.Reaction(Message.AnimationRequest, AnimationType.Reload, true);
        // The clip must start between 0.2 and 0.3 seconds after the request, so the state is read
        // on both sides of that moment.
        yard.Game.Seconds(0.2);
        Assert.True(animator.IsIn("rest"));
        yard.Game.Seconds(0.1);
        Assert.True(animator.IsIn("load"));
    }

    [Fact]
    public void All_materials_of_a_thing_are_found_but_shadows_and_those_that_are_to_stay()
    {
        var all = new MaterialsContainer();
        yard.Game.Add(new SceneObject("house")
        {
            all,
            new SceneObject("wall") { new MeshDrawer() },
            new SceneObject("roof") { Tag = "IgnoreMaterials" },
            new SceneObject("Shadow") { new MeshDrawer() },
            new SceneObject("smoke") { new Particles() },
        });
        // The object named Shadow has a drawer just like the wall and is still left out. The list
        // and the dictionary must hold the same material instance, not equal copies.
        Assert.Equal(["wall"], all.Renderers.Select(part => part.Name));
        Assert.Same(all.Materials[0], all.MaterialsDict.Values.Single());
    }
}
