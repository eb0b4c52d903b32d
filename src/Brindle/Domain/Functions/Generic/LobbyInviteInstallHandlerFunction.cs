/*
 * Gives EventHandlerFunction the event name for an install that came from an invitation; Execute
 * is inherited, and Default creates new collaborators each time.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILobbyInviteInstallHandlerFunction"/>
public sealed class LobbyInviteInstallHandlerFunction(string eventName, IAnalyticsManager analyticsManager)
    : EventHandlerFunction(eventName, analyticsManager), ILobbyInviteInstallHandlerFunction
{
    public static LobbyInviteInstallHandlerFunction Default => new(BrindleEvents.LobbyInviteInstall, new AnalyticsManager());
}
