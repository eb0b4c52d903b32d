/*
 * Hands out the mutable properties of BrindleSessionDataStorage themselves rather than their
 * present values, so a caller can read and set them. The state lives in that storage, not in this
 * repository, which adds no fields to its base class.
 */
using Kestrova.Common.Data.Shared;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc cref="IBrindleSessionDataRepository"/>
public sealed class BrindleSessionDataRepository : SessionDataRepository, IBrindleSessionDataRepository
{
    public IMutableProperty<float> WinnerGameScoreMultiplier() => BrindleSessionDataStorage.ActiveGameScoreMultiplier;

    public IMutableProperty<int> MainMenuOpenCounter() => BrindleSessionDataStorage.MainMenuOpenCounter;

    public IMutableProperty<bool> IsRequestedAuth() => BrindleSessionDataStorage.IsRequestedAuth;

    public IMutableProperty<BrindleGameId> LastPlayedGame() => BrindleSessionDataStorage.LastPlayedGame;
}
