/*
 * Shows how one finished game went: a sentence with both scores, the details on a card, and the
 * main player's avatar on a won or lost background. On creation the scene attaches itself to its
 * presenter and then hands over the result from the scene arguments. The presenter works back
 * through the view methods, which fill the widgets or open other scenes. It also hears of touches
 * on the button and the card, of the scene being entered, and is detached when the scene is
 * destroyed.
 */
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Extentions;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>How the game went.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class GameResultScene : BrindleScene<IGameResultContract.IGameResultPresenter, GameResultPresenter>, IGameResultContract.IGameResultView
{
    public const string Endpoint = "GameResult";

    public void SetGameResult(GameResultViewModel gameResult)
    {
        var won = gameResult.IsMainPlayerWins;
        _avatarBackgroundWon.SetActive(won);
        _avatarBackgroundLost.SetActive(!won);
        _subtitle.Text = Describe(gameResult);
        _gameResultCard.SetLightEnabled(won);
        _gameResultCard.SetScoreMultiplier("x" + gameResult.WinScoreMultiplier.ToReadableFraction());
        // A multiplier of exactly 1 still gets its "x" text but does not count as multiplied,
        // while 1.5 does.
        _gameResultCard.SetMultiplied(gameResult.WinScoreMultiplier > 1);
        _gameResultCard.SetFinalScore(gameResult.MainPlayerFinalScore.ToReadableNumber());
        _gameResultCard.SetGameScore(gameResult.MainPlayerGameScore.ToReadableNumber());
        _gameResultCard.SetTotalRounds(gameResult.TotalRounds.ToReadableNumber());
        _gameResultCard.SetWonRounds(gameResult.RoundsWon.ToReadableNumber());
        _gameResultCard.SetGameDuration(gameResult.GameDuration.ConvertToRemainTimeString(false));
    }

    public void PlayOnWinSfx()
    {
        // SetGameResult does not start this effect, so it needs its own call. Without audio the
        // effect still shows.
        _winVfx.SetActive(true);
        GetAudio()?.PlayWinSfx();
    }

    public void OpenMainMenu(MainMenuPage mainMenu, bool withStartNewGameOption) => Navigator.OpenMainMenu(mainMenu, withStartNewGameOption);

    public void OpenGameResults(GameResultViewModel gameResult) => Navigator.OpenGameResultsDialog(gameResult);

    /// <summary>The friends still sit in their room.</summary>
    public void OpenLobby() => Navigator.OpenLobby("");

    public void SetMainPlayerProfile(BrindlePlayerViewModel brindlePlayer)
    {
        _playerAvatar.SetImage(brindlePlayer.Avatar);
        _playerName.Text = brindlePlayer.Name;
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        // The view is attached first, so that whatever Initialize shows has somewhere to go.
        // Without a result in the arguments Initialize is not called.
        Presenter.AttachView(this);
        if (SceneArgs<GameResultViewModel>.Read(Args) is { } result)
            Presenter.Initialize(result);
    }

    protected override void BindView()
    {
        _btnContinue.OnClickListener = _ => Presenter.OnBtnContinueClick();
        _gameResultCard.OnClickListener = _ => Presenter.OnGameResultCardClick();
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.OnViewReady();
    }

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        Presenter.DetachView();
    }

    /// <summary>Who won, and by how much.</summary>
    private static string Describe(GameResultViewModel result)
    {
        var opponentsScore = result.Result.ResultState.GetPlayerScore(result.OpponentPlayer.Id);
        // The scores trade places so that "[won]" gets the winner's: a player who loses 60 to 100
        // reads 100 as won and 60 as lost.
        var (text, won, lost) = result.IsMainPlayerWins
            ? (StringId.TableResultWonText, result.MainPlayerGameScore, opponentsScore)
            : (StringId.TableResultLostText, opponentsScore, result.MainPlayerGameScore);
        // The name goes in last, so a name that itself contains "[won]" or "[lost]" is left as it
        // is.
        return text.ToText()
            .Replace("[won]", won.ToReadableNumber())
            .Replace("[lost]", lost.ToReadableNumber())
            .Replace("[name]", BrindlePlayerViewModelMapper.Default.Map(result.OpponentPlayer).Name);
    }

    /// <summary>Which game.</summary>
    public sealed class OpenSceneArgs(GameResultViewModel? data) : SceneArgs<GameResultViewModel>(data);
}
