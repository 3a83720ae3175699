using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Between lobby and farm one looks at the plan, by the light of a torch that wanders over it.</summary>
public sealed class TorchOnPlan : Component
{
    /// <summary>The dark around the light is larger than the widest screen, wherever the light is.</summary>
    const float DarkSize = 7000;

    static readonly Picture dark = new("torch",
        "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 100 100'>"
        + """
        <radialGradient id='g' cx='50' cy='50' r='50' gradientUnits='userSpaceOnUse'>
        <stop offset='0' stop-color='#FFC870' stop-opacity='0.12'/><stop offset='0.045' stop-color='#6A5030' stop-opacity='0.2'/>
        <stop offset='0.1' stop-color='#0A1026' stop-opacity='0.86'/><stop offset='1' stop-color='#0A1026' stop-opacity='0.94'/>
        """
        + "</radialGradient><rect width='100' height='100' fill='url(#g)'/></svg>");

    /// <summary>Fills what it lies in.</summary>
    public static SceneObject Plan()
    {
        var picture = new SceneObject("Drawing") { new Image { Picture = Resources.Load<Picture>(PlanPicture.Path) } };
        picture.Rect!.Size = new Vector2(FarmPlan.Columns, FarmPlan.Rows) * 40;
        var torch = new SceneObject("Torch") { new Image { Picture = dark }, new TorchOnPlan() };
        torch.Rect!.Size = new Vector2(DarkSize);
        return new SceneObject("Plan") { picture, torch }.Filling();
    }

    protected override void OnUpdate()
    {
        var now = (float)Time.UnscaledNow;
        Object.Rect!.AnchoredPosition = new(620 * MathF.Sin(now * 0.5f), 260 * MathF.Sin(now * 0.83f + 1));
    }
}
