/*
 * Lays out the player card: the registration date and close button, a row with the player's
 * preview beside a column of statistics, and the mute switch. Register has the scene registry run
 * Build, which fills the fields that the other half of the class binds and updates. Sizes derive
 * from the dialog width, so the preview, the gap and the statistics column together fill one row.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class PlayerCardDialogScene
{
    private const float Width = Kit.DialogWidth - 120;
    private const float Gap = 16;
    private const float ColumnGap = 28;
    private const int StatisticsCount = 6;

    private TouchView _dimTouch = null!;
    private AbstractButton _btnClose = null!;
    private SettingsSwitchItemView _btnMute = null!;
    private PlayerPreviewCardView _playerPreviewCardView = null!;
    private SceneObject _statistics = null!;
    /// <summary>
    /// Starts empty, so a loop over it does nothing until BuildStatistics has filled it.
    /// </summary>
    private GameStatisticItemView[] _statisticsItems = [];
    private TextLabel _registrationDate = null!;
    private IndeterminateProgressBar _indicatorLoading = null!;

    public static void Register() => SceneRegistry.Register<PlayerCardDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _dimTouch = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        card.Get<ColumnLayout>()!.Padding = new(60, 40, 60, 52); // the date stands beside the button
        _registrationDate = Kit.Text(card, string.Empty, Kit.FontSize.Caption, color: Palette.MutedInk);
        _registrationDate.Object.Add<LayoutElement>(static element => element.PreferredSize = new(Width - 180, 56));
        _btnClose = Kit.DialogCloseButton(card);

        var player = new SceneObject("Player", card);
        player.Add<LayoutElement>(static element => element.PreferredSize = new(Width, PlayerPreviewCardView.Height));
        player.Add<RowLayout>(static row => row.Spacing = ColumnGap);
        _playerPreviewCardView = PlayerPreviewCardView.Build(player, string.Empty);
        // The spinner sits in the preview's empty avatar place, where it stands in for the picture
        // while the player is unknown.
        _indicatorLoading = Kit.Spinner(_playerPreviewCardView.EmptyAvatarPlace);
        BuildStatistics(player);

        _btnMute = Kit.SwitchRow(card, StringId.PlayerCardMuteButton, Icons.Chat);
        _btnMute.Object.Get<LayoutElement>()!.PreferredSize = new(Width, Kit.RowHeight);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private void BuildStatistics(SceneObject player)
    {
        // What the preview and the gap leave of the row. It has to remain a constant, because the
        // static lambda below uses it and could not capture an ordinary local.
        const float width = Width - PlayerPreviewCardView.Width - ColumnGap;
        // Six rows have five gaps between them, 5 * 16 = 80, so a row gets a sixth of the
        // preview's height less 80. The column then ends level with the preview.
        const float height = (PlayerPreviewCardView.Height - (StatisticsCount - 1) * Gap) / StatisticsCount;
        _statistics = new SceneObject("Statistics", player);
        _statistics.Add<LayoutElement>(static element => element.PreferredSize = new(width, PlayerPreviewCardView.Height));
        _statistics.Add<ColumnLayout>(static column => column.Spacing = Gap);
        // The spread runs the query at once, so the six rows are created here, in display order,
        // and SetGameStatistics reuses them.
        _statisticsItems = [.. Enumerable.Range(0, StatisticsCount).Select(_ => GameStatisticItemView.Build(_statistics, width, height))];
    }
}
