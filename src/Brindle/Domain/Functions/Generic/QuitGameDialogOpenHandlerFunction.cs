using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IQuitGameDialogOpenHandlerFunction"/>
public sealed class QuitGameDialogOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IQuitGameDialogOpenHandlerFunction
{
    public static QuitGameDialogOpenHandlerFunction Default => new("quit_game_dialog_open", new AnalyticsManager());

    public void Execute()
    {
        analyticsManager.LogRegularEvent("pause_menu_open");
        analyticsManager.LogRegularEvent(eventName);
    }
}
