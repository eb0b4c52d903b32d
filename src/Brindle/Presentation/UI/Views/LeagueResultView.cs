using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Tells where the end of a season has led: the league before, and the one now.</summary>
public sealed class LeagueResultView : View
{
    public const float Height = 300;

    private const float IconSize = 200;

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
        item.Transform.Center(760, Height);
        item.Add<LayoutElement>(static element => element.PreferredSize = new(760, Height));
        var (previous, active) = (LeagueIconView.Build(item, IconSize), LeagueIconView.Build(item, IconSize));
        previous.Transform.Place(new(0.5f, 1), IconSize, IconSize, -180);
        active.Transform.Place(new(0.5f, 1), IconSize, IconSize, 180);
        Kit.Icon(item, Icons.ChevronRight, 72, Palette.MutedInk).Transform.Place(new(0.5f, 1), 72, 72, 0, -64);
        var label = Kit.Text(item, string.Empty, Kit.FontSize.Button, FontFace.Medium);
        label.Transform.Bottom(80);
        return item.Add<LeagueResultView>(view => (view.PrevLeagueIcon, view.ActiveLeagueIcon, view._label) = (previous, active, label));
    }
}
