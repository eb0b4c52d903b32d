/*
 * Tests what a player owns: the lightbulb balance, won items and the catalog texts that describe
 * them. Each test drives a Household, which starts the game on a named device, and checks what the
 * services report locally or from the cloud. Some tests edit the device's database directly
 * between steps to see which copy of a value the game goes by. The expected numbers build on the 5
 * lightbulbs a new player holds.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Exceptions;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Tests.Accounts;

public sealed class EconomyTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test case, so devices, cloud folder and balances are
    /// not carried over from one case to the next.
    /// </summary>
    private readonly Household _home = new();

    public void Dispose() => _home.Dispose();

    [Fact]
    public void A_balance_can_be_spent_to_the_last_and_no_further()
    {
        var wallets = _home.Play("phone").GetWalletsService();
        // Takes the starting 5 to exactly 0, which is allowed; one less throws and leaves 0, so
        // the later +3 reads as 3.
        wallets.EditBalance("lightbulbs", -5);
        Assert.Throws<NotEnoughBalanceException>(() => wallets.EditBalance("lightbulbs", -1));
        wallets.EditBalance("lightbulbs", 3);
        Assert.Throws<ArgumentException>(() => wallets.EditBalance("coins", 1));
        Assert.Equal(3, _home.Lightbulbs());
    }

    /// <summary>
    /// Covers a push without a connection, one that fails, and one that fails with its answer lost.
    /// All three must end at 5 + 5 = 10: a repeat may neither drop the change nor count it twice
    /// and reach 15.
    /// </summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_push_that_breaks_off_is_made_up_for(bool isOffline, bool isAnswerLost)
    {
        _home.Play("phone");
        if (isOffline)
            _home.Cloud.IsOffline = true;
        else
            _home.Cloud.FailAtCall(1, CloudErrorCode.Internal, isAnswerLost);
        _home.AddLightbulbs(+5);
        _home.GoOnline();
        Assert.Equal(10, _home.Lightbulbs(DataSource.Remote));

        // With the local row zeroed, the 10 read after the restart has to come from the cloud.
        _home.ChangeByHand("UPDATE WALLETS SET BALANCE = 0;");
        _home.Play("phone");
        Assert.Equal(10, _home.Lightbulbs(DataSource.Remote));
    }

    [Fact]
    public void What_another_device_spent_meanwhile_is_not_undone_by_an_old_change()
    {
        _home.Play("phone");
        _home.SignInWithGoogle(new RegisterIdentity("Ada", "ada@example.org", "secret"));
        _home.Cloud.IsOffline = true;
        _home.AddLightbulbs(+5);
        // The delayed +5 reaches the cloud here, making 10, before the tablet spends all 10. A
        // phone that sent its old change again would show 5 instead of 0.
        _home.GoOnline();

        _home.Play("tablet");
        _home.SignInWithGoogle(new EnterIdentity("ada@example.org", "secret"));
        _home.AddLightbulbs(-10);

        _home.Play("phone");
        Assert.Equal(0, _home.Lightbulbs(DataSource.Remote));
    }

    [Fact]
    public void Won_items_add_up_and_never_shrink()
    {
        var inventory = _home.Play("phone").GetInventoryService();
        inventory.AddItemToPlayerInventory("journey-reward", 1);
        inventory.AddItemToPlayerInventory("journey-reward", 2);
        // A negative amount is ignored without an error, so the sum stays 1 + 2 = 3.
        inventory.AddItemToPlayerInventory("journey-reward", -1);
        Assert.Throws<InvalidOperationException>(() => inventory.AddItemToPlayerInventory("medal", 1));
        _home.Settle();
        Assert.Equal(3, Amount(DataSource.Local));

        _home.ChangeByHand("DELETE FROM USERS_INVENTORY_ITEMS;");
        Assert.Equal(3, Amount(DataSource.Remote));

        // Adding 1 to the row set to 2 by hand must leave 2, not 3.
        _home.ChangeByHand("UPDATE USERS_INVENTORY_ITEMS SET AMOUNT = 2;");
        inventory.AddItemToPlayerInventory("journey-reward", 1);
        Assert.Equal(2, Amount(DataSource.Local));

        // Assert.Single also checks that repeated wins of one item are gathered in one entry.
        int Amount(DataSource source) => Assert.Single(_home.Wait(inventory.GetPlayerInventoryItems(source))).Amount;
    }

    [Fact]
    public void What_somebody_else_has_won_can_be_looked_at_and_is_not_kept()
    {
        _home.Play("phone").GetInventoryService().AddItemToPlayerInventory("journey-reward", 2);
        _home.Settle();
        // Must be read before the tablet starts, because UserId asks whichever game is running.
        var neighbour = _home.UserId;

        var inventory = _home.Play("tablet").GetInventoryService();
        var medal = Assert.Single(_home.Wait(inventory.GetPlayerInventoryItems(DataSource.Remote, neighbour)));
        Assert.Equal(("journey-reward", 2), (medal.CatalogItem.Id, medal.Amount));
        // The remote look-up above must leave no local copy under the neighbour's id, nor add the
        // medal to the tablet player's own items.
        Assert.Empty(_home.Wait(inventory.GetPlayerInventoryItems(DataSource.Local, neighbour)));
        Assert.Empty(_home.Wait(inventory.GetPlayerInventoryItems(DataSource.Remote)));
    }

    [Fact]
    public void Catalog_texts_are_found_by_language_and_are_English_without_one()
    {
        var catalog = _home.Play("phone", isOffline: true).GetCatalogService();
        // Adds an item without any texts: a known id lacking texts gives
        // InvalidOperationException, an unknown one ArgumentException. "PLATE" counts as unknown,
        // so ids are case-sensitive, while the language "EN" is not.
        _home.ChangeByHand("INSERT INTO CATALOG_ITEMS VALUES('plate', 'trophy', 'journey', 'Awards/plate');");
        var english = catalog.GetCatalogItemInfo("journey-reward", null);
        Assert.Equal(english.Title, catalog.GetCatalogItemInfo("journey-reward", "EN").Title);
        Assert.NotEqual(english.Title, catalog.GetCatalogItemInfo("journey-reward", "de").Title);
        Assert.Throws<InvalidOperationException>(() => catalog.GetCatalogItemInfo("plate", "en"));
        Assert.Throws<ArgumentException>(() => catalog.GetCatalogItemInfo("PLATE", "en"));
    }
}
