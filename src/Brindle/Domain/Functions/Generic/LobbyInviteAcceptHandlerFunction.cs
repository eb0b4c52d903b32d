using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Managers;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ILobbyInviteAcceptHandlerFunction"/>
public sealed class LobbyInviteAcceptHandlerFunction(string eventName, ISessionDataRepository sessionData, IAnalyticsManager analyticsManager)
    : ILobbyInviteAcceptHandlerFunction
{
    public static LobbyInviteAcceptHandlerFunction Default => new("lobby_invite_accept", new BrindleSessionDataRepository(), new AnalyticsManager());

    public void Execute() => analyticsManager.LogRegularEvent(eventName, new() { ["is_first_session"] = sessionData.IsFirstSession() });
}
