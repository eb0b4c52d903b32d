using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>The game's very first screen, which leads on to the first one that the player sees.</summary>
public interface IApplicationContract
{
    interface IApplicationView : IView
    {
        void OpenTutorial();

        void OpenGame(GameViewModel game);
    }

    interface IApplicationPresenter : IPresenter<IApplicationView>
    {
        void OnCreateView();

        void OnViewReady();
    }
}
