using static Fairground.Engine.Widgets;

namespace Fairground.Runtime.Tests;

public sealed class NewWindowTests
{
    internal sealed class WindowWave : Window
    {
        public void OnWaveClick() => StaticType.UI.Reaction(Message.RequestPage, Page.Congratulation);
    }

    [Template("UI/Parts/Base/WindowWave")]
    static SceneObject Wave() => new()
    {
        new WindowWave { Pages = { Page.Tutorial } },
        Card(640, 420, Title("wave_title"), Button("wave").Runs<WindowWave>(window => window.OnWaveClick()), CloseButton()),
    };

    [Fact]
    public void A_wave_is_answered()
    {
        using var game = new TestGame();
        game.Add(new SceneObject("UI") { new Canvas(), new UIMain { PathToLoading = "" } });
        game.Frames(2);
        StaticType.UI.Reaction(Message.RequestPage, Page.Tutorial);
        game.Click("WindowWave/wave");
        Assert.Equal(Page.Congratulation, BehaviourBase.UI!.CurrentPage);
    }
}
