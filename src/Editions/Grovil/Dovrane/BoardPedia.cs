using System.Diagnostics.CodeAnalysis;

namespace Fairground.Dovrane;

/// <summary>Knows the board: what it is, and what stands on each of its tiles.</summary>
public sealed class BoardPedia : QeltPedia
{
    public const string FirstPage = "board";

    /// <summary>The pages of tiles have their names; the first one leads to all of them.</summary>
    public override bool GetPediaItem(string id, [NotNullWhen(true)] out QeltTextBoxPage? res)
    {
        res = id == FirstPage ? First : Enum.TryParse<DovraneMenu>(id, out var menu) && menu != DovraneMenu.None ? PageOf(menu) : null;
        return res is not null;
    }

    static QeltTextBoxPage First => new()
    {
        ID = FirstPage,
        Title = "board_title".Translate(),
        Text = string.Format("board_text".Translate(), [.. Enum.GetValues<DovraneMenu>().Skip(1).Select(LinkTo)]),
    };

    static PicturePage PageOf(DovraneMenu menu) => new()
    {
        ID = $"{menu}",
        Title = KeyOf(menu).Translate(),
        Text = $"{$"board_{NameOf(menu)}".Translate()}\n\n{TextBoxMarkup.GetCommand("", "board_back", FirstPage)}",
    };

    static string LinkTo(DovraneMenu menu) => TextBoxMarkup.GetCommand(NameOf(menu), KeyOf(menu), $"{menu}");

    static string KeyOf(DovraneMenu menu) => $"menu_item_{NameOf(menu)}";

    static string NameOf(DovraneMenu menu) => $"{menu}".ToLowerInvariant();
}
