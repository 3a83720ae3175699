using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>
/// The settings screen of games that have the <see cref="Options"/> service. Such a game puts it among its windows and
/// names the groups that it has options for: the first one is open at the beginning. A button that opens it sends
/// <see cref="Message.ToSettings"/>.
/// </summary>
public static class OptionsCards
{
    /// <summary>Room for four rows, so that the card keeps its size. Further ones can be scrolled to.</summary>
    const float GroupHeight = 540;

    public static SceneObject Of(params OptionsGroupType[] groups)
    {
        var pages = groups.Select(Group).ToArray();
        pages[0].Get<SettingGroup>()!.IsFirst = true;
        var card = Card(960, 0,
            Title("options_title").AtMost(620, -1),
            Language(),
            Tabs([.. pages.Select(Tab)]),
            new SceneObject("Groups") { pages }.Size(864, GroupHeight),
            Row(
                Button("options_cancel").Tells(Message.OptionCancel),
                MainButton("options_ok").Tells(Message.OptionOk)));
        return new()
        {
            new WindowSettings { Pages = { Page.Settings } },
            new Canvas { Order = CanvasOrder.Questions },
            card,
        };
    }

    static SceneObject Group(OptionsGroupType type)
    {
        var list = List();
        var group = Column(type == OptionsGroupType.About ? Name() : null, list).Filling();
        group.Get<ContentFitter>()!.Enabled = false;
        group.Get<VerticalLayout>()!.Align = new(0.5f, 1);
        return group.Named($"{type}").With(new SettingGroup { Type = type, ItemContainer = list.Get<ScrollView>()!.Content!.Object });
    }

    static SceneObject Name()
    {
        var name = Caption("", 110).As(out Label label);
        label.Text = Edition.TitleInPlay;
        return name;
    }

    // At its corner it is found by those who can't read a word of the rest.
    static SceneObject Language() => IconButton(Icons.Globe).Named("language_title")
        .Opens(Page.Language).At(Spot.TopLeft, 20, -20);

    static SceneObject Tab(SceneObject page)
    {
        var tab = Widgets.Tab($"options_{page.Name}").As(out Toggle toggle);
        toggle.Changed.Calls(page.Get<SettingGroup>()!, static (group, isChosen) =>
        {
            if (isChosen)
                group.Click();
        });
        return tab;
    }
}
