/*
 * Checks which picture and which text the mappers choose for messages, prizes, leagues, scores,
 * currencies and tournament places. Most of it compares plain values without a running game; one
 * test also loads the sprite behind each path, so that a path without a picture is found.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation;

public sealed class ImageTests
{
    private static readonly CatalogItem s_medal = new("m", "Medal", "", "medal", default, default, "", 0, null);

    [Fact]
    public void A_message_shows_its_items_then_its_scores_then_its_currencies()
    {
        // The chips exceed 2,147,483,647, the largest int, so the amount has to stay a long all
        // the way to its text. The medal is there twice and must be shown twice.
        var message = new InboxMessage(
            "", "", "", 0, default, null, [s_medal, s_medal], [new(CurrencyId.Chips, 3_000_000_000), new(CurrencyId.Cash, 1)], null, null, null);

        Assert.Equal(
            [new("Awards/medal", "Medal"), new("Awards/medal", "Medal"), new("Sprites/ChipsMany", "3,000,000,000"), new("Sprites/unknow", "1")],
            ImageViewModelMapper.Default.Map(message));
        // A missing message gives an empty list and not null, so callers can go through it
        // unchecked.
        Assert.Empty(ImageViewModelMapper.Default.Map((InboxMessage?)null));
    }

    /// <summary>
    /// The first three prizes each fill more than one field or leave the higher ones empty, which
    /// shows the order: the item beats the tickets' kind of prize, the tickets beat the score, and
    /// the score shows only without a currency. With nothing set, a picture and "0" still come out.
    /// </summary>
    [Fact]
    public void A_prize_is_its_item_before_its_currency_before_its_score() => Assert.Equal(
        [new("Awards/medal", "Medal"), new("Sprites/Ticket", "1,500"), new("Sprites/Cup", "5"), new("Sprites/unknown", "0")],
        new ContentItem[]
        {
            new(s_medal, ScoreType.LeagueScore, CurrencyId.Chips, 9),
            new(null, ScoreType.LeagueScore, CurrencyId.Tickets, 1500),
            new(null, ScoreType.LeagueScore, CurrencyId.None, 5),
            new(null, ScoreType.None, CurrencyId.None, 0),
        }.Select(ImageViewModelMapper.Default.Map));

    [Fact]
    public void Every_league_currency_and_score_has_a_picture()
    {
        // Goes through the enums themselves, so a newly added value fails here until it has a
        // picture. Currencies are tried both as few and as many, since the two may differ.
        string[] paths =
        [
            .. Enum.GetValues<DivisionType>().Select(DivisionImagePathMapper.Default.Map),
            .. Enum.GetValues<ScoreType>().Select(ScoreIconPathMapper.Default.Map),
            .. Enum.GetValues<CurrencyId>().Select(static currency => CurrencyImagePathMapper.Default.Map(currency, many: false)),
            .. Enum.GetValues<CurrencyId>().Select(static currency => CurrencyImagePathMapper.Default.Map(currency, many: true)),
        ];

        Assert.All(paths, static path => Assert.NotNull(Resources.Load<Sprite>(path)));
    }

    /// <summary>
    /// The ranges 1 to 3 and 2 to 5 overlap. Place 2 lies in both and gets chip and medal from the
    /// first, without the ticket; place 4 lies only in the second, and place 9 in neither, so it
    /// wins nothing. Place 1 loses its medal because withItems is false.
    /// </summary>
    [Theory]
    [InlineData(1, false, "Chip")]
    [InlineData(2, true, "Chip medal")]
    [InlineData(4, false, "Ticket")]
    [InlineData(9, true, "")]
    public void A_place_wins_what_the_first_award_for_it_holds(int position, bool withItems, string pictures)
    {
        List<Award> awards =
        [
            new(new(1, 3), [new(null, ScoreType.None, CurrencyId.Chips, 100), new(s_medal, ScoreType.None, CurrencyId.None, 1)]),
            new(new(2, 5), [new(null, ScoreType.None, CurrencyId.Tickets, 1)]),
        ];
        var player = new TournamentPlayer("", "", "", "", "", false, 0, position);

        var prizes = TournamentPlayerViewModelMapper.Default.Map(player, awards, withItems).Prizes;

        Assert.Equal(pictures, string.Join(" ", prizes.Select(static prize => Path.GetFileName(prize.ImagePath))));
    }
}
