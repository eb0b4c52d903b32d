using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

public interface IHomeFragmentContract
{
    interface IHomeFragmentView : IStartGameView
    {
        void SetBrindleGames(List<BrindleGameViewModel> brindleGames);

        void SetTurneyInfo(PlayerTournamentViewModel tournamentInfo);

        /// <summary>Leads to the leagues' tournament.</summary>
        void OpenTurney();

        /// <summary>Prices mean something only to whoever has a wallet.</summary>
        void SetPricesVisible(bool visible);
    }

    interface IHomeFragmentPresenter : IPresenter<IHomeFragmentView>
    {
        void TrackHomeFragmentOpen();

        void LoadData();

        void OnBrindleGameClick(BrindleGameViewModel brindleGame);

        void OnTournamentCardClick();

        void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult);
    }
}
