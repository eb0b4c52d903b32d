/*
 * Lays out the question whether to leave the table: two alternative texts, the amount of chips at
 * stake, the buttons and a place for an ad. All of it is created up front, and SetQuitGameInfo
 * later switches the parts that apply. Register has the scene registry run Build, which fills the
 * fields.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Widgets.Ads;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class QuitGameDialogScene
{
    private SceneObject _lostCurrencyAmountContent = null!;
    private TextLabel _lostCurrencyAmountValue = null!;
    private SceneObject _freeToLeaveContent = null!;
    private SceneObject _punishmentToLeaveContent = null!;
    private AbstractButton _btnStay = null!;
    private AbstractButton _btnLeave = null!;
    private AbstractButton _btnClose = null!;
    private MrecAdWidget _mrecAd = null!;

    public static void Register() => SceneRegistry.Register<QuitGameDialogScene>(static scene => scene.Build());

    private void Build()
    {
        // The shade is not kept in a field, so no tap handler is set on it, and an answer has to
        // come from a button or the back button.
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.TableLeaveTitle);
        // Both texts are built here, and their objects are kept instead of the labels because they
        // are only switched on and off.
        _freeToLeaveContent = Kit.DialogText(card, StringId.TableLeaveFreeText).Object;
        _punishmentToLeaveContent = Kit.DialogText(card, StringId.TableLeaveCostText).Object;
        BuildLostCurrency(card);
        _btnStay = Kit.PrimaryButton(card, StringId.TableStayButton);
        _btnLeave = Kit.DangerButton(card, StringId.TableLeaveButton);
        _btnClose = Kit.DialogCloseButton(card);
        _mrecAd = MrecPlace.Build(Object, card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private void BuildLostCurrency(SceneObject card)
    {
        _lostCurrencyAmountContent = Kit.Surface(card, Palette.RewardSoft, name: "LostCurrency").Object;
        Kit.FitWidth(_lostCurrencyAmountContent, 84, 200, 700, 44);
        // Relies on the surface having a RowLayout by now; the caption and the value added next
        // stand side by side in it.
        _lostCurrencyAmountContent.Get<RowLayout>()!.Spacing = 16;
        Kit.Text(_lostCurrencyAmountContent, StringId.TableLostChipsTitle, Kit.FontSize.Body, color: Palette.RewardInk);
        _lostCurrencyAmountValue = Kit.Text(_lostCurrencyAmountContent, string.Empty, Kit.FontSize.Button, FontFace.Bold, Palette.RewardInk);
    }
}
