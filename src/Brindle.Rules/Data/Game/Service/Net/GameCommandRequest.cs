using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.Service.Net;

/// <summary>A command that may be sent, or what speaks against it.</summary>
public sealed record GameCommandRequest(ExecutionException Error, GameCommand? Command)
{
    public bool IsSuccess => Command is not null && Error.None;
}
