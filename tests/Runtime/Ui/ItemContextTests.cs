/*
 * Checks how a label on the canvas follows a target in the world and fades when the target is off
 * to the side or behind. The camera stays at the origin, so the target's position alone decides
 * where the label goes.
 */
using System.Numerics;

namespace Fairground.Runtime.Tests;

public sealed class ItemContextTests : HubTest
{
    internal sealed class Eye : StaticBehaviour, IMainCamera
    {
        public Camera Camera { get; } = new();

        public override StaticType StaticType => StaticType.MainCamera;

        protected override void OnWake()
        {
            base.OnWake();
            Object.Add(Camera);
        }
    }

    /// <summary>
    /// Straight ahead gives the middle, 540. Two units aside at depth 10 shifts the label by 527.5
    /// and dims it a little; behind the camera X is again 540, and only the alpha of 0 tells the
    /// difference.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 1, 540)]
    [InlineData(2, 10, 0.874f, 1067.5f)]
    [InlineData(0, -10, 0, 540)]
    public void A_label_follows_its_target_and_fades_beside_it(float x, float z, float alpha, float screenX)
    {
        Game.Add([new Eye()]);
        var target = Game.Add(new SceneObject("target")).Transform;
        target.Position = new Vector3(x, 0, z);
        var group = new CanvasGroup();
        // With both anchors at zero the anchored position is counted from the canvas corner.
        var label = Show(new ItemContext { CanvasGroup = group, LocalOffset = default });
        (label.Rect.AnchorMin, label.Rect.AnchorMax) = (Vector2.Zero, Vector2.Zero);
        label.SetTarget(target);
        Game.Seconds(2);
        Assert.Equal(alpha, group.Alpha, 0.01f);
        Assert.Equal(screenX, label.Rect.AnchoredPosition.X, 2f);
        Assert.Equal(960, label.Rect.AnchoredPosition.Y, 2f);
        label.SetTarget(null);
        Assert.False(label.Object.Active);
    }
}
