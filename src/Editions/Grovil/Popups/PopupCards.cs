/*
 * Builds the objects behind WindowPopups from two templates: the window with its two holders for
 * notes and its level banner, and the single note that it creates for each message. The views made
 * here only describe the animations. WindowPopups plays them, decides where a note glides to, and
 * destroys it once they complete.
 */
using System.Numerics;

namespace Fairground.Grovil;

static class PopupCards
{
    /// <summary>
    /// Notes are placed as on a sheet 2048 wide. Smaller than that, they leave the upper right corner to buttons, and the lower one
    /// of the shop to its cat.
    /// </summary>
    const float NotesScale = 0.46f, ShopNotesScale = 0.42f;

    /// <summary>
    /// How long each waits before it fades out. The window drops a note when its animation
    /// completes, so a longer NoteSeconds also keeps it longer in the window's list.
    /// </summary>
    const float BannerSeconds = 2.2f, NoteSeconds = 2;

    [Template("UI/Parts/Base/Popups")]
    static SceneObject Popups()
    {
        var (notes, shopNotes) = (Notes(NotesScale), Notes(ShopNotesScale));
        var window = new WindowPopups
        {
            Permanent = true,
            HideOnStart = false,
            EnableEsc = false,
            Notes = notes,
            ShopNotes = shopNotes,
            SoundPopup = Tones.Note,
            SoundLevelUp = Tones.LevelUp,
            ViewLevelUp = new QeltView
            {
                Superposition = Superposition.Break,
                Sets =
                {
                    new QeltAnimation(UIAnimationEvent.Open)
                        .Fade(1, 0.2f, from: 0).Fade(0, 0.3f, delay: BannerSeconds)
                        .Scale(1, 0.35f, from: 0.5f, ease: Ease.OutBack),
                },
            },
        };
        // It has alpha 0 until ShowLevelUp plays Open, and stays in place unseen, so it must let
        // the pointer through.
        var banner = new SceneObject("Level up")
        {
            window.ViewLevelUp,
            new CanvasGroup { Alpha = 0, LetsPointerThrough = true },
            new Box { Look = Plates.Open with { Radius = 60, Lip = 14 }, IsSolid = false },
            Caption("", 68).As(out Label title).Put(0, 44, 600, 90),
            Picture(Icons.Gem, 72).Put(-60, -42, 72, 72),
            Caption("", 58).As(out Label value).Put(40, -42, 140, 76),
        }.Put(0, 0, 660, 220);
        (window.TextLevelUp, window.ValueLevelUp) = (title, value);
        return new SceneObject
        {
            window,
            new Canvas { Order = Places.Order.Popups + 1 },
            notes.Stands(Spot.TopRight, new(140, 6), Spot.TopRight, new(180, 0)),
            shopNotes.Stands(Spot.BottomRight, new(202, 94), Spot.BottomRight, new(202, 94)),
            banner.Stands(Spot.Middle, new(0, 330), Spot.Middle, new(0, 200)),
        }.Filling();
    }

    /// <summary>
    /// The scale shrinks the window's columns along with the notes: 670 apart for notes 640 wide
    /// becomes about 308 and 294 at 0.46.
    /// </summary>
    static SceneObject Notes(float scale)
    {
        var notes = new SceneObject("Notes").Put(0, 0);
        notes.Transform.LocalScale = new Vector3(scale);
        return notes;
    }

    [Template("UI/Items/ItemType/ItemPopup")]
    static SceneObject Note()
    {
        var note = new ItemPopup { Icon = new Image { KeepsShape = true } };
        // The zero targets are never reached: before playing, NewPopup writes the column and
        // height into the first Move of each set, so both sets must keep one.
        var row = new SceneObject
        {
            note,
            new QeltView
            {
                Superposition = Superposition.Break,
                Sets =
                {
                    new QeltAnimation(UIAnimationEvent.Custom1)
                        .Move(Vector2.Zero, 0.3f, ease: Ease.OutBack)
                        .Fade(1, 0.2f, from: 0).Fade(0, 0.4f, delay: NoteSeconds),
                    new QeltAnimation(UIAnimationEvent.Close).Move(Vector2.Zero, 0.3f, ease: Ease.InQuad).Fade(0, 0.3f),
                },
            },
            new CanvasGroup { LetsPointerThrough = true },
            new Box { Look = UiLook.Current.Panel.Box! with { Radius = 60, Lip = 12, Shadow = 20 }, IsSolid = false },
            new SceneObject("Icon") { note.Icon }.Put(-244, 6, 120, 120),
            Text("", 64).As(out Label text).Put(66, 6, 476, 148),
        }.Put(0, 0, 640, 164);
        (text.Tint, text.Look, text.Weight) = (UiLook.Current.Ink, null, FontWeight.Bold);
        // Initialize writes the line through this reference, so it must be set before the row is
        // handed out.
        note.Text = text;
        return row;
    }
}
