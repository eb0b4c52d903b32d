using System.Diagnostics;
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Platform.Web;

namespace Kestrova.Common.Tests.Data.Cloud;

public sealed class KilledServerTests : IDisposable
{
    private const string FolderSetting = "BRINDLE_SERVER_DATA";

    private readonly string? _folderBefore = Environment.GetEnvironmentVariable(FolderSetting);
    private readonly GameWithServer _game = new();
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("brindle-killed-");
    private readonly string _programBefore = LocalServer.Program;

    public KilledServerTests()
    {
        Environment.SetEnvironmentVariable(FolderSetting, _folder.FullName);
        LocalServer.Program = Path.Combine(AppContext.BaseDirectory, "Brindle.Server" + (OperatingSystem.IsWindows() ? ".exe" : ""));
        WebRequest.FindServer = LocalServer.Connect;
        new BrindleHostSettingsRepository().SetActiveHost($"http://{LocalServer.Host}");
    }

    public void Dispose()
    {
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

        for (var payment = 0; payment < payments; payment++)
        {
            // From before the request arrives to after it was answered.
            var killing = Task.Delay(payment).ContinueWith(static _ => Kill(), TaskScheduler.Default);
            while (!TryPay(balance, $"payment {payment}"))
            {
                // A player insists as well.
            }

            killing.Wait();
        }

        Assert.Equal(1000 - (10 * payments), _game.Await(balance.GetPlayerBalance(LoadingMode.Remote)).GetCurrencyAmount(CurrencyId.Chips));
    }

    private static void Kill()
    {
        if (ServerPlace.Find() is not { } place)
            return;

        using var server = Process.GetProcessById(place.ProcessId);
        server.Kill();
        server.WaitForExit();
    }

    private bool TryPay(BalanceRepository balance, string id)
    {
        try
        {
            _game.Await(balance.SpendPlayerBalance(CurrencyId.Chips, 10, id));
            return true;
        }
        catch (Exception exception) when (exception is not TimeoutException)
        {
            return false;
        }
    }
}
