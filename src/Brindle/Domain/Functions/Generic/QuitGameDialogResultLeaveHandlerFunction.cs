using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IQuitGameDialogResultLeaveHandlerFunction"/>
public sealed class QuitGameDialogResultLeaveHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IQuitGameDialogResultLeaveHandlerFunction
{
    public static QuitGameDialogResultLeaveHandlerFunction Default => new("quit_game_dialog_result_leave", new AnalyticsManager());

    public void Execute() => analyticsManager.LogRegularEvent(eventName);
}
