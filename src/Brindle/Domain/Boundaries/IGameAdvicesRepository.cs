using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Advice for a player who waits.</summary>
public interface IGameAdvicesRepository
{
    List<GameAdvice> GetAdvices();
}
