/*
 * Opens the name window from the tournament, types without clicking into the field first, and
 * confirms with Enter. The name must then be stored and the tournament be the current page again.
 */
namespace Fairground.Fusemark.Tests;

public sealed class NameTests : Harbour
{
    [Fact]
    public void Who_is_asked_for_his_name_among_the_others_can_write_at_once()
    {
        StaticType.UI.Reaction(Message.PrivatePolicyAgreed);
        Test.Seconds(2);
        StaticType.UI.Reaction(Message.RequestPage, Page.Tournament);
        Test.Seconds(1);
        StaticType.UI.Reaction(Message.RequestPage, Page.EditUserName, Page.Tournament);
        Test.Seconds(0.5);
        Test.Type("Ann");
        Test.Press(Key.Enter);
        Test.Seconds(0.5);
        Assert.Equal((Page.Tournament, "Ann"), (BehaviourBase.UI!.CurrentPage, CommonRecords.Login.Data!.Value));
    }
}
