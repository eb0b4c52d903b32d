/*
 * Connects the settings screen with the settings and language models. Switches make a round trip:
 * a click toggles the model, and the subscriptions made in AttachView show the new state. A
 * language is chosen in a dialog whose result comes back through OnChoicesDialogResult; it is only
 * requested there, and the screen then shows the restart notice. Leaving the game likewise waits
 * for the answer of a message box. Deriving classes add their own parts through the virtual hooks
 * and may put subscriptions into Disposables, which is cleared on attach and detach.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Core.Vibration;
using static Kestrova.Common.Presentation.Presenters.ISettingsContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows and flips the switches, and lets the player choose a language for the next start.</summary>
/// <param name="autoCloseChoicesDialog">Whether the first language that is picked is taken without asking.</param>
public abstract class SettingsPresenter<T>(bool autoCloseChoicesDialog) : ISettingsPresenter<T>
    where T : class, ISettingsView
{
    /// <summary>
    /// The result handlers act only on their own code, so a deriving class needs other numbers for
    /// its own dialogs.
    /// </summary>
    private const int AskCloseGameRequestCode = 1;
    private const int ChooseLanguageRequestCode = 2;

    /// <summary>
    /// These fields are filled during construction, so the application instance must exist by then.
    /// </summary>
    private readonly ILocalizationModel _localizationModel = Application.GetInteractorsFactory().CreateLocalizationModel();
    private readonly ISettingsModel _settingsModel = Application.GetInteractorsFactory().CreateSettingsModel();
    private readonly IConfigModel _configModel = Application.GetInteractorsFactory().CreateConfigModel();
    private readonly ILogSettingsOpenFunction _logSettingsOpenFunction = Application.GetFunctionsFactory().CreateLogSettingsOpenFunction();

    protected T? AttachedView { get; private set; }

    /// <summary>What ends with the view.</summary>
    protected CompositeDisposable Disposables { get; } = new();

    private static ICommonApplication Application => ICommonApplication.Impl.Instance!;

    /// <summary>The language that holds now, or the one that will after the next start.</summary>
    private AppLocalization ChosenLocalization =>
        _localizationModel.HasChangeLanguageRequest() && FindLocalization((int)_localizationModel.GetRequestedLanguage()) is { } requested
            ? requested
            : _localizationModel.GetCurrentLocalization();

    public void AttachView(T view)
    {
        // ShowLanguage below writes through this property, so it has to be set first.
        AttachedView = view;
        // Drops what an earlier attach left, so a switch is not reported to two views.
        Disposables.Clear();
        Disposables.Add(_settingsModel.IsEcoModeEnabled().Subscribe(view.SetEcoModeEnabled));
        Disposables.Add(_settingsModel.IsSoundsEnabled().Subscribe(view.SetSoundsEnabled));
        Disposables.Add(_settingsModel.IsMusicEnabled().Subscribe(view.SetMusicEnabled));
        Disposables.Add(_settingsModel.IsVibrationEnabled().Subscribe(view.SetVibrationEnabled));
        view.SetBtnVibrationVisible(VibrationSystem.IsAvailable);
        ShowLanguage();
        // Runs last, so an override finds the common switches and the language already set up, and
        // its additions to Disposables survive the clearing above.
        OnAttachView(view);
    }

    public void DetachView()
    {
        Disposables.Clear();
        AttachedView = null;
        // The view is already gone from AttachedView when this hook runs, so an override cannot
        // reach it there.
        OnDetachView();
    }

    public void OnCreateView(SettingsDialogViewModel? args)
    {
        // Called for null arguments too, so an override has to accept them.
        HandleOnCreateView(args);
        _logSettingsOpenFunction.Execute();
        // Without arguments the close button keeps the visibility that the view gave it.
        if (args is null)
            Log.PublicWarning("SettingsPresenter.OnCreateView called with null args!");
        else
            AttachedView?.SetBtnCloseGameVisible(args.IsCloseGameAvailable);
    }

    public void OnChoicesDialogResult(ChoicesDialogResult result)
    {
        // The hook sees each result before it is filtered, including cancelled ones and those with
        // other codes.
        OnHandleChoicesDialogResult(result);
        // IsNone is true for a null variant, so Variant is certain to be set once the pattern has
        // matched. A cancelled dialog, another request code or an id that no listed language has
        // ends here.
        if (result is not { RequestCode: ChooseLanguageRequestCode, IsNone: false } || FindLocalization(result.Variant!.Id) is not { } chosen)
            return;
        // The request has to be stored before ShowLanguage, which reads it back to choose the name
        // and the notice.
        _localizationModel.RequestChangeLanguage(chosen.Language);
        ShowLanguage();
    }

    public void OnMessageBoxDialogResult(MessageBoxDialogResult result)
    {
        // Negative and None both leave the game running; the hook below still receives them.
        if (result is { RequestCode: AskCloseGameRequestCode, IsPositive: true })
            AttachedView?.CloseGame();
        OnHandleMessageBoxDialogResult(result);
    }

    public void OnBtnEcoModeClick() => _settingsModel.ToggleEcoMode();

    public void OnBtnMusicClick() => _settingsModel.ToggleMusic();

    public void OnBtnSoundsClick() => _settingsModel.ToggleSounds();

    public void OnBtnVibrationClick() => _settingsModel.ToggleVibration();

    public void OnBtnLanguageClick()
    {
        // This is the language in use, not the requested one. If French is in use and German
        // requested, the German row is marked, while French alone has no restart warning.
        var active = _localizationModel.GetCurrentLocalization().Language;
        // The language's number serves as the row's id, and FindLocalization turns it back into a
        // language. A language numbered 0 can still be chosen, because IsNone is a flag of its own
        // and not read from the id.
        var choices = _localizationModel.GetLocalizations().ConvertAll(localization => new ChoiceViewModel(
            (int)localization.Language, NameWithoutCode(localization), localization.Language == active ? null : RestartMessage(localization)));
        AttachedView?.OpenChoicesDialog(new(StringId.LanguageButton.ToText(), choices, (int)ChosenLocalization.Language, ChooseLanguageRequestCode)
        {
            AutoCloseChoicesDialogOnItemPick = autoCloseChoicesDialog,
        });
    }

    public void OnBtnContactUsClick() => AttachedView?.OpenWebPage(_configModel.GetContactUsUrl());

    public void OnBtnTermsOfUseClick() => AttachedView?.OpenWebPage(_configModel.GetTermsOfUseUrl());

    public void OnBtnPrivacyPolicyClick() => AttachedView?.OpenWebPage(_configModel.GetPrivacyPolicyUrl());

    public void OnBtnAboutClick() => AttachedView?.OpenAbout();

    public void OnBtnCloseGameClick() => AttachedView?.OpenMessageBox(MessageBoxDialogViewModel.CreateChoice(
        StringId.CloseGameTitle.ToText(),
        StringId.CloseGameText.ToText(),
        StringId.CloseGameButton.ToText(),
        StringId.CancelButton.ToText(),
        AskCloseGameRequestCode));

    public void OnBtnCloseClick() => AttachedView?.Close();

    /// <summary>
    /// The cast throws InvalidCastException when the factory's model does not implement the type
    /// asked for.
    /// </summary>
    protected TSettingsModel GetSettingsModel<TSettingsModel>() where TSettingsModel : ISettingsModel => (TSettingsModel)_settingsModel;

    /// <summary>How the language line names a language.</summary>
    protected virtual string NameOf(AppLocalization localization) => $"[{localization.LanguageCode}]";

    protected virtual void OnHandleChoicesDialogResult(ChoicesDialogResult result)
    {
    }

    protected virtual void OnHandleMessageBoxDialogResult(MessageBoxDialogResult result)
    {
    }

    protected virtual void HandleOnCreateView(SettingsDialogViewModel? args)
    {
    }

    protected virtual void OnAttachView(T view)
    {
    }

    protected virtual void OnDetachView()
    {
    }

    private void ShowLanguage()
    {
        // A requested language that is not in the list falls back to the current one, so there is
        // still a name to show.
        var shown = ChosenLocalization;
        AttachedView?.SetLanguage(NameOf(shown));
        // Depends on the request alone, so the notice is hidden again once the model no longer
        // holds one.
        if (_localizationModel.HasChangeLanguageRequest())
            AttachedView?.ShowLanguageRestartApplication(RestartMessage(shown));
        else
            AttachedView?.HideLanguageRestartApplication();
    }

    /// <summary>
    /// Compares numbers because the dialog hands back only the row's id.
    /// </summary>
    private AppLocalization? FindLocalization(int language) =>
        _localizationModel.GetLocalizations().Find(localization => (int)localization.Language == language);

    /// <summary>
    /// Cuts through the first space: "EN English" becomes "English". Without a space IndexOf gives
    /// -1, so the cut starts at 0 and the whole name stays.
    /// </summary>
    protected static string NameWithoutCode(AppLocalization localization) => localization.Name[(localization.Name.IndexOf(' ') + 1)..];

    /// <summary>In the language itself: who wants it can read it.</summary>
    private static string RestartMessage(AppLocalization localization) => (localization.Language switch
    {
        SystemLanguage.French => StringId.WarningRestartApplicationLanguageChangedFr,
        SystemLanguage.German => StringId.WarningRestartApplicationLanguageChangedDe,
        SystemLanguage.Italian => StringId.WarningRestartApplicationLanguageChangedIt,
        SystemLanguage.Portuguese => StringId.WarningRestartApplicationLanguageChangedPt,
        SystemLanguage.Russian => StringId.WarningRestartApplicationLanguageChangedRu,
        SystemLanguage.Spanish => StringId.WarningRestartApplicationLanguageChangedEs,
        _ => StringId.WarningRestartApplicationLanguageChangedEn,
    }).ToText();
}
