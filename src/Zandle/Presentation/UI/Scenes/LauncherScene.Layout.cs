using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class LauncherScene
{
    private const float BarWidth = 520;

    private HorizontalProgressBar _progressBar = null!;
    private HolidayEventsContentView _holidayEventsContentView = null!;

    public static void Register() => SceneRegistry.Register<LauncherScene>(static scene => scene.Build());

    /// <remarks>The game's name is there already: only the bar comes. Nothing leaves by itself, as the next screen would have to wait for it.</remarks>
    private void Build()
    {
        _holidayEventsContentView = HolidayDecorations.BuildPlace(Kit.Background(Object));
        Wordmark.Build(Object);
        _progressBar = Kit.ProgressBar(Object, BarWidth);
        _progressBar.Transform.AnchoredPosition = new(0, -208);
        _progressBar.ProgressChangeDuration = 0.1f;
        SceneTransitionIn = Kit.FadeTransition(_progressBar.Object).In;
    }
}
