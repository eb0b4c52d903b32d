/*
 * Provides the tournament tests with several players, one cloud and a calendar that they set
 * themselves. As puts a player's device in play, On sets the day, Score saves a game, and Visit
 * opens the page and waits until it has settled; they return the club, so a scene reads as one
 * chain. As comes before Score and Visit, because it creates the repository they use. One page is
 * open at most, and Leave closes it whenever a player or page changes.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Tests;
using Kestrova.Zandle.Data.Repositories;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.DI;

namespace Kestrova.Zandle.Tests.Tournaments;

/// <summary>Players with a device each, who meet in one cloud. One plays at a time, and the tests turn the calendar.</summary>
internal sealed class Club : TimeProvider, IDisposable
{
    private readonly Household _home = new();
    private readonly ZandleDataMappersFactory _mappers = new();

    /// <summary>
    /// The clock is shared by the whole program, so one club at a time can hold it; Dispose hands
    /// it back.
    /// </summary>
    public Club() => WallClock.Source = this;

    public DateTimeOffset Now { get; set; } = new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);

    public Household Home => _home;

    public IZandleTournamentsRepository Tournaments { get; private set; } = null!;

    public ZandleTournamentsModel? Page { get; private set; }

    /// <summary>What the pages told the present player to have won; a cup has a page of its own.</summary>
    public List<ZandleTournamentRewards> Announced { get; } = [];

    /// <summary>
    /// Needs an open page, so Visit or Open comes first.
    /// </summary>
    public string Table => Draw(Page!.TournamentTotalScoreLeaderboard.Get());

    public long Lightbulbs => _home.Lightbulbs();

    public int Cups => _home.Wait(_home.Game.GetInventoryService().GetPlayerInventoryItems(DataSource.Remote)).Sum(item => item.Amount);

    public override DateTimeOffset GetUtcNow() => Now;

    public Club On(int month, int day)
    {
        Now = new(2026, month, day, 12, 0, 0, TimeSpan.Zero);
        return this;
    }

    /// <summary>Hands the device of that player to the table.</summary>
    public Club As(string player, bool isOffline = false)
    {
        Leave();
        _home.Play(player, isOffline);
        // Built after Play, since it is bound to the game of the player who has just taken over.
        Tournaments = CreateRepository();
        return this;
    }

    public Club Score(int points)
    {
        // The points go in as the game's score and as the player's best score, so both tables
        // move.
        _home.Wait(Tournaments.SaveTournamentGameStatistics("monthly_classic", new(points, points, 1, 1, 0, 0, 0, 0, 60, true)));
        _home.Settle();
        return this;
    }

    /// <summary>Looks at the menu's first page, until nothing more comes.</summary>
    public Club Visit(bool seesRewards = true)
    {
        Open(seesRewards);
        _home.Settle();
        return this;
    }

    public ZandleTournamentsModel Open(bool seesRewards = true)
    {
        Leave();
        var page = Page = new(CreateGames(), Tournaments, new ZandleIllustrationsRepository());
        // Subscribed before Initialize, or the first events could be missed. Initialisation
        // settles ended seasons and requests the rewards remotely; rewards received later are
        // requested locally; what is then shown is recorded, and acknowledged if the player sees
        // it.
        page.OnInitialized.Subscribe(() =>
        {
            page.ProcessTournamentPlayerResults();
            page.RequestShowTournamentReceivedRewards(LoadingMode.Remote);
        });
        page.OnReceivedRewards.Subscribe(() => page.RequestShowTournamentReceivedRewards(LoadingMode.Local));
        page.OnRequestShowReceivedRewards.Subscribe(rewards =>
        {
            Announced.Add(rewards);
            if (seesRewards)
                page.AcknowledgeTournamentPlayerResults();
        });
        page.Initialize();
        return page;
    }

    public void Dispose()
    {
        Leave();
        _home.Dispose();
        WallClock.Source = System;
    }

    public ZandleTournamentsRepository CreateRepository() => new(
        _mappers.CreateGamePreviewMapper(),
        _mappers.CreateGamePropertyMapper(),
        _mappers.CreateTournamentIdMapper(),
        _mappers.CreateTournamentPlayerResultStateMapper(),
        _mappers.CreateZandleTournamentMapper(),
        _mappers.CreateZandleTournamentInfoMapper(),
        _mappers.CreateZandleTournamentPlayerProfileMapper(),
        _mappers.CreateZandleTournamentLeaderboardPlayerMapper(),
        _mappers.CreateZandleTournamentPlayerRewardMapper(),
        _mappers.CreateZandleTournamentPlayerResultRewardMapper(),
        _home.Game);

    private ZandleGameRepository CreateGames() => new(
        _mappers.CreateGamePreviewMapper(), _mappers.CreateSerializableGameSaveMapper(), _mappers.CreateGameSaveMapper(), _home.Game);

    /// <summary>
    /// Gives "1:500 2:300*" for two rows, the star marking the present player; "none" is a missing
    /// table, an empty text one without rows.
    /// </summary>
    private static string Draw(ZandleTournamentLeaderboard? leaderboard) => leaderboard is null
        ? "none"
        : string.Join(' ', leaderboard.BestPlayers.Select(row => $"{row.Position}:{row.Score}{(row == leaderboard.MyUser ? "*" : "")}"));

    private void Leave()
    {
        Page?.Dispose();
        Page = null;
        Announced.Clear();
    }
}
