/*
 * Offers the players at the table, as TablePlayers follows them, together with the mute flags that
 * the chat repository keeps. Initialize starts the following, and Dispose ends it.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc cref="IGamePlayersModel"/>
public sealed class GamePlayersModel : IGamePlayersModel
{
    private readonly TablePlayers _players = new(new GameRepository());
    private readonly IChatRepository _chatRepository = new ChatRepository();
    private readonly CompositeDisposable _disposables = [];

    public IProperty<BrindlePlayer> MainPlayer() => _players.Main;

    public IProperty<BrindlePlayer> OpponentPlayer() => _players.Opponent;

    public IProperty<Dictionary<string, bool>> MutedPlayers() => _chatRepository.GetMutedPlayers();

    /// <summary>
    /// An id without an entry counts as not muted, so the first ToggleMute for it mutes.
    /// </summary>
    public bool IsPlayerMuted(string playerId) => MutedPlayers().Get().GetValueOrDefault(playerId);

    public void ToggleMute(string playerId)
    {
        if (playerId == _players.Main.Get().Id)
            Log.PublicInfo("you can not mute main player");
        else
            _chatRepository.SetPlayerMuted(playerId, !IsPlayerMuted(playerId));
    }

    public void Initialize()
    {
        // Clearing first keeps a repeated Initialize from adding a second following beside the
        // earlier one.
        _disposables.Clear();
        _disposables.Add(_players.Follow());
    }

    public void Dispose() => _disposables.Dispose();
}
