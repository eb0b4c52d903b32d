/*
 * Fills the about dialog with the app version and the contact email, and opens the contact page
 * through the view.
 */
using Kestrova.Common.Data.Config;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Localizations;
using static Kestrova.Zandle.Presentation.Presenters.IAboutDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Names the version, and opens a letter to the makers.</summary>
public sealed class AboutDialogPresenter : IAboutDialogPresenter
{
    private readonly IConfigModel _configModel = IZandleApplication.Impl.Instance!.GetInteractorsFactory().CreateConfigModel();
    private IAboutDialogView? _view;

    public void AttachView(IAboutDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView()
    {
        // The translated text must contain the mark [n], or no version appears: "Build [n]" with
        // version 1.2 becomes "Build 1.2".
        _view?.SetAppVersion(StringId.BuildVersionText.ToText().Replace("[n]", ApplicationDetails.Version, StringComparison.Ordinal));
        _view?.SetContactUsEmail(_configModel.GetContactUsEmail());
    }

    public void OnBtnCloseClick() => _view?.Close();

    public void OnBtnContactUsClick() => _view?.OpenWebPage(_configModel.GetContactUsUrl());
}
