using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>What is remembered until the game is closed.</summary>
public interface IBrindleSessionDataRepository : ISessionDataRepository
{
    /// <summary>What the next win is multiplied with.</summary>
    IMutableProperty<float> WinnerGameScoreMultiplier();

    IMutableProperty<int> MainMenuOpenCounter();

    IMutableProperty<bool> IsRequestedAuth();

    IMutableProperty<BrindleGameId> LastPlayedGame();
}
