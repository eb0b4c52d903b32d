using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The band above the players of one zone of a league.</summary>
public sealed class LeagueZoneHeaderView() : StyledView(StyleGroupId.LeagueZoneHeaderView)
{
    /// <summary>What of a row's height lies between the zone above and the band.</summary>
    public const float SpaceAbove = PlayerItemView.Height - BandHeight;

    private const float BandHeight = 72;

    private LocalizedText _title = null!;
    private Panel _background = null!;
    private TextLabel _foreground = null!;
    private LeagueZoneVariant _variant;

    /// <summary>As high as a row; what the band leaves free parts it from the zone above.</summary>
    public static LeagueZoneHeaderView Build(SceneObject parent)
    {
        var item = new SceneObject("LeagueZoneHeader", parent);
        var band = Kit.Surface(item, Color.White, 0, "Band");
        band.Transform.Bottom(BandHeight, 0, -PlayerItemView.CardInset, -PlayerItemView.CardInset);
        var title = Kit.Text(band.Object, string.Empty, Kit.FontSize.Caption, FontFace.Bold, align: HorizontalAlign.Left);
        title.Transform.Fill(44, 0, 44);
        return item.Add<LeagueZoneHeaderView>(view =>
            (view._title, view._background, view._foreground) = (title.Object.Get<LocalizedText>()!, band, title));
    }

    public void SetZone(StringId text) => _title.SetLocalizedText(text);

    /// <summary>What is won wears green, what is lost red.</summary>
    public void SetVariant(LeagueZoneVariant variant)
    {
        _variant = variant;
        Invalidate();
    }

    public override void Invalidate() => (_background.Color, _foreground.Color) = _variant switch
    {
        LeagueZoneVariant.Promotion => (Palette.DoneSoft, Palette.DoneInk),
        LeagueZoneVariant.Elimination => (Palette.Danger.WithAlpha(0.14f), Palette.Danger),
        _ => (GetEnvironmentColor(EnvironmentPropertyId.LeagueZoneHeaderViewBackgroundColor),
            GetEnvironmentColor(EnvironmentPropertyId.LeagueZoneHeaderViewForegroundColor)),
    };
}
