/*
 * Logs two analytics events for one opened quit dialog.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IQuitGameDialogOpenHandlerFunction"/>
public sealed class QuitGameDialogOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IQuitGameDialogOpenHandlerFunction
{
    public static QuitGameDialogOpenHandlerFunction Default => new(BrindleEvents.QuitGameDialogOpen, new AnalyticsManager());

    public void Execute()
    {
        // The dialog also counts as the pause menu; this name is fixed, while the second comes
        // from the constructor.
        analyticsManager.LogRegularEvent(BrindleEvents.PauseMenuOpen);
        analyticsManager.LogRegularEvent(eventName);
    }
}
