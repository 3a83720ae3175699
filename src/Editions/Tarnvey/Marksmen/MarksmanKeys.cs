/*
 * Sets what the player's input listens to and which keys stand behind it. Controls builds an
 * object whose InputController reads Buttons and Axes, while Map fills a dictionary under the
 * names of the same buttons. A new button needs its place in Buttons, and an entry in Map if it is
 * to have keys from here.
 */
using Axis = Fairground.Runtime.Axis;

namespace Fairground.Tarnvey;

/// <summary>What the player presses to steer his marksman.</summary>
static class MarksmanKeys
{
    /// <summary>
    /// Jump and Cancel are read as well, but Map leaves them alone: they keep whatever the
    /// dictionary has for them.
    /// </summary>
    static readonly ButtonKey[] Buttons =
    [
        ButtonKey.Fire1, ButtonKey.Fire2, ButtonKey.Jump, ButtonKey.Sit, ButtonKey.Use, ButtonKey.Reload, ButtonKey.Sprint,
        ButtonKey.WeaponSlot0, ButtonKey.WeaponSlot1, ButtonKey.SwitchCamera, ButtonKey.Tab, ButtonKey.Inventory, ButtonKey.Cursor,
        ButtonKey.Cancel,
    ];

    static readonly Axis[] Axes = [Axis.Horizontal, Axis.Vertical, Axis.Mouse_X, Axis.Mouse_Y, Axis.Mouse_Scroll];

    /// <summary>The mouse as it is: who aims wants no smoothing.</summary>
    public static SceneObject Controls() => new("Controls")
    {
        new InputController { ButtonsEnums = Buttons, AxisesEnums = Axes, SendAimer = false, SmoothMouseMove = false },
        new CursorController(),
        new BattleControls(),
    };

    /// <summary>
    /// Changes the caller's own dictionary: an entry of the same name is replaced as a whole, not
    /// added to.
    /// </summary>
    public static void Map(Dictionary<string, Key[]> keys)
    {
        keys[nameof(ButtonKey.Fire2)] = [Key.MouseRight, Key.GamePadLeftTrigger];
        keys[nameof(ButtonKey.Sit)] = [Key.C, Key.LeftControl, Key.GamePadEast];
        keys[nameof(ButtonKey.Use)] = [Key.E, Key.GamePadNorth];
        keys[nameof(ButtonKey.Reload)] = [Key.R, Key.GamePadWest];
        keys[nameof(ButtonKey.Sprint)] = [Key.LeftShift];
        keys[nameof(ButtonKey.WeaponSlot0)] = [Key.Digit1];
        keys[nameof(ButtonKey.WeaponSlot1)] = [Key.Digit2];
        keys[nameof(ButtonKey.SwitchCamera)] = [Key.V];
        keys[nameof(ButtonKey.Tab)] = [Key.Tab];
        keys[nameof(ButtonKey.Inventory)] = [Key.I];
        keys[nameof(ButtonKey.Cursor)] = [Key.LeftAlt];
        // With the left hand on the letters, Control is for kneeling.
        keys[nameof(ButtonKey.Fire1)] = [Key.MouseLeft, Key.GamePadRightTrigger];
    }
}
