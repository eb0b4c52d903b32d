using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A page about a hint: a picture and a few words.</summary>
public abstract class HintPageView : View
{
    internal ImageView Image { get; set; } = null!;

    internal TextLabel Description { get; set; } = null!;

    public void SetImage(string? path) => Image.SetImage(path);

    public void SetDescription(string? description) => Description.Text = description ?? string.Empty;
}

/// <summary>Tells what a new hint does.</summary>
public sealed class HintUnlockedPageView : HintPageView;

/// <summary>Tells how a new hint is used.</summary>
public sealed class HintTutorialPageView : HintPageView;
