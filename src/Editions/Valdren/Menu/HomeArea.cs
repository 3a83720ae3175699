using System.Numerics;

namespace Fairground.Valdren;

/// <summary>Lies over a part of the home island in the menu: what stands there can be pressed.</summary>
public sealed class HomeArea : UIBase
{
    Tower? tower;

    /// <summary>Two corners, from the foot of the tower.</summary>
    public Vector2 From { get; set; }

    /// <inheritdoc cref="From"/>
    public Vector2 To { get; set; }

    /// <summary>The upper one goes with its roof.</summary>
    public bool IsAsHighAsTower { get; set; }

    internal static SceneObject Make(string name, Vector2 from, Vector2 to, bool isAsHighAsTower = false)
    {
        var area = new SceneObject(name)
        {
            new HomeArea { From = from, To = to, IsAsHighAsTower = isAsHighAsTower },
            new Button(), new ClickSound { Sound = UiLook.Current.Press },
            new Plain { Top = Color.Clear, Bottom = Color.Clear, IsSolid = true },
        };
        (area.Rect!.AnchorMin, area.Rect.AnchorMax, area.Rect.Pivot) = (Vector2.Zero, Vector2.Zero, Vector2.Zero);
        return area;
    }

    protected override void OnUpdate()
    {
        tower = tower.Alive() ?? Scenes.First<Tower>();
        if (tower is null || MainCamera is not { } camera || Object.Parent?.Rect is not { } parent)
            return;
        var floors = IsAsHighAsTower ? tower.Floors : 0;
        var low = PlaceOf(From);
        Rect.AnchoredPosition = low * parent.Size;
        Rect.SizeDelta = (PlaceOf(To + new Vector2(0, floors * TowerModel.FloorHeight)) - low) * parent.Size;

        Vector2 PlaceOf(Vector2 corner) => (Tower.Place + new Vector3(corner, 0)).From3DToUI(camera);
    }
}
