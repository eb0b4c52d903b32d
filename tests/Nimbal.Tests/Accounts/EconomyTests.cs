using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Exceptions;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Tests.Accounts;

public sealed class EconomyTests : IDisposable
{
    private readonly Household _home = new();

    public void Dispose() => _home.Dispose();

    [Fact]
    public void A_balance_can_be_spent_to_the_last_and_no_further()
    {
        var wallets = _home.Play("phone").Wallets;
        wallets.EditBalance("lightbulbs", -10);
        Assert.Throws<NotEnoughBalanceException>(() => wallets.EditBalance("lightbulbs", -1));
        wallets.EditBalance("lightbulbs", 3);
        Assert.Throws<ArgumentException>(() => wallets.EditBalance("coins", 1));
        Assert.Equal(3, _home.Balance());
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void A_push_that_breaks_off_is_made_up_for(bool isOffline, bool isAnswerLost)
    {
        _home.Play("phone");
        if (isOffline)
            _home.Cloud.IsOffline = true;
        else
            _home.Cloud.FailAtCall(1, CloudErrorCode.Internal, isAnswerLost);
        _home.EditBalance(+5);
        _home.Cloud.IsOffline = false;
        Thread.Sleep(300);
        _home.Settle();

        Assert.Equal(15, _home.Balance(DataSource.Remote));
        _home.Player.Database.Execute("UPDATE WALLETS SET BALANCE = 0;");
        _home.Play("phone");
        Assert.Equal(15, _home.Balance(DataSource.Remote));
    }

    [Fact]
    public void What_another_device_spent_meanwhile_is_not_undone_by_an_old_change()
    {
        var who = new RegisterIdentity("Ada", "ada@example.org", "secret");
        _home.Play("phone");
        _home.SignInWithGoogle(who);
        _home.Cloud.IsOffline = true;
        _home.EditBalance(+5);
        _home.Cloud.IsOffline = false;
        Thread.Sleep(300);
        _home.Settle();

        _home.Play("tablet");
        _home.SignInWithGoogle(new EnterIdentity("ada@example.org", "secret"));
        _home.EditBalance(-15);

        _home.Play("phone");
        Assert.Equal(0, _home.Balance(DataSource.Remote));
    }

    [Fact]
    public void Won_items_add_up_and_never_shrink()
    {
        var inventory = _home.Play("phone").Inventory;
        inventory.AddItemToPlayerInventory("cup", 1);
        inventory.AddItemToPlayerInventory("cup", 2);
        inventory.AddItemToPlayerInventory("cup", -1);
        inventory.AddItemToPlayerInventory("plate", 1); // has no English description
        Assert.Throws<InvalidOperationException>(() => inventory.AddItemToPlayerInventory("medal", 1));
        _home.Settle();

        var item = Assert.Single(_home.Wait(inventory.GetPlayerInventoryItems(DataSource.Local)));
        Assert.Equal(("cup", "Awards/cup", 3), (item.CatalogItem.Id, item.CatalogItem.Path, item.Amount));

        _home.Player.Database.Execute("DELETE FROM USERS_INVENTORY_ITEMS;");
        Assert.Equal(3, Assert.Single(_home.Wait(inventory.GetPlayerInventoryItems(DataSource.Remote))).Amount);
        _home.Player.Database.Execute("UPDATE USERS_INVENTORY_ITEMS SET AMOUNT = 2;");
        inventory.AddItemToPlayerInventory("cup", 1);
        Assert.Equal(2, Assert.Single(_home.Wait(inventory.GetPlayerInventoryItems(DataSource.Local))).Amount);
    }

    [Fact]
    public void Catalog_texts_are_found_by_language_and_fall_back_to_English_only_without_one()
    {
        var catalog = _home.Play("phone", isOffline: true).Catalog;
        Assert.Equal("Cup", catalog.GetCatalogItemInfo("cup", null).Title);
        Assert.Equal("Pokal", catalog.GetCatalogItemInfo("cup", "DE").Title);
        Assert.Throws<InvalidOperationException>(() => catalog.GetCatalogItemInfo("plate", "en"));
        Assert.Throws<ArgumentException>(() => catalog.GetCatalogItemInfo("CUP", "en"));
        Assert.Equal(3, catalog.GetCatalogItems().Count);
    }
}
