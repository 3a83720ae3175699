using System.Numerics;

namespace Fairground.Noxhall;

/// <summary>Small games stand over a thing of the farm, as far as the screen has room there, and the match goes on after them.</summary>
static class MiniGameArea
{
    const float Below = 58, Margin = 24;

    /// <summary>A game that has gone by itself leaves its page too: the match's keys and music wait for their own.</summary>
    public static void LeadBack(this Window window)
    {
        if (BehaviourBase.UI is { CurrentPage: var page } && window.Pages.Contains(page))
            StaticType.UI.Reaction(Message.RequestPage, Page.GameMode);
    }

    /// <param name="area">The window, with which the panel's place is measured from the lower left corner.</param>
    public static void Follow(this RectTransform panel, Vector3 point, RectTransform area, float below = Below)
    {
        if (BehaviourBase.MainCamera is not { } camera)
            return;
        var (room, half) = (area.Size, panel.Size / 2 + new Vector2(Margin));
        var place = point.From3DToUI(camera) * room - new Vector2(0, below);
        panel.AnchoredPosition = Vector2.Max(Vector2.Min(place, room - half), half);
    }
}
