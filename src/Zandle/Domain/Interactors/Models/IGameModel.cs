using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>
/// One puzzle game, from the deal to its end. Subscribe first, then call <see cref="Initialize"/> and, once the board
/// is on screen, <see cref="StartGame"/>; everything that happens arrives through <see cref="OnGameEvent"/>, in order.
/// </summary>
public interface IGameModel : IDisposable
{
    IProperty<bool> BannerVisibility { get; }

    IProperty<bool> IsUserHasActivePurchases { get; }

    IProperty<GameProperties> GameProperties { get; }

    IProperty<DailyChallengeGameProperties> DailyChallengeGameProperties { get; }

    ISource<GameEvent> OnGameEvent { get; }

    /// <summary>A hint needs an ad before it can be used.</summary>
    ISource<RequestAdEventsArgs> OnRequestAdForHint { get; }

    /// <summary>The placement of an interstitial that may be shown now.</summary>
    ISource<string> OnRequestIntersitialAd { get; }

    /// <summary>Whoever played this game no longer plays on this device. It is stored for them, and over for whoever comes now.</summary>
    ISource OnPlayerLeft { get; }

    /// <summary>Lays out a new game or goes on with a saved one.</summary>
    void Initialize(
        GameProperties? gameProperties,
        DailyChallengeGameProperties? dailyChallengeGameArgs,
        JourneyGameSave? journeyEventGameSave,
        GameSave? savePoint);

    void StartGame();

    void RequestSaveGame();

    /// <summary>The player tapped this cell.</summary>
    void ToggleBoardCell(int numberId);

    /// <summary>Whether a tap on this cell would only pick it or let go of it, which can be taken back.</summary>
    bool IsOnlyPick(int numberId);

    /// <summary>The last tap was none: it began a scroll.</summary>
    void TakeBackPick();

    void UseAddNumbersHint();

    void UseLightbulbHint();

    void UseUndoHint();

    /// <summary>Arms the bomb, the swap or the eraser for the next tap.</summary>
    void EnableHint(GameHintId hint);

    void DisableHint(GameHintId hint);

    /// <summary>Answers the offer to revive the game.</summary>
    void SetReviveResult(bool success);

    void SetWatchAdForHintResult(GameHintId hint, bool success);

    void SetBannerRequired(bool required);

    void SetOverlayDialogsCount(int count);

    /// <param name="time">Seconds since the game was opened.</param>
    void SetGameTime(double time);

    /// <summary>Ends the game at once, for trying out the result screens.</summary>
    void RequestFinishGame(bool successfully);

    /// <summary>Lets the game play itself, for trying out long games.</summary>
    void RequestAutoCompleteGame();

    /// <summary>Adds points without a move, for trying out scores.</summary>
    void RequestAddGameScore(int delta);

    /// <summary>The player is past the first session or the first stages.</summary>
    bool IsUserEngaged();
}
