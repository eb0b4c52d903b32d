using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The wheel that a player may spin before a game: what he wins multiplies the score of that game.</summary>
public interface IGameScoreMultiplierRouletteModel : IDisposable
{
    /// <summary>What the next spin costs; none when there is nothing better left to win.</summary>
    IProperty<SpinType> ActiveSpin();

    /// <summary>What is on the wheel, in its order.</summary>
    IProperty<List<SpinScoreMultiplierRoulettePrize>> ActiveSpinPrizes();

    /// <summary>The chips that may be spent on spins: the price of the game is kept back.</summary>
    IProperty<CurrencyAmount> PlayerBalance();

    IProperty<CurrencyAmount> PaidSpinPrice();

    /// <param name="brindleGameId">The game that starts afterwards.</param>
    void Initialize(BrindleGameId brindleGameId);

    Task<SpinMultiplierRouletteResult> Spin();
}
