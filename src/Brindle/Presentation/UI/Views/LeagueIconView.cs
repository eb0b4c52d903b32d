using System.Globalization;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A league's emblem with its tier on it.</summary>
public sealed class LeagueIconView : ImageView
{
    private TextLabel? _text;

    public int Tier { get; private set; }

    /// <remarks>It takes no taps: it stands on what is tapped.</remarks>
    public static LeagueIconView Build(SceneObject parent, float size)
    {
        var item = new SceneObject("LeagueIcon", parent);
        item.Transform.Center(size, size);
        item.Add<LayoutElement>(element => element.PreferredSize = new(size, size));
        item.Add<CanvasGroup>(static group => group.CatchesPointer = false);
        var image = new SceneObject("Image", item).Add<Image>(static image => (image.PreserveAspect, image.Enabled) = (true, false));
        var tier = Kit.Text(item, string.Empty, size * 0.3f, FontFace.Bold, Color.White);
        return Kit.Tappable<LeagueIconView>(item, item, view => (view.Image, view._text) = (image, tier));
    }

    /// <summary>Leagues without tiers show none.</summary>
    public void SetTier(int tier)
    {
        Tier = tier;
        _text?.Text = tier == 0 ? string.Empty : tier.ToString(CultureInfo.InvariantCulture);
    }
}
