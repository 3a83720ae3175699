using System.Numerics;

namespace Fairground.Dovrane;

/// <summary>Lies behind the menu and says how its backdrop looks.</summary>
public sealed class WindowBackgroundDovrane : WindowDovrane
{
    public ItemFundo? ItemFundo { get; set; }

    protected override void OnStart()
    {
        base.OnStart();
        ShowFundo();
    }

    void ShowFundo() => ItemFundo?.Initialize(new QeltParams()
        .Add(ItemFundo.Mode.Wires)
        .AddByID("ColorBgr", Color.Hex(0x00497E))
        .AddByID("ColorGradBack", Color.Black.WithAlpha(70 / 255f))
        .AddByID("ColorGradFront", Color.Black.WithAlpha(70 / 255f))
        .AddByID("ColorMain", Color.Black)
        .AddByID("CustomSize", new Vector2(4, 0)));
}

static class Fundo
{
    [Template("UI/Parts/Base/Background")]
    static SceneObject Window()
    {
        var ground = new Plain();
        var item = new ItemFundo { Background = ground, GradientBackParent = Layer("Back"), SquaresParent = Layer("Tiles"), GradientFrontParent = Layer("Front") };
        var fundo = new SceneObject("Fundo") { item, ground, item.GradientBackParent, item.SquaresParent, item.GradientFrontParent }.Filling();
        return new SceneObject
        {
            new WindowBackgroundDovrane { HideOnStart = false, EnableEsc = false, AlignToScreenSize = true, ItemFundo = item },
            fundo,
        }.Filling();
    }

    static SceneObject Layer(string name) => new SceneObject(name).Filling();
}
