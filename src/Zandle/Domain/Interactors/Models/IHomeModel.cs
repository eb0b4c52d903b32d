using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>What the home page shows of the player, kept up to date until it is disposed.</summary>
public interface IHomeModel : IDisposable
{
    IProperty<bool> IsUserHasActivePurchases { get; }

    /// <summary>The classic game to go on with.</summary>
    IProperty<Optional<GameSave>> LastGameSave { get; }

    /// <summary>Today's challenge, also when it was not played yet.</summary>
    IProperty<DailyChallengeResult> DailyChallengeResult { get; }

    IProperty<ZandleUser?> User { get; }

    void Initialize();

    /// <summary>
    /// Ends the saved game for good: counts it as finished and deletes it. Call it when the player chooses a new game instead;
    /// it goes on after the page has left for that game and the model was disposed.
    /// </summary>
    /// <param name="newGameOpening">Tells whether the new game has opened; until then, and when it has not, the saved one stays.</param>
    Task DeleteLastGameSave(Task<bool> newGameOpening);
}
