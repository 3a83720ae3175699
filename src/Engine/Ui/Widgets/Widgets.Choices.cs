using System.Numerics;

namespace Fairground.Engine;

// What the player sets.
partial class Widgets
{
    /// <summary>A switch with its name; the whole row can be clicked.</summary>
    public static SceneObject Toggle(string key, bool isOn = false)
    {
        var face = new SwitchFace { Track = Look.Off, OnTrack = Look.Fill, Knob = Look.Knob };
        var row = Row(key.Length > 0 ? Text(key).Left() : null, new SceneObject("Switch") { face }.Size(136, 76).AtLeast(136, 76));
        row.Add(new Toggle { IsOn = isOn });
        row.Add(new ClickSound { Sound = Look.Switch });
        row.Add(new RestingFade());
        return row.Named(key.Length > 0 ? key : "Toggle").AtLeast(136, Touchable);
    }

    /// <summary>A number that the player drags, from 0 to 1 unless its slider says something else.</summary>
    public static SceneObject Slider(string key, float value = 0)
    {
        var fill = SliderPart("Fill", Look.Fill, new Vector2(0, 0), new Vector2(0, 1));
        var handle = SliderPart("Handle", Look.Knob, new Vector2(0, 0.5f), new Vector2(0, 0.5f));
        handle.Rect!.SizeDelta = new Vector2(72, 78);
        var track = new SceneObject("Track") { new Box { Look = Look.Sunken.Box! }, fill, handle };
        (track.Rect!.AnchorMin, track.Rect.AnchorMax) = (new Vector2(0, 0.5f), new Vector2(1, 0.5f));
        track.Rect.SizeDelta = new Vector2(-72, 32);
        var slider = new SceneObject("Slider")
        {
            new Slider { Value = value, Fill = fill.Rect, Handle = handle.Rect, Haste = 30 },
            new SlideSound { Sound = Look.Slide },
            new RestingFade(),
            track,
        }.Size(400, Touchable).AtLeast(240, Touchable).Grows(2, 0);
        return key.Length == 0 ? slider : Row(Text(key).Left(), slider).Named(key);
    }

    /// <summary>Tabs of which one is chosen, the first one at first.</summary>
    public static SceneObject Tabs(params SceneObject[] tabs)
    {
        var group = new ToggleGroup();
        foreach (var tab in tabs)
            tab.Get<Toggle>()!.Group = group;
        tabs[0].Get<Toggle>()!.IsOn = true;
        return Row(tabs).Named("Tabs").With(group).With(new Box { Look = Look.Sunken.Box! }).Spaced(0).Padded(10);
    }

    /// <summary>One of several <see cref="Tabs"/>. What it belongs to is there while the tab is chosen.</summary>
    public static SceneObject Tab(string key, SceneObject? page = null)
    {
        var surface = Look.Button with { Box = Look.Button.Box! with { Radius = float.MaxValue, Lip = 8, Shadow = 8 } };
        return Pressable(new Toggle(), surface, Row(Caption(key, 38)), key)
            .With(new TabMotion { Off = Look.Sunken, On = surface, Page = page })
            .Size(240, Touchable).Grows(1, 0);
    }

    static SceneObject SliderPart(string name, BoxLook look, Vector2 anchorMin, Vector2 anchorMax)
    {
        var part = new SceneObject(name) { new Box { Look = look, IsSolid = false } };
        (part.Rect!.AnchorMin, part.Rect.AnchorMax, part.Rect.SizeDelta) = (anchorMin, anchorMax, Vector2.Zero);
        return part;
    }
}
