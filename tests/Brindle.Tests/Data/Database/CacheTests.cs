/*
 * Checks the mappers and the tables together: a test maps server records to entries, inserts them,
 * selects them again and maps the rows to what the game works with. The constructor creates and
 * prepares the database and adds the player "me", on whom many of the queries depend. Much of what
 * is checked lies in the queries and not in the mappers, such as order, which of two rows wins,
 * and which rows are left out for want of a partner in another table.
 */
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Data.Database;

/// <summary>From the server's records through the cache to what the game shows.</summary>
public sealed class CacheTests : IDisposable
{
    /// <summary>
    /// Seconds from 1970 to the start of 2040: 25,567 days of 86,400 seconds. The number is above
    /// int.MaxValue (2,147,483,647), so a time squeezed into an int on its way would show up as a
    /// wrong year.
    /// </summary>
    private const long In2040 = 2_208_988_800;

    private readonly HeadlessHost _host = new();

    public CacheTests()
    {
        // Create has to come first, because Prepare works on the instance it leaves behind.
        CommonDatabase.Create("Cache", 13);
        ApplicationDatabase.Instance!.Prepare();
        CommonDatabase.Players.InsertOrIgnore("me", "my user");
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_league_comes_back_with_its_season_its_table_and_its_awards_by_place()
    {
        // Index 4 is the middle one of the second three leagues, which gives Emerald and tier 2.
        // StopAt is far beyond any date that DateTime can hold and has to end up in the year 9999
        // instead of throwing.
        var score = new LeagueScoreData
        {
            LeagueId = "emerald",
            GroupId = "group 7",
            Season = 12,
            State = "player.involved.now",
            LeagueDetails = new() { Index = 4, StartedAt = In2040, StopAt = long.MaxValue, GroupSize = 30 },
        };
        // SelectLeague below is given the player and not the league, so the player's own row must
        // name "emerald".
        CommonDatabase.Players.UpdateLeague("me", "emerald");
        CommonDatabase.Leagues.InsertLeague(LeagueEntryMapper.Map(score), replace: true);
        // With replace set to false the row already there wins, so the group is still "group 7" at
        // the end.
        CommonDatabase.Leagues.InsertLeague(new("emerald", "another group", 0), replace: false);
        var hat = new CatalogItemData { Id = "hat", Name = "Hat", ItemType = "style", ItemClass = "style-brindle" };
        // The award for the hat is expected to return with the name "Hat", so the item is put into
        // the catalogue first.
        CommonDatabase.CatalogItems.InsertCatalogItems(CatalogItemEntryMapper.Map(hat));
        Award("1", new() { ContentType = "currency", CurrencyId = "chips", Amount = 100 });
        Award("1", new() { ContentType = "inventory", CatalogItem = hat, Amount = 200 });
        Award("2,3", new() { ContentType = "leagueScore", Amount = 50 });
        // A range that runs backwards, from 9 to 4, must not turn up among the awards.
        Award("9,4", new() { ContentType = "currency", CurrencyId = "chips", Amount = 5 });

        var row = CommonDatabase.Leagues.SelectLeague("me")!;
        var league = LeagueInfoMapper.Map(row, CommonDatabase.LeagueAwards.SelectAwards(row.Id));

        Assert.Equal(("group 7", 12, 2, DivisionType.Emerald, true), (league.GroupId, league.Season, league.Tier, league.Division, league.PlayerParticipating));
        Assert.Equal((2040, 9999), (league.SeasonStart.Year, league.SeasonEnd.Year));
        // The places come with the last first, 2 to 3 before 1, and the two awards for place 1 are
        // joined into one with two contents.
        Assert.Equal([new(2, 3), new(1, 1)], league.Awards.Select(static award => award.Place));
        Assert.Equal(ScoreType.LeagueScore, Assert.Single(league.Awards[0].Content).Score);
        Assert.Equal(CurrencyId.Chips, league.Awards[1].Content[0].Currency);
        Assert.Equal(("Hat", CatalogItemClass.BrindleStyle), (league.Awards[1].Content[1].CatalogItem!.Name, league.Awards[1].Content[1].CatalogItem!.ItemClass));

        void Award(string places, ContentObjectData content) =>
            CommonDatabase.LeagueAwards.InsertAward(BaseLeagueAwardEntryMapper.Map(content, "emerald", new(places)));
    }

    [Fact]
    public void A_league_table_is_that_of_the_players_league_in_order()
    {
        CommonDatabase.Players.UpdateLeague("me", "gold");
        // A row in a league the player is not in. It must stay out of the table, which follows the
        // league "gold" set above.
        CommonDatabase.LeaguePlayers.InsertLeaguePlayer(new("me", "ruby", "", 1, 1, "up"));
        // Inserted as positions 3, 2, 1, so the right order cannot come from the order of
        // insertion. The missing zone of "bob" has to become None.
        foreach (var (id, position, zone) in new[] { ("ada", 3, "down"), ("me", 2, "safe"), ("bob", 1, (string?)null) })
        {
            var player = new LeaguePlayerResultData { UserId = "user", Player = new() { Id = id, DisplayName = id }, Position = position, Zone = zone };
            // The player "me" exists already and is not replaced, so his nickname stays empty in
            // the table below although the record calls him "me".
            CommonDatabase.Players.InsertPlayer(PlayerEntryMapper.Map(player, "gold"), replace: false);
            CommonDatabase.LeaguePlayers.InsertLeaguePlayer(BaseLeaguePlayerEntryMapper.Map(player, "gold", "group"));
        }

        var table = CommonDatabase.LeaguePlayers.SelectLeaguePlayers("me").ConvertAll(static row => LeaguePlayerMapper.Map(row, "me"));
        Assert.Equal(
            [("bob", false, LeagueZone.None), ("", true, LeagueZone.Safe), ("ada", false, LeagueZone.Down)],
            table.Select(static player => (player.Nickname, player.IsMe, player.Zone)));

        // The others leave the table, but the row of the player named here has to stay.
        CommonDatabase.Players.DeletePlayersInLeagues("me");
        Assert.Equal("me", Assert.Single(CommonDatabase.LeaguePlayers.SelectLeaguePlayers("me")).PlayerId);
    }

    [Fact]
    public void A_tournament_comes_back_with_the_players_place_in_it()
    {
        // One record feeds two tables: the tournament itself, and the player's score and position
        // in it.
        var data = new GroupedLeaderboardData { Id = "t", TourneyClass = "weekly", IsPlayerParticipating = true, Score = 70, Position = 4, FinishedAt = In2040 };
        CommonDatabase.Tournaments.InsertTournament(TournamentEntryMapper.Map(data));
        CommonDatabase.TournamentPlayers.InsertTournamentPlayer(BaseTournamentPlayerEntryMapper.Map(data, "me"));
        var award = new ContentObjectData { ContentType = "currency", CurrencyId = "coins", Amount = 10 };
        CommonDatabase.TournamentAwards.InsertAward(BaseTournamentAwardEntryMapper.Map(award, "t", new("1,3")));

        // The query takes the server's name for the class, so the enum value is translated first.
        var name = CloudNames.TournamentClassQueryMapper.Map(TournamentClass.Weekly);
        var info = PlayerTournamentInfoMapper.Map(
            CommonDatabase.Tournaments.SelectTournamentByClass(name)!,
            CommonDatabase.TournamentAwards.SelectAwards("t"),
            CommonDatabase.TournamentPlayers.SelectTournamentPlayer("t", "me"),
            "me");

        Assert.Equal((TournamentClass.Weekly, 2040, true), (info.Tournament.TourneyClass, info.Tournament.EndDate.Year, info.Tournament.PlayerParticipating));
        Assert.Equal((4, 70, true), (info.Player!.Position, info.Player.Score, info.Player.IsMe));
        Assert.Equal(new(1, 3), Assert.Single(info.Tournament.Awards).Place);
        // A player without a row, or a class that is null, gives null and no exception.
        Assert.Null(CommonDatabase.TournamentPlayers.SelectTournamentPlayer("t", "ada"));
        Assert.Null(CommonDatabase.Tournaments.SelectTournamentByClass(null));
    }

    [Fact]
    public void The_leaderboard_is_in_order_and_leaves_out_who_is_not_known()
    {
        CommonDatabase.Players.InsertPlayer(new("ada", "user", "Ada", "cat", "de", "gold", 1, 2), replace: false);
        // The rows are out of order, and "nobody" has no row among the players. He is dropped
        // although he stands second, and "ada" follows "me" directly.
        CommonDatabase.LeaderboardPlayers.InsertLeaderboardPlayers([new("ada", 50, 3), new("nobody", 60, 2), new("me", 70, 1)]);

        var players = CommonDatabase.LeaderboardPlayers.SelectLeaderboardPlayers();
        Assert.Equal(["me", "ada"], players.Select(static player => player.PlayerId));
        Assert.Equal(new("ada", "user", "Ada", "cat", "de", "gold", 1, 2), players[1].Player);
    }

    [Fact]
    public void An_offer_gives_all_its_parts_and_goes_with_its_group_only()
    {
        // The offer has two parts, and both must come back in one item, not as two items with one
        // part each.
        Sell("chips box", "chips", price: "cash", "hat", "chips");
        Sell("gift", "chips", price: null, "chips");
        Sell("other", "offers", price: "cash", "chips");

        var items = ShopItemMapper.Map(CommonDatabase.ShopItems.SelectShopItems("chips"));
        // Sell gives each item a price of 100 without a currency, which must not count. The box
        // therefore costs 250, and the gift, whose second price has no currency either, is free.
        Assert.Equal([("chips box", false, 2, 250), ("gift", true, 1, 0)], items.Select(static item =>
            (item.Id, item.IsFree, item.Content.Count, item.Payments.FirstOrDefault()?.Amount ?? 0)));
        Assert.Equal("hat", items[0].Content.Find(static part => part.HasCatalogItem)!.CatalogItem!.Id);

        // Deleting one group takes its items along but leaves those of "offers". With null for the
        // group, "offers" goes as well.
        CommonDatabase.Shop.DeleteShops("chips");
        Assert.Empty(CommonDatabase.ShopItems.SelectShopItems("chips"));
        Assert.Single(CommonDatabase.ShopItems.SelectShopItems("offers"));
        CommonDatabase.Shop.DeleteShops(null);
        Assert.Empty(CommonDatabase.Shop.SelectShops("offers"));

        // The parts get their index as amount, and "hat" becomes a catalogue item where other
        // names become currencies.
        static void Sell(string id, string group, string? price, params string[] parts)
        {
            var item = new ShopItemData
            {
                Id = id,
                Group = group,
                Prices = [new() { Amount = 100 }, new() { Amount = 250, CurrencyId = price }],
                Content = [.. parts.Select(static (part, index) => part == "hat"
                    ? new ContentObjectData { CatalogItem = new() { Id = "hat" }, Amount = index }
                    : new ContentObjectData { CurrencyId = part, Amount = index })],
            };
            // The offer and its parts go into separate tables, so both inserts are needed before
            // SelectShopItems can find it.
            CommonDatabase.Shop.InsertShop(ShopEntryMapper.Map(item));
            CommonDatabase.ShopItems.InsertShopItems(BaseShopItemEntryMapper.Map(item));
        }
    }

    [Fact]
    public void A_wallet_an_inventory_and_statistics_belong_to_one_player()
    {
        // Starts at the largest int, so that adding 3 gives 2,147,483,650, which only a long can
        // hold.
        CommonDatabase.Balance.InsertPlayerBalance(PlayerBalanceEntryMapper.Map(new() { CurrencyId = "chips", Amount = int.MaxValue }, "me"));
        CommonDatabase.Balance.UpdateAddPlayerBalance("me", "chips", 3);
        // Adding changes a row that exists but creates none: "me" has no coins and gets none, and
        // the chips for "ada" do not reach his wallet.
        CommonDatabase.Balance.UpdateAddPlayerBalance("me", "coins", 3);
        CommonDatabase.Balance.UpdateAddPlayerBalance("ada", "chips", 3);
        var wallet = new PlayerBalance("me", CommonDatabase.Balance.SelectPlayerBalance("me").ConvertAll(CurrencyAmountMapper.Map));
        Assert.Equal(int.MaxValue + 3L, wallet.GetCurrencyAmount(CurrencyId.Chips));
        Assert.Single(wallet.Currencies);

        // Mapping the box also yields the hat inside it, with the box as its parent. The hat's
        // power of 5 is above the box's 1, and it is expected first.
        var box = new CatalogItemData { Id = "box", Power = 1, Content = [new() { Id = "hat", Power = 5 }] };
        CommonDatabase.CatalogItems.InsertCatalogItems(CatalogItemEntryMapper.Map(box));
        // Of the two rows for the hat the first counts, so the amount is 2 and not 9. The item
        // "unknown" is missing from the catalogue and drops out, and the hat of "ada" is not his.
        CommonDatabase.PlayersInventory.InsertPlayerInventory([new("box", "me", 1), new("hat", "me", 2), new("hat", "me", 9), new("unknown", "me", 1), new("hat", "ada", 1)]);
        var items = CommonDatabase.PlayersInventory.SelectPlayerInventory("me").ConvertAll(PlayerInventoryItemMapper.Map);
        Assert.Equal([("hat", "box", 2), ("box", "", 1)], items.Select(static item => (item.Item.Id, item.Item.ParentId, item.Amount)));

        // Here the second row for the same player and game replaces the first, unlike in the
        // inventory above. Its last number, 90, returns as a time of 90 seconds.
        CommonDatabase.Statistics.InsertPlayerStatistics([new("me", "draw", 1, 2, 3, 4, 5, 6, 7, 8, 9), new("me", "draw", 10, 20, 30, 40, 50, 60, 70, 80, 90)]);
        var statistics = GameStatisticsMapper.Map(Assert.Single(CommonDatabase.Statistics.SelectPlayerStatistics("me")));
        Assert.Equal(
            (10, 20, 30, 40, 50, 60, 70, TimeSpan.FromSeconds(90)),
            (statistics.GamesPlayed, statistics.GamesWon, statistics.GamesLost, statistics.RoundsPlayed, statistics.RoundsWon, statistics.RoundsLost, statistics.TotalScore, statistics.TimeInGame));
    }

    [Fact]
    public void A_mini_game_comes_back_with_its_prices_and_prizes()
    {
        var data = new MiniGameData { Id = "adCoins", AvailableAt = In2040, Prices = [new() { CurrencyId = "tickets", Amount = 2 }], Prizes = [new() { Id = "a", CurrencyId = "chips", Amount = 5 }] };
        // This row is there to be overwritten: the year 2040 below shows that the second insert
        // has won.
        CommonDatabase.MiniGames.InsertMiniGame(new("adCoins", 0));
        CommonDatabase.MiniGames.InsertMiniGame(BaseMiniGameEntryMapper.Map(data));
        // Prices and prizes lie in tables of their own and are tied to the game by its id, which
        // the mappers are given separately.
        CommonDatabase.MiniGamesPrices.InsertPrices(data.Prices.Select(price => MiniGamePriceEntryMapper.Map(price, data.Id)));
        CommonDatabase.MiniGamesPrizes.InsertPrizes(data.Prizes.Select(prize => MiniGamePrizeEntryMapper.Map(prize, data.Id)));

        var row = CommonDatabase.MiniGames.SelectMiniGame(CloudNames.MiniGameIdQueryMapper.Map(MiniGameId.AdGame))!;
        var game = MiniGameMapper.Map(row, CommonDatabase.MiniGamesPrizes.SelectPrizes(), CommonDatabase.MiniGamesPrices.SelectPrices());
        Assert.Equal((MiniGameId.AdGame, 2040), (game.Id, game.AvailableAt.Year));
        Assert.Equal((CurrencyId.Tickets, 2), (game.Payments[0].Currency, game.Payments[0].Amount));
        Assert.Equal(5, game.GetMaxPrize(CurrencyId.Chips)!.Amount);
    }

    [Fact]
    public void A_changed_profile_is_newer_than_the_one_it_was_made_from()
    {
        // The quote and the command in this name must come back as plain text, which they do only
        // if the name is handed to the database as a value and not pieced into the statement.
        const string name = "Robert'); DROP TABLE PLAYERS;--";
        CommonDatabase.Players.UpdatePlayerInfo("me", name, "cat");
        // An empty profile that arrives later without replace must not wipe out the changed name
        // and avatar.
        CommonDatabase.Players.InsertPlayer(new("me", "", "", "", "", "", 0, 0), replace: false);

        var profile = PlayerProfileMapper.Map(CommonDatabase.Players.SelectPlayer("me")!, "me", league: null);
        // The change made through UpdatePlayerInfo marks the profile as having custom changes.
        // Without a league given, it has no league info.
        Assert.Equal((name, "cat", true, true, false), (profile.Nickname, profile.AvatarUrl, profile.IsMe, profile.HasCustomChanges, profile.HasLeagueInfo));
    }
}
