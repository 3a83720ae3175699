/*
 * Builds in code the corner of a match that holds the abilities, and the items for single
 * abilities. Corner places an AbilityRows, which fills itself with Button and Badge items once
 * there is a unit; Cell is the item for menus. Button and Badge share Face, which sets the icon,
 * the counter and the animations that ItemAbilityBattle and its heirs play.
 */
using static Fairground.Runtime.UIAnimationEvent;

namespace Fairground.Noxhall;

static class AbilityCards
{
    const float Size = 156, Small = 104;

    [Template("UI/Parts/Battle/Abilities")]
    static SceneObject Corner()
    {
        var row = Row().Named("Abilities").With(new AbilityRows());
        var enabler = new PageEnabler { HideOnStart = false, Pages = { Page.Battle, Page.GameMode } };
        enabler.Pages.AddRange(GameLooks.Pages);
        return new SceneObject { enabler, Edges(row.At(Spot.BottomRight)) }.Filling();
    }

    [Template("UI/Items/ItemType/ItemAbility")]
    static SceneObject Button()
    {
        // The ring is handed over twice: as BgFill it shows the cooldown, and in
        // SituateColoredImages it trades its amber for the colour of the side once the unit is
        // there.
        var ring = new RingGauge { Track = GameLooks.Deep, Fill = Theme.Amber, Glides = false };
        var item = new ItemAbilityNoxhall { Button = new Button(), BgFill = ring, SituateColoredImages = { ring } };
        var face = Face(item, Size, ring).With(item.Button);
        // Shares the middle with the counter. They do not collide: in a match this label is
        // switched off, elsewhere the counter is empty.
        face.Add(Caption("", Size * 0.4f).As(out Label level).At(Spot.Middle));
        item.Level = level;
        return face;
    }

    /// <summary>
    /// Has neither ring nor button, as a passive ability is not used by hand.
    /// </summary>
    [Template("UI/Items/ItemType/ItemAbilityPassive")]
    static SceneObject Badge() => Face(new ItemAbilityPassiveNoxhall(), Small, null);

    [Template("UI/Items/ItemType/ItemAbilityMenu")]
    static SceneObject Cell()
    {
        var item = new ItemAbilityMenuNoxhall { Button = new Button() };
        // The picture stays empty until Initialize knows the ability.
        var icon = Picture(null, 72).As(out Image image).At(Spot.Middle);
        var locked = Row(Picture(Icons.Lock, 30), Caption("", 32).As(out Label level)).Spaced(2).At(Spot.Bottom, 0, -4);
        (item.Icon, item.Locked, item.Level) = (image, locked, level);
        return new SceneObject("Ability")
        {
            item, item.Button,
            new QeltView { Sets = { new QeltAnimation(Open).Scale(1, 0.2f, from: 0.7f, ease: Ease.OutBack) } },
            new Box { Look = GameLooks.Plate with { Radius = 22, Shadow = 4 } },
            icon, locked,
        }.Size(108, 108).AtLeast(84, 84);
    }

    static SceneObject Face(ItemAbilityBattle item, float size, RingGauge? ring)
    {
        var icon = Picture(null, size * 0.5f).As(out Image image).At(Spot.Middle);
        var count = Caption("", size * 0.34f).As(out Label label).At(Spot.Middle);
        (item.Icon, item.TextCounter) = (image, label);
        // Open marks an ability that is ready, Enable and Disable whether it is available, Custom1
        // a changed counter. The items play them by these names, so a set removed here leaves its
        // call without a picture.
        var view = new QeltView
        {
            Superposition = Superposition.Break,
            Sets =
            {
                new QeltAnimation(Open).Fade(1, 0.1f).Scale(1, 0.3f, from: 1.15f, ease: Ease.OutBack),
                new QeltAnimation(Enable).Fade(1, 0.15f),
                new QeltAnimation(Disable).Fade(0.45f, 0.15f),
                new QeltAnimation(Custom1).Scale(1, 0.2f, from: 1.2f),
            },
        };
        var face = new SceneObject("Ability") { item, view, new CanvasGroup(), new Box { Look = GameLooks.Disc } };
        if (ring is not null)
            face.Add(new SceneObject("Ring") { ring }.Filling(4));
        face.Add(icon);
        face.Add(count);
        return face.Size(size, size).AtLeast(size, size);
    }
}
