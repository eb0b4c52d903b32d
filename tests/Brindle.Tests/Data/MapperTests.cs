/*
 * Checks the mappers that translate between the names and records of server, room, chat and
 * configuration and the game's own types, without a host or a database. Much of it concerns input
 * that is missing, unknown or incomplete, and which default each mapper then falls back on.
 */
using Kestrova.Common.Data.Chat;
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Tests.Data;

public sealed class MapperTests
{
    /// <summary>
    /// The same variant is written in three ways: "all_fives" for the cloud, "all-fives" for a room
    /// and "five" in the configuration. Each row is taken there and back, so a name changed on one
    /// side only makes the test fail.
    /// </summary>
    [Theory]
    [InlineData(GameId.AllFives, BrindleGameId.AllFives, SerializableGameVariant.AllFives, "all_fives", "all-fives", "five")]
    [InlineData(GameId.Draw, BrindleGameId.Draw, SerializableGameVariant.Draw, "draw", "draw", "draw")]
    [InlineData(GameId.Block, BrindleGameId.Block, SerializableGameVariant.Block, "block", "block", "block")]
    [InlineData(GameId.None, BrindleGameId.None, SerializableGameVariant.None, "", "", "")]
    public void A_variant_keeps_its_identity_under_every_name(
        GameId id, BrindleGameId menuId, SerializableGameVariant number, string cloud, string room, string config)
    {
        Assert.Equal((menuId, number), (GameIdConverter.ToBrindleGameId(id), GameIdConverter.ToSerializable(id)));
        Assert.Equal((id, id), (GameIdConverter.ToGameId(menuId), GameIdConverter.ToGameId(number)));
        Assert.Equal((cloud, room), (GameIdConverter.ToCloud(id), GameIdConverter.ToRoom(id)));
        Assert.Equal((id, id, menuId), (GameIdConverter.FromCloud(cloud), GameIdConverter.FromRoom(room), GameIdConverter.FromConfig(config)));
    }

    [Fact]
    public void A_variants_names_are_not_taken_for_one_another()
    {
        // A name from the wrong place gives None, even if it differs by no more than a hyphen or
        // an underscore.
        Assert.Equal(GameId.None, GameIdConverter.FromRoom("all_fives"));
        Assert.Equal(BrindleGameId.None, GameIdConverter.FromConfig("all_fives"));
        Assert.Equal(GameId.None, GameIdConverter.FromCloud(null));
    }

    /// <summary>
    /// Empty and null mean that there is no currency, while a word that is not recognised gives
    /// Undefined. Capitals do not matter, as "Chips" is found too.
    /// </summary>
    [Theory]
    [InlineData("Chips", CurrencyId.Chips)]
    [InlineData("", CurrencyId.None)]
    [InlineData(null, CurrencyId.None)]
    [InlineData("gold", CurrencyId.Undefined)]
    public void No_currency_is_not_the_same_as_an_unknown_one(string? text, CurrencyId currency) => Assert.Equal(currency, CurrencyIdMapper.Map(text));

    /// <summary>
    /// Later colons belong to the payload, so "custom:at 12:30" gives "at 12:30". An unknown kind
    /// such as "song" keeps its payload but gets the type None, and a line without a colon has no
    /// payload.
    /// </summary>
    [Theory]
    [InlineData("custom:at 12:30", ChatMessageType.Custom, "at 12:30")]
    [InlineData("emoji:", ChatMessageType.Emoji, "")]
    [InlineData("song:la", ChatMessageType.None, "la")]
    [InlineData("hello", ChatMessageType.None, "")]
    [InlineData(null, ChatMessageType.None, "")]
    public void A_chat_line_is_split_at_its_first_colon(string? line, ChatMessageType type, string payload)
    {
        var message = ChatMessageMapper.Map(new RemoteChatMessage("ada", IsMe: false, line, default));
        Assert.Equal((type, payload), (message.MessageType, message.Payload));
        // Only known kinds can be put together again, because None no longer tells which word
        // stood before the colon.
        if (type != ChatMessageType.None)
            Assert.Equal(line, ChatServiceMessageMapper.Map(type, payload));
    }

    [Fact]
    public void A_message_brings_its_awards_even_when_it_says_nothing()
    {
        // The message has a title and a place but no text of its own. Among its awards are an
        // inventory award without an item, which must be dropped, and a leagueScore, which must
        // not be counted under Score.
        var message = new MessageData
        {
            EventId = "leagueEnd",
            PrevLeagueInfo = new() { OwnId = "ruby", Index = 9 },
            ActiveLeagueInfo = new() { Index = 3 },
            Payload = new()
            {
                Title = "Well done",
                PlaceText = "3,5",
                Awards =
                [
                    new() { ContentType = "score", Amount = 30 },
                    new() { ContentType = "currency", CurrencyId = "chips", Amount = 100 },
                    new() { ContentType = "inventory", CatalogItem = new() { Id = "hat" } },
                    new() { ContentType = "inventory" },
                    new() { ContentType = "leagueScore", Amount = 10 },
                ],
            },
        };

        var silent = InboxMessageMapper.Map(message);
        // Without a text the title and the place are left blank too, although the payload holds
        // both.
        Assert.Equal(("", "", 0), (silent.Title, silent.Message, silent.Place));
        Assert.Equal(30, Assert.Single(silent.Score!).Amount);
        Assert.Equal(CurrencyId.Chips, Assert.Single(silent.Currencies!).Id);
        Assert.Equal("hat", Assert.Single(silent.Inventory!).Id);
        // The previous league has an id and brings its index 9, while the active one has an index
        // but no id and so does not count as present.
        Assert.Equal((InboxMessageVariant.League, 9, false), (silent.MessageVariant, silent.PrevLeagueIndex, silent.HasActiveLeagueInfo));

        var speaking = InboxMessageMapper.Map(message with { Payload = message.Payload with { Message = "You came third" } });
        // Once there is a text, the title appears, and of the places "3,5" the first number is
        // taken.
        Assert.Equal(("Well done", 3), (speaking.Title, speaking.Place));
    }

    /// <summary>
    /// Within a division the tier falls from 3 to 1 as the index rises. Index 14 is the last of the
    /// fifth three, hence Sapphire and tier 1, and 15 lies past the last division and gives
    /// Undefined.
    /// </summary>
    [Theory]
    [InlineData(0, DivisionType.Gold, 3)]
    [InlineData(2, DivisionType.Gold, 1)]
    [InlineData(14, DivisionType.Sapphire, 1)]
    [InlineData(15, DivisionType.Undefined, 3)]
    public void Three_leagues_make_a_division(int index, DivisionType division, int tier)
    {
        var league = BaseLeagueInfoMapper.Map(new LeagueEntry("", "", index));
        Assert.Equal((division, tier), (league.Division, league.Tier));
    }
}
