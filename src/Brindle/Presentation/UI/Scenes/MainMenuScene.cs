using System.Runtime.CompilerServices;
using Kestrova.Common.Data.Players;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Core.Scenes;
using Kestrova.Core.Utils;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>Where the player chooses what to play.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class MainMenuScene : BrindleScene
{
    public const string Endpoint = "MainMenu";

    /// <summary>What the player last saw here, so that what came or went at the table is counted before his eyes.</summary>
    private static readonly PerGame<StrongBox<long?>> s_seenChips = new(static () => new());

    private readonly BrindleGamesModel _games = new();
    private readonly BalanceModel _balance = new();
    private readonly PlayersModel _players = new();
    private readonly BotMatch _match = new();
    private readonly CompositeDisposable _disposables = new();
    private PlayerBalance _owned = PlayerBalance.None;
    private bool _isLeaving;

    /// <summary>Prices mean something only to whoever has a wallet.</summary>
    private bool HasWallet => _owned.Currencies.Count > 0;

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Navigator.ClearHistory();
        _disposables.Add(_players.OnPlayerProfileChanged().Subscribe(ShowPlayer));
        _disposables.Add(_balance.OnPlayerBalanceChanged().Subscribe(ShowBalance));
        _ = ShowWhatIsKnown();
        _balance.RefreshPlayerBalance();
    }

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        _disposables.Dispose();
    }

    protected override void OnBackButtonPressed() => Navigator.CloseGame();

    private async Task ShowWhatIsKnown()
    {
        try
        {
            ShowBalance(await _balance.GetPlayerBalance(LoadingMode.Local));
            ShowPlayer(await _players.GetPlayerProfile(LoadingMode.Local, null));
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }

    private void ShowPlayer(PlayerProfile? profile)
    {
        var unsigned = LocalPlayer.Current;
        _playerName.Text = profile is { Nickname.Length: > 0 } ? profile.Nickname : unsigned.Name;
        _playerAvatar.SetImage(AvatarImagePathMapper.Default.Map(profile is { AvatarUrl.Length: > 0 } ? profile.AvatarUrl : unsigned.Avatar));
    }

    private void ShowBalance(PlayerBalance balance)
    {
        _owned = balance;
        _chips.Object.SetActive(HasWallet);
        foreach (var button in _gameButtons)
            button.SetGamePriceVisible(HasWallet);
        if (!HasWallet)
            return;

        var (chips, seen) = (balance.GetCurrencyAmount(CurrencyId.Chips), s_seenChips.Value);
        _chips.SetBalance(seen.Value ?? chips);
        _chips.CountTo(chips);
        seen.Value = chips;
    }

    /// <summary>The first tap counts: while its table is being laid, there is no other game to begin.</summary>
    private async void Play(BrindleGame game)
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        try
        {
            if (!await IsAffordable(game))
            {
                _isLeaving = false;
                return;
            }

            await _match.Start(game.Id);
            _isLeaving = await Navigator.OpenGame() is not null;
        }
        catch (Exception exception)
        {
            Log.Error(exception);
            _isLeaving = false;
        }
    }

    /// <summary>Nobody is kept from the table: whoever has too few chips may play for fun.</summary>
    private async Task<bool> IsAffordable(BrindleGame game)
    {
        if (!HasWallet || _owned.GetCurrencyAmount(CurrencyId.Chips) >= game.Cost)
            return true;

        NotEnoughBalanceDialogOpenHandlerFunction.Default.Execute();
        var dialog = await Navigator.OpenMessageBoxDialog(this, MessageBoxDialogViewModel.CreateChoice(
            StringId.ChipsShortTitle.ToText(),
            StringId.ChipsShortText.ToText().Replace("{n}", game.Cost.ToReadableNumber()),
            StringId.PlayForFunButton.ToText(),
            StringId.CancelButton.ToText(),
            requestCode: 0));
        if (dialog is not MessageBoxDialogScene messageBox)
            return false;

        await messageBox.Closed;
        return messageBox.Result.IsPositive;
    }

    /// <summary>Which page to show, and whether to offer the last game once more.</summary>
    public sealed class OpenSceneArgs : Bundle
    {
        public OpenSceneArgs(MainMenuPage page, bool withStartNewGameOption)
        {
            Set("page", page);
            Set("start-new-game", withStartNewGameOption);
        }
    }
}
