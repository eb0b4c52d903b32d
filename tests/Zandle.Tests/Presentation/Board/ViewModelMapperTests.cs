/*
 * Checks the mappers that turn domain objects into view models, without a screen or a game. Each
 * test maps small hand-made values and compares the result, with attention to identity, unknown
 * ids and absent lists.
 */
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Tests.Presentation.Board;

public sealed class ViewModelMapperTests
{
    [Fact]
    public void A_digit_that_moved_is_the_same_but_looks_different()
    {
        var mapper = new GameBoardNumberViewModelMapper();
        // Only the row differs, 2 against 1. Equality must ignore that so the digit keeps its
        // identity, while IsViewStateEquals must notice it.
        var (before, after) = (mapper.Map(new(7, 2, 3, 9, dead: false)), mapper.Map(new(7, 1, 3, 9, dead: false)));
        Assert.Equal((7, 2, 3, 9), (before.Id, before.Row, before.Column, before.Number));
        Assert.Equal(before, after);
        Assert.False(before.IsViewStateEquals(after));
    }

    /// <summary>
    /// Ids on both sides of the known range, -1 and 6, must fall back to None instead of failing.
    /// </summary>
    [Theory]
    [InlineData(0, GameHintIdViewModel.None)]
    [InlineData(1, GameHintIdViewModel.Swap)]
    [InlineData(5, GameHintIdViewModel.Eraser)]
    [InlineData(6, GameHintIdViewModel.None)]
    [InlineData(-1, GameHintIdViewModel.None)]
    public void Unknown_hints_become_none(int id, GameHintIdViewModel expected) =>
        Assert.Equal(expected, new GameHintIdViewModelMapper().Map((GameHintId)id));

    [Fact]
    public void An_empty_hint_that_an_ad_refills_is_available()
    {
        var accountant = new GameHintAccountant(GameHintAvailabilityState.AvailableByAds);
        accountant.SetAdFillCount(3);
        accountant.SetBalance(0);
        // The balance is 0, yet the hint counts as available because an ad can refill it with 3.
        Assert.Equal(new(0, IsAvailable: true, IsRequiredAd: true, 3), new GameHintAccountantViewModelMapper().Map(accountant));
    }

    [Fact]
    public void A_target_without_crystals_has_no_list_of_them()
    {
        var mapper = new JourneyGameTargetViewModelMapper(new JourneyCrystalViewModelMapper());
        // A score target gives null, not an empty list, so callers must check for it.
        Assert.Null(mapper.Map(new(JourneyGameType.Score, 300, [], [], [])).TargetCrystals);
        Assert.Equal([new(4, "Journey/Crystals/4", 2)], mapper.Map(new(JourneyGameType.Crystals, 0, [new(4, 2)], [], [])).TargetCrystals!);
    }
}
