/*
 * Lays out one league as a tappable row: emblem on the left, prize on the right, and the name in
 * the space between. Build creates the parts and Kit.Tappable hands them to the view, whose
 * setters each change one of them. The row keeps its old contents until they are set again.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A league in a list: its emblem and name, what it pays, and whether it is the player's.</summary>
public sealed class LeagueItemView : AbstractButton
{
    private const float IconSize = 88;

    private TextLabel _leagueNameText = null!;
    private LeagueIconView _leagueIconView = null!;
    private TextLabel _prizeValueText = null!;
    private SceneObject _indicatorIsMe = null!;

    public static LeagueItemView Build(SceneObject parent)
    {
        var item = new SceneObject("LeagueItem", parent);
        item.Transform.Center(PlayerItemView.Width, PlayerItemView.Height);
        // Catches taps on the whole row, including those on the emblem, which takes none itself.
        Kit.Surface(item, Color.Clear, 32).CatchesPointer = true;
        var mine = Kit.Surface(item, Palette.PrimarySoft, 32, "Mine").Object;
        var icon = LeagueIconView.Build(item, IconSize);
        icon.Transform.Place(new(0, 0.5f), IconSize, IconSize, 32);
        var name = Kit.Text(item, string.Empty, face: FontFace.Medium, align: HorizontalAlign.Left);
        // The emblem ends at 32 + 88 = 120 and the name starts at 152. On the right the prize
        // takes 220 + 32 = 252, so a margin of 280 leaves 28 between them.
        name.Transform.Fill(IconSize + 64, 0, 280);
        var prize = Kit.Text(item, string.Empty, face: FontFace.Bold, align: HorizontalAlign.Right);
        prize.Transform.Place(new(1, 0.5f), 220, 60, -32);
        return Kit.Tappable<LeagueItemView>(item, item, view =>
            (view._leagueNameText, view._leagueIconView, view._prizeValueText, view._indicatorIsMe) = (name, icon, prize, mine));
    }

    public void SetLeagueName(string name) => _leagueNameText.Text = name;

    public void SetLeagueIcon(string path) => _leagueIconView.SetImage(path);

    public void SetPrizePool(string text) => _prizeValueText.Text = text;

    /// <summary>
    /// Build leaves the highlight as it was created, so pass false for the other leagues too.
    /// </summary>
    public void SetIndicatorIsMe(bool isMe) => _indicatorIsMe.SetActive(isMe);
}
