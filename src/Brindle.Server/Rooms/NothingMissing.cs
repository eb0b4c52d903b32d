using Microsoft.AspNetCore.SignalR;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>Refuses messages with a null in place of a whole argument, which no reader of JSON looks for.</summary>
internal sealed class NothingMissing : IHubFilter
{
    public ValueTask<object?> InvokeMethodAsync(HubInvocationContext invocationContext, Func<HubInvocationContext, ValueTask<object?>> next) =>
        invocationContext.HubMethodArguments.Contains(null) ? throw new HubException("Something is missing.") : next(invocationContext);
}
