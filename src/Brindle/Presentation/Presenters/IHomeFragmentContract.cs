using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

public interface IHomeFragmentContract
{
    interface IHomeFragmentView : IStartGameView
    {
        void SetBrindleGames(List<BrindleGameViewModel> brindleGames);

        /// <summary>Prices mean something only to whoever has a wallet.</summary>
        void SetPricesVisible(bool visible);
    }

    interface IHomeFragmentPresenter : IPresenter<IHomeFragmentView>
    {
        void TrackHomeFragmentOpen();

        void LoadData();

        void OnBrindleGameClick(BrindleGameViewModel brindleGame);

        void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult);
    }
}
