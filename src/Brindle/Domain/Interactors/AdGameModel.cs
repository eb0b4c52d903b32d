/*
 * Runs a card game whose prize follows an ad. Initialize loads the game, PickCard deals three
 * cards and fixes the prize, and Play has the repository pay it; they must be called in that
 * order. The picked result stays in place until a payment succeeds, which blocks a second pick and
 * lets a failed payment be tried again. Each paid round may move and widen the caret, the window
 * of sorted prizes that the next picked card is drawn from.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
/// <remarks>The longer somebody plays, the better the prizes that his card is dealt from.</remarks>
public sealed class AdGameModel(IMiniGamesRepository miniGamesRepository) : IAdGameModel
{
    private const int MinimalRewardForNonSkippableAd = 145;
    private const int InitialStepsToExpandCaret = 0;
    private const int InitialCaretSize = 5;
    private const int CardsCount = 3;

    private readonly BehaviorProperty<OperationState> _initializationState = new(OperationState.None);
    private readonly BehaviorProperty<AdGameResult> _gameResult = new(AdGameResult.Empty);
    private readonly BehaviorProperty<OperationState> _gameState = new(OperationState.None);
    private readonly BehaviorProperty<MiniGame> _adGame = new(MiniGame.None);
    /// <summary>
    /// Paid rounds left until the caret grows. At 0 the first paid round already expands it.
    /// </summary>
    private int _stepsToExpandCaret = InitialStepsToExpandCaret;
    private int _caretSize = InitialCaretSize;
    private int _iteration;
    /// <summary>
    /// Set by the pick and sent along by Play, so the payment matches the ad that the card was
    /// drawn for.
    /// </summary>
    private bool _hasWatchedFullAd;

    /// <summary>Names the picked card until it is paid.</summary>
    private string? _playId;

    public AdGameModel() : this(new MiniGamesRepository())
    {
    }

    public IProperty<OperationState> InitializationState() => _initializationState;

    public IProperty<MiniGame> AdGame() => _adGame;

    public IProperty<OperationState> GameState() => _gameState;

    public IProperty<AdGameResult> GameResult() => _gameResult;

    public async Task<bool> Initialize()
    {
        // Only the first call loads. A call during loading gets false at once, and one after
        // success gets true.
        if (_initializationState.Get() != OperationState.None)
            return _initializationState.Get() == OperationState.Completed;

        _initializationState.Set(OperationState.InProgress);
        try
        {
            // The remote game is asked for only when there is no local one; Refresh brings a newer
            // one later.
            var game = await miniGamesRepository.GetMiniGame(LoadingMode.Local, MiniGameId.AdGame)
                ?? await miniGamesRepository.GetMiniGame(LoadingMode.Remote, MiniGameId.AdGame);
            if (game is not null)
                _adGame.Set(game);
            _gameState.Set(OperationState.None);
            // Without a game the state goes back to None, so that a later Initialize can try
            // again.
            _initializationState.Set(game is null ? OperationState.None : OperationState.Completed);
            return game is not null;
        }
        catch
        {
            // Without this reset a failed load would stay InProgress and block further attempts.
            _initializationState.Set(OperationState.None);
            throw;
        }
    }

    public async Task Refresh()
    {
        // When the server has no game, the one already loaded stays.
        if (await miniGamesRepository.GetMiniGame(LoadingMode.Remote, MiniGameId.AdGame) is { } game)
            _adGame.Set(game);
    }

    public async Task<MiniGamePlayResult> Play()
    {
        var picked = _gameResult.Get();
        if (picked.IsEmpty)
            throw new InvalidOperationException("Player must pick a card!");

        // A retry after a failure sends the same id again, so both attempts name the same pick. It
        // is cleared only after success.
        _playId ??= Guid.NewGuid().ToString();
        var result = await miniGamesRepository.PlayMiniGame(
            MiniGameId.AdGame, CurrencyId.None, 0, picked.SelectedPrize.Id, _playId, _hasWatchedFullAd);
        if (!result.IsSuccess)
            return result;

        _playId = null;
        // The state turns Completed while the result still holds the card; only then is the result
        // emptied, which allows the next pick.
        _gameState.Set(OperationState.Completed);
        _gameResult.Set(AdGameResult.Empty);
        ExpandCaret();
        return result;
    }

    public AdGameResult PickCard(AdType adType, int index)
    {
        if (_initializationState.Get() != OperationState.Completed)
            throw new InvalidOperationException("AdGame is not initialized!");
        if (index is < 0 or >= CardsCount)
            throw new ArgumentOutOfRangeException(nameof(index), "Index must be between [0;2]");
        // A second pick gets the first result back, whatever ad and index it names, so nobody can
        // draw again before the payment.
        if (!_gameResult.Get().IsEmpty)
        {
            EngineLog.Warning("Player already picked up a card");
            return _gameResult.Get();
        }

        _hasWatchedFullAd = adType == AdType.Rewarded;
        // Ascending order matters: DrawFromCaret treats a higher index as a better prize. At least
        // one prize in chips is needed.
        List<MiniGamePrize> prizes = [.. _adGame.Get().Prizes.Where(static prize => prize.Currency == CurrencyId.Chips).OrderBy(static prize => prize.Amount)];
        // The cards are drawn evenly from the chip prizes, and repeats may occur. The picked one
        // is then replaced by the caret's draw.
        var cards = Enumerable.Range(0, CardsCount).Select(_ => prizes[Random.Shared.Next(prizes.Count)]).ToList();
        // After a rewarded ad only prizes above 145 count; if there are none, the draw falls back
        // to the whole list.
        var better = _hasWatchedFullAd ? prizes.FindAll(static prize => prize.Amount > MinimalRewardForNonSkippableAd) : [];
        cards[index] = DrawFromCaret(better.Count > 0 ? better : prizes);
        _gameState.Set(OperationState.InProgress);
        _gameResult.Set(new(cards, index));
        return _gameResult.Get();
    }

    private MiniGamePrize DrawFromCaret(List<MiniGamePrize> prizes)
    {
        // The window starts at the iteration, but leaves at least three prizes above it if there
        // are that many. With 10 prizes, iteration 2 and size 7, start is 2 and the draw takes
        // indexes 2 to 8.
        var start = Math.Clamp(prizes.Count - CardsCount, 0, _iteration);
        return prizes[Random.Shared.Next(start, Math.Min(start + _caretSize, prizes.Count))];
    }

    private void ExpandCaret()
    {
        // The wait grows by one each time: the caret expands after paid rounds 1, 2, 4, 7, 11 and
        // so on.
        if (--_stepsToExpandCaret > 0)
            return;

        _stepsToExpandCaret = ++_iteration;
        // The size grows from 5 by one per expansion, up to the number of prizes in the game.
        _caretSize = Math.Min(_caretSize + 1, _adGame.Get().Prizes.Count);
    }
}
