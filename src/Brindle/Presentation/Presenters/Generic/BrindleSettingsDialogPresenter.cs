/*
 * Connects the game's own switches and the choice of opponents to the settings model. A click
 * changes the model and does not touch the view; the subscriptions made in OnAttachView carry the
 * new value back, so the view shows what the model holds. The game mode takes a longer way: a
 * click opens a choices dialog, its result comes to OnHandleChoicesDialogResult, and the chosen
 * mode is stored. The base class holds the attached view and the Disposables.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using static Kestrova.Common.Presentation.Presenters.IBrindleSettingsContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Adds to the shared settings what the table shows, and whom to play.</summary>
public sealed class BrindleSettingsDialogPresenter()
    : SettingsPresenter<IBrindleSettingsDialogView>(autoCloseChoicesDialog: false), IBrindleSettingsDialogPresenter
{
    /// <summary>
    /// Marks the dialog opened here, so that its result can be told from that of another choices
    /// dialog.
    /// </summary>
    private const int ChooseGameModeRequestCode = 1;

    private readonly BrindleSettingsModel _settings = new();
    private readonly BrindleApplicationInfoModel _applicationInfo = new();

    public void OnBtnShowMatchingTilesClick() => _settings.ToggleShowMatchingTiles();

    public void OnBtnShowScoringHintsClick() => _settings.ToggleShowScoringHints();

    public void OnBtnShowActionHintsClick() => _settings.ToggleShowActionHints();

    public void OnBtnShowPinsClick() => _settings.ToggleShowPins();

    public void OnBtnHighlightSpinnerClick() => _settings.ToggleHighlightSpinner();

    public void OnBtnShowBoneyardCountClick() => _settings.ToggleShowBoneyardCount();

    public void OnBtnShowRoundNumberClick() => _settings.ToggleShowRoundNumber();

    public void OnBtnShowGameNameClick() => _settings.ToggleShowGameName();

    /// <summary>
    /// The current mode is passed as a number to match the ids that Choice gives to the variants;
    /// both are casts of the same enum.
    /// </summary>
    public void OnBtnGameModeClick() => AttachedView?.OpenChoicesDialog(new(
        StringId.SettingsGameModeButton.ToText(),
        [Choice(OnlineGameMode.Offline), Choice(OnlineGameMode.Online), Choice(OnlineGameMode.OnlineOffline)],
        (int)_settings.OnlineGameMode().Get().Value,
        ChooseGameModeRequestCode));

    public void OnBtnRulesClick() => AttachedView?.OpenRules(_applicationInfo.GetBrindleRules());

    /// <summary>
    /// Each source is paired with one setter of the view. The mode is mapped to its text first,
    /// with the same mapper that names the choices, so button and dialog use the same words.
    /// </summary>
    protected override void OnAttachView(IBrindleSettingsDialogView view) => Disposables.Add(
        _settings.IsShowMatchingTilesEnabled().Subscribe(view.SetMatchingTilesEnabled),
        _settings.IsShowScoringHintsEnabled().Subscribe(view.SetScoringHintsEnabled),
        _settings.IsShowActionHintsEnabled().Subscribe(view.SetActionHintsEnabled),
        _settings.IsShowPinsEnabled().Subscribe(view.SetPinsEnabled),
        _settings.IsHighlightSpinnerEnabled().Subscribe(view.SetHighlightSpinnerEnabled),
        _settings.IsShowRoundNumberEnabled().Subscribe(view.SetRoundNumberEnabled),
        _settings.IsShowGameNameEnabled().Subscribe(view.SetGameNameEnabled),
        _settings.IsShowBoneyardCountEnabled().Subscribe(view.SetBoneyardCounterEnabled),
        _settings.OnlineGameMode().Map(static mode => GameModeLocalizedStringMapper.Default.Map(mode.Value)).Subscribe(view.SetGameMode));

    protected override void OnHandleChoicesDialogResult(ChoicesDialogResult result)
    {
        // IsNone is ruled out before Variant is read. A dialog left without a choice therefore
        // keeps the stored mode.
        if (result is { RequestCode: ChooseGameModeRequestCode, IsNone: false })
            _settings.SetOnlineGameMode((OnlineGameMode)result.Variant!.Id);
    }

    protected override string NameOf(AppLocalization localization) => NameWithoutCode(localization);

    /// <summary>
    /// The id must stay the enum's number, because the result handler casts it back to
    /// OnlineGameMode.
    /// </summary>
    private static ChoiceViewModel Choice(OnlineGameMode mode) => new((int)mode, GameModeLocalizedStringMapper.Default.Map(mode), null);
}
