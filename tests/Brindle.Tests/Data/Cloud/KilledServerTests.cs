/*
 * Kills a server process in the middle of payments and purchases and checks that none is lost,
 * doubled or half done. The constructor points the client at LocalServer, which starts the program
 * again when a request needs it, with the same data folder each time. Each test starts a kill with
 * a short delay, repeats its request under an unchanged id until it succeeds, and then compares
 * the totals.
 */
using System.Diagnostics;
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core;
using Kestrova.Platform.Web;

namespace Kestrova.Common.Tests.Data.Cloud;

public sealed class KilledServerTests : IDisposable
{
    private const string FolderSetting = "BRINDLE_SERVER_DATA";

    /// <summary>
    /// Null if the variable wasn't set; writing null back in Dispose removes it again.
    /// </summary>
    private readonly string? _folderBefore = Environment.GetEnvironmentVariable(FolderSetting);
    private readonly GameWithServer _game = new();
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("brindle-killed-");
    private readonly string _programBefore = LocalServer.Program;

    public KilledServerTests()
    {
        Environment.SetEnvironmentVariable(FolderSetting, _folder.FullName);
        LocalServer.Program = Path.Combine(AppContext.BaseDirectory, "Brindle.Server" + (OperatingSystem.IsWindows() ? ".exe" : ""));
        WebRequest.FindServer = LocalServer.Connect;
        // From here requests go to the local server's process and no longer over the road of
        // _game.
        new BrindleHostSettingsRepository().SetActiveHost($"http://{LocalServer.Host}");
    }

    public void Dispose()
    {
        // The process must be gone before its folder is deleted below.
        Kill();
        LocalServer.Program = _programBefore;
        Environment.SetEnvironmentVariable(FolderSetting, _folderBefore);
        _game.Dispose();
        _folder.Delete(recursive: true);
    }

    [Fact]
    public void Each_payment_counts_once_however_often_the_server_is_killed_meanwhile()
    {
        const int payments = 6;
        BalanceRepository balance = new();
        _game.Await(balance.GetPlayerBalance(LoadingMode.Remote));

        // The number of the round is also the delay in milliseconds, 0 to 5, so each kill meets
        // another moment of the request.
        for (var payment = 0; payment < payments; payment++)
        {
            // From before the request arrives to after it was answered.
            var killing = Task.Delay(payment).ContinueWith(static _ => Kill(), TaskScheduler.Default);
            // Each attempt carries the same id, such as "payment 3", by which the server can tell
            // a repetition from a new payment.
            while (!Try(() => balance.SpendPlayerBalance(CurrencyId.Chips, 10, $"payment {payment}")))
            {
                // A player insists as well.
            }

            // A kill that came late would otherwise hit the next round.
            killing.Wait();
        }

        // Six payments of 10 leave 940 of the 1000 chips.
        Assert.Equal(1000 - (10 * payments), _game.Await(balance.GetPlayerBalance(LoadingMode.Remote)).GetCurrencyAmount(CurrencyId.Chips));
    }

    [Fact]
    public void A_style_is_paid_and_owned_or_neither_whenever_the_server_dies()
    {
        const int purchases = 5;
        const int chips = 100_000;
        // A new player takes over this old balance at the first sign-in, so it has to be set
        // before any request.
        PlayerPrefsPlus.SetLong(ImportDataProvider.PlayerBalanceLongString, chips);
        ShopRepository shop = new();
        _game.Await(shop.GetShopItems(LoadingMode.Remote, ShopItemGroup.BrindleStyles));
        var offers = shop.GetShopItems(LoadingMode.Local, ShopItemGroup.BrindleStyles).Result.FindAll(static offer => !offer.IsFree);
        for (var purchase = 0; purchase < purchases; purchase++)
        {
            var offer = offers[purchase];
            var killing = Task.Delay(purchase).ContinueWith(static _ => Kill(), TaskScheduler.Default);
            bool isBought;
            do
            {
                // The offer's id is also the last argument, so that repeated attempts count as one
                // purchase.
                isBought = Try(() => shop.BuyShopItem(offer.Id, CurrencyId.Chips, offer.Id));
                // Holds after failed attempts too. For a style at 500 chips, either 100,000 chips
                // and no style are there, or 99,500 chips and a style worth 500.
                Assert.Equal(chips, Insist(() => new BalanceRepository().GetPlayerBalance(LoadingMode.Remote)).GetCurrencyAmount(CurrencyId.Chips) + WorthOfStyles());
            }
            while (!isBought);
            killing.Wait();
        }

        Assert.Equal(offers.Take(purchases).Sum(static offer => offer.Payments[0].Amount), WorthOfStyles());

        // Asks the server anew each time and adds up the prices of the offers whose first content
        // is owned.
        int WorthOfStyles()
        {
            var owned = Insist(() => new InventoryRepository().GetPlayerInventory(LoadingMode.Remote, null)).Select(static thing => thing.Item.Id).ToHashSet();
            return offers.Where(offer => owned.Contains(offer.Content[0].CatalogItem!.Id)).Sum(static offer => offer.Payments[0].Amount);
        }
    }

    /// <summary>
    /// Does nothing if no server runs. Waiting for the exit makes sure that the process is gone
    /// when this returns.
    /// </summary>
    private static void Kill()
    {
        if (ServerPlace.Find() is not { } place)
            return;

        using var server = Process.GetProcessById(place.ProcessId);
        server.Kill();
        server.WaitForExit();
    }

    private T Insist<T>(Func<Task<T>> ask)
    {
        T answer = default!;
        while (!Try(async () => answer = await ask()))
        {
            // The server is being started again.
        }

        return answer;
    }

    /// <summary>
    /// Turns a failure into false so that callers can repeat. A TimeoutException passes through;
    /// swallowed, it could keep their loops going forever.
    /// </summary>
    private bool Try(Func<Task> request)
    {
        try
        {
            _game.Await(request());
            return true;
        }
        catch (Exception exception) when (exception is not TimeoutException)
        {
            return false;
        }
    }
}
