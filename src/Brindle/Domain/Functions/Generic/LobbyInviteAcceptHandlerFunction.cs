/*
 * Logs one analytics event when an invitation is accepted, with a single argument that tells
 * whether this is the first session.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILobbyInviteAcceptHandlerFunction"/>
public sealed class LobbyInviteAcceptHandlerFunction(string eventName, ISessionDataRepository sessionData, IAnalyticsManager analyticsManager)
    : ILobbyInviteAcceptHandlerFunction
{
    public static LobbyInviteAcceptHandlerFunction Default => new(BrindleEvents.LobbyInviteAccept, new BrindleSessionDataRepository(), new AnalyticsManager());

    /// <summary>
    /// The session flag is read when the event is logged, not when the handler is built.
    /// </summary>
    public void Execute() => analyticsManager.LogRegularEvent(eventName, new() { [BrindleEvents.Args.IsFirstSession] = sessionData.IsFirstSession() });
}
