using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>
/// The settings screen of games that have the <see cref="Options"/> service. Such a game puts it among its windows and
/// names the groups that it has options for, the game's own first. A button that opens it sends
/// <see cref="Message.ToSettings"/>.
/// </summary>
public static class OptionsCard
{
    /// <summary>Room for the longest group, so that the card keeps its size.</summary>
    const float GroupHeight = 540;

    public static SceneObject Of(params OptionsGroupType[] groups)
    {
        var pages = groups.Select(Group).ToArray();
        pages[0].Get<SettingGroup>()!.IsFirst = true;
        var card = Card(960, 0,
            Title("options_title"),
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
        var rows = Column().Grows(1, 0);
        var group = Column(
            type == OptionsGroupType.About ? Name() : null,
            rows,
            type == OptionsGroupType.Game ? Language() : null).Filling();
        group.Get<ContentFitter>()!.Enabled = false;
        group.Get<VerticalLayout>()!.Align = new(0.5f, 1);
        return group.Named($"{type}").With(new SettingGroup { Type = type, ItemContainer = rows });
    }

    static SceneObject Name()
    {
        var name = Caption("", 110).As(out Label label);
        label.Text = Edition.TitleInPlay;
        return name;
    }

    static SceneObject Language() =>
        Button("language_title", Icons.Globe).With(new UIButtonSetPage { Page = Page.Language, SendLastPage = true });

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
