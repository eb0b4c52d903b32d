/*
 * Builds a dialog with a column for game modes, a grid for winning scores and two buttons. Both
 * containers start empty, and the adapters made in BindView fill them from the two templates.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class LobbySettingsDialogScene
{
    private const float Width = Kit.DialogWidth - 120;
    private const float Spacing = 20;

    /// <summary>
    /// The templates are static and shared by all instances of the scene, so their lambdas must not
    /// use anything that belongs to one dialog.
    /// </summary>
    private static readonly Template<SelectableBrindleGameView> s_gameMode = new(static parent => SelectableBrindleGameView.Build(parent, Width));
    /// <summary>
    /// The text is empty at first, because it depends on the score the row is given later.
    /// </summary>
    private static readonly Template<SelectableButtonView> s_winScore = new(static parent => Kit.SelectableButton(parent, string.Empty));

    private TouchView _closeArea = null!;
    private AbstractButton _btnClose = null!;
    private AbstractButton _btnDone = null!;
    private SceneObject _gameModes = null!;
    private SceneObject _winScores = null!;

    public static void Register() => SceneRegistry.Register<LobbySettingsDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _closeArea = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.LobbySettingsTitle);
        _gameModes = new SceneObject("GameModes", card);
        _gameModes.Add<ColumnLayout>(static column => column.Spacing = Spacing);
        Kit.Text(card, StringId.LobbyWinScoreTitle, Kit.FontSize.Button, FontFace.Medium, Palette.MutedInk);
        _winScores = new SceneObject("WinScores", card);
        // Two cells and the gap between them fill the width exactly: 2 * (Width - 20) / 2 + 20 is
        // Width. With another number of columns the division has to change too.
        _winScores.Add<GridLayout>(static grid => (grid.Columns, grid.CellSize, grid.Spacing) = (2, new((Width - Spacing) / 2, 100), Spacing));
        _btnDone = Kit.PrimaryButton(card, StringId.OkButton);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
