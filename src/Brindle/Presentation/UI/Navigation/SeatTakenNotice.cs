using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Navigation;

/// <summary>Leads a player home who has sat down with another device, and says why.</summary>
public static class SeatTakenNotice
{
    private const double SecondsToNextTry = 0.3;

    public static void Follow(ISource onSeatTaken) => onSeatTaken.Subscribe(Show);

    private static async void Show()
    {
        try
        {
            var home = await GoHome();
            await BrindleNavigator.Instance.OpenMessageBoxDialog(home, MessageBoxDialogViewModel.CreatePositive(
                StringId.TableSeatTakenTitle.ToText(), StringId.TableSeatTakenText.ToText(), StringId.OkButton.ToText(), requestCode: 0));
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }

    /// <summary>The table itself may just be opening, and nothing can replace it until it is there.</summary>
    private static async Task<SceneController> GoHome()
    {
        while (true)
        {
            if (await BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Home, withStartNewGameOption: false) is { } home)
                return home;

            await Clock.Delay(SecondsToNextTry);
        }
    }
}
