using Axis = Fairground.Runtime.Axis;

namespace Fairground.Rookmere;

/// <summary>What the player sees the city with, and what he steers with.</summary>
static class CityView
{
    /// <summary>The camera above the battle, and the one for the menu's map.</summary>
    public static SceneObject Cameras()
    {
        var (eye, rig) = (new Camera { Near = 1, Far = 400 }, new SceneObject("Rig"));
        var menu = new Camera { Near = 1, Far = 400, Background = new(Color.Hex(0x7CC8F5), Color.Hex(0xCFEAF7)) };
        // The player hears with his own ears, and not from up there.
        rig.Add(new SoundListener());
        rig.Add(new SceneObject("Pivot") { new SceneObject("Camera") { eye } });
        return new("Cameras")
        {
            new TopDownCamera
            {
                Rig = rig.Transform,
                Camera = eye,
                MenuCamera = menu,
                MenuPose = MenuMap.Group,
                UprightMenuPose = MenuMap.UprightGroup,
                MapPose = MenuMap.Table,
                GaragePose = MenuMap.Garage,
                UprightGaragePose = (new(9.2f, 8.8f, -20.5f), new(15, 0, 0)),
                ShopPose = (new(2.7f, 2.9f, -8.5f), new(9, 0, 0)),
                UprightShopPose = (new(0, 3.9f, -12.7f), new(20.5f, 0, 0)),
            },
            rig,
            new SceneObject("SeeThrough") { new Transparenter { Origin = eye.Transform } },
            new SceneObject("MenuCamera", MenuMap.Group.Position) { menu },
        };
    }

    public static SceneObject Controls() => new("Controls")
    {
        new CityControls(),
        new InputController
        {
            ButtonsEnums = [ButtonKey.Space],
            AxisesEnums = [Axis.Horizontal, Axis.Vertical, Axis.HorizontalAim, Axis.VerticalAim],
            AxisAsDictionary = true,
            SendAimer = false,
        },
    };
}
