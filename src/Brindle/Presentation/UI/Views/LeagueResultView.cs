/*
 * Shows the way from one league to another: the previous emblem small, an arrow, the active emblem
 * large, and a line of text below. Build places the parts, and callers then fill the two icons and
 * Text directly.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>From which league to which a season has led.</summary>
public sealed class LeagueResultView : View
{
    private const float Width = 800;
    private const float Height = 236;
    private const float PreviousSize = 116;
    private const float ActiveSize = 168;
    /// <summary>
    /// Offsets of the centres from the middle. The emblems cover -184 to -68 and 16 to 184, the
    /// arrow -50 to -2, which leaves 18 on both sides of it and centres the group.
    /// </summary>
    private const float PreviousX = -126;
    private const float ArrowX = -26;
    private const float ActiveX = 100;

    private TextLabel _label = null!;

    public LeagueIconView PrevLeagueIcon { get; private set; } = null!;

    public LeagueIconView ActiveLeagueIcon { get; private set; } = null!;

    public string Text
    {
        get => _label.Text;
        set => _label.Text = value;
    }

    public static LeagueResultView Build(SceneObject parent)
    {
        var item = new SceneObject("LeagueResult", parent);
        item.Add<LayoutElement>(static element => element.PreferredSize = new(Width, Height));
        var previous = LeagueIconView.Build(item, PreviousSize);
        // Hung from the top edge, the smaller emblem has to drop by (168 - 116) / 2 = 26 for its
        // centre to be level with the large one. The arrow drops by 60 for the same reason.
        previous.Transform.Place(new(0.5f, 1), PreviousSize, PreviousSize, PreviousX, (PreviousSize - ActiveSize) / 2);
        Kit.Icon(item, Icons.ChevronRight, 48, Palette.FaintInk).Transform.Place(new(0.5f, 1), 48, 48, ArrowX, (48 - ActiveSize) / 2);
        var active = LeagueIconView.Build(item, ActiveSize);
        active.Transform.Place(new(0.5f, 1), ActiveSize, ActiveSize, ActiveX);
        var label = Kit.Text(item, string.Empty, face: FontFace.Medium);
        label.Transform.Bottom(52);
        return item.Add<LeagueResultView>(view => (view._label, view.PrevLeagueIcon, view.ActiveLeagueIcon) = (label, previous, active));
    }
}
