using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The bar that fills while the game starts, in the theme's colours for it.</summary>
public sealed class LauncherProgressBarView : HorizontalProgressBar
{
    public static LauncherProgressBarView Build(SceneObject parent) => Kit.ProgressBar<LauncherProgressBarView>(parent, 520);
}
