using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc cref="IBotMatch"/>
public sealed class BotMatch : IBotMatch
{
    public Task Start(BrindleGameId game) => throw new NotImplementedException();
}
