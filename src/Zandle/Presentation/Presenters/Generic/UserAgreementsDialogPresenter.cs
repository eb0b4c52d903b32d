/*
 * Shows the consent text with its two links, opens the page behind a clicked link, and stores the
 * acceptance. The link ids tie the steps together: OnCreateView puts them into the text, and
 * OnButtonUserAgreementsClick compares the clicked id with them.
 */
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Boundaries;
using static Kestrova.Zandle.Presentation.Presenters.IUserAgreementsDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Lets the player read the agreements, and remembers the consent.</summary>
public sealed class UserAgreementsDialogPresenter : IUserAgreementsDialogPresenter
{
    /// <summary>
    /// Both ids must match what the view reports on a click, so the text and the click handler
    /// share these constants.
    /// </summary>
    private const string TermsLink = "terms-button";
    private const string PrivacyLink = "privacy-button";

    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository;
    private readonly IConfigModel _configModel;
    private IUserAgreementsDialogView? _view;

    public UserAgreementsDialogPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _playerPrefsRepository = application.GetRepositoriesFactory().CreatePlayerPrefsRepository();
        _configModel = application.GetInteractorsFactory().CreateConfigModel();
    }

    public void AttachView(IUserAgreementsDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView() =>
        _view?.SetText(ConsentTexts.Read(StringId.UserAgreementsDialogText, (TermsLink, TermsLink), (PrivacyLink, PrivacyLink)));

    public void OnButtonAcceptClick()
    {
        // Stored before closing, so whatever runs when the dialog closes already finds the
        // consent.
        _playerPrefsRepository.UserAgreementsAccepted = true;
        _view?.Close();
    }

    public void OnButtonUserAgreementsClick(string id)
    {
        // The address is asked for at the click. An id that matches neither link does nothing.
        if (id == TermsLink)
            _view?.OpenWebPage(_configModel.GetTermsOfUseUrl());
        else if (id == PrivacyLink)
            _view?.OpenWebPage(_configModel.GetPrivacyPolicyUrl());
    }
}
