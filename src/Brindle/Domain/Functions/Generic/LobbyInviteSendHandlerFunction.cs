/*
 * Gives EventHandlerFunction the event name for a sent invitation; the class has no logic of its
 * own beyond the wiring in Default.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILobbyInviteSendHandlerFunction"/>
public sealed class LobbyInviteSendHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), ILobbyInviteSendHandlerFunction
{
    public static LobbyInviteSendHandlerFunction Default => new(BrindleEvents.LobbyInviteSend, new AnalyticsManager());
}
