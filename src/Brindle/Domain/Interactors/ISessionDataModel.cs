using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>What is remembered until the game is closed.</summary>
public interface ISessionDataModel
{
    IMutableProperty<BrindleGameId> LastPlayedGame();

    IMutableProperty<float> WinnerGameScoreMultiplier();
}
