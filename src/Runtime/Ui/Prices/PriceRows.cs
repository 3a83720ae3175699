/*
 * Builds the stock widget trees for prices, rewards, resource balances and headers, each under a
 * template path in one folder. Every template method lays out captions and pictures, catches the
 * changeable ones through out variables and hands them to the component it attaches to the tree.
 * View serves the types whose names begin with ItemPrice, except ItemPrice itself, which Tile
 * builds.
 */
using static Fairground.Engine.Widgets;

namespace Fairground.Runtime;

/// <summary>How prices, rewards and balances look where a game has no rows of its own for them.</summary>
static class PriceRows
{
    const string Folder = "UI/Items/ItemType";

    static readonly UIItemType[] vertical = [UIItemType.ItemPriceVerticalView, UIItemType.ItemPriceQuestView];

    /// <summary>One row in many types, so that a game can change each by itself.</summary>
    static IEnumerable<string> Views =>
        Enum.GetNames<UIItemType>().Where(name => name.StartsWith("ItemPrice") && name != nameof(UIItemType.ItemPrice));

    [Template($"{Folder}/*", Names = nameof(Views))]
    static SceneObject? View(string name)
    {
        // The path is a wildcard, so a name outside Views gets null here, before Enum.Parse could
        // throw on it.
        if (!Views.Contains(name))
            return null;
        var type = Enum.Parse<UIItemType>(name);
        var word = Row(Caption("", 36).As(out Label left));
        var icon = Picture(null, 64).As(out Image currency);
        var amount = Row(Caption("", 44).As(out Label right));
        // The two types in vertical stack icon, amount and word; the others put the word first, in
        // a row.
        var row = vertical.Contains(type) ? Column(icon, amount, word) : Row(word, icon, amount);
        return row.Spaced(12).With(new ItemPriceView
        {
            ItemType = type,
            TextLeft = left,
            TextLeftBack = word,
            TextRight = right,
            TextRightBack = amount,
            ValutaIcon = currency,
            IconByDefault = CommonIcons.Film,
        });
    }

    [Template($"{Folder}/ItemPrice")]
    static SceneObject Tile()
    {
        var parts = Column(Picture(null, 136).As(out Image icon), Caption("", 52).As(out Label amount)).Spaced(8);
        return Slot(parts).Size(232, 264).With(new ItemPrice { Icon = icon, Amount = amount });
    }

    [Template($"{Folder}/ItemResource")]
    static SceneObject Balance()
    {
        var counter = Counter(Icons.Coin, 0).As(out Image image).As(out Label value);
        // ItemResource.OnChanged puts in the resource's own icon only while the picture is null,
        // so the coin must not stay.
        image.Picture = null;
        // Goes in as ButtonMain, whose click ItemResource hooks in OnStart; its Button stays null
        // and is passed over there.
        var whole = new Button();
        return counter.With(whole).With(new QeltView()).With(new ItemResource { Image = image, Value = value, ButtonMain = whole });
    }

    [Template($"{Folder}/ItemHeader")]
    static SceneObject Header()
    {
        var button = new UIButtonSetPage();
        var header = Row(Title("").As(out Label title).Grows(1, 0), IconButton(Icons.Back).With(button).At(Spot.Left))
            .Grows(1, 0).AtLeast(-1, 112);
        // The title keeps to the middle, with the button or without.
        return header.Padded(new(136, 0)).With(new ItemHeader { Button = button, Text = title });
    }
}
