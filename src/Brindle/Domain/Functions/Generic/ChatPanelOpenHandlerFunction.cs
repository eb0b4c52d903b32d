using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IChatPanelOpenHandlerFunction"/>
public sealed class ChatPanelOpenHandlerFunction(string eventName, IAnalyticsManager analyticsManager) : IChatPanelOpenHandlerFunction
{
    public static ChatPanelOpenHandlerFunction Default => new("chat_pannel_open", new AnalyticsManager());

    public void Execute() => analyticsManager.LogRegularEvent(eventName);
}
