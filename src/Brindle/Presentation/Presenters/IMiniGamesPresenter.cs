namespace Kestrova.Common.Presentation.Presenters;

/// <summary>Offers the small games on some screen.</summary>
public interface IMiniGamesPresenter<in TView> : IPresenter<TView> where TView : IMiniGamesView
{
    /// <summary>Loads the games, or loads them anew behind those that are shown.</summary>
    void LoadData();

    /// <summary>Claims the free chips on the spot.</summary>
    void OnFreeChipsCardClick();

    void OnAdGameCardClick();

    void OnJackpotCardClick();
}
