using System.Net;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Rooms;
using Kestrova.Brindle.Server.Storage;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;

namespace Kestrova.Brindle.Server.Hosting;

/// <summary>A running server: its web host over its database.</summary>
public sealed class GameServer : IAsyncDisposable
{
    private const int LongestRequest = 32 * 1024;

    /// <summary>Whoever is still connected by then is cut off, and comes back to the next server.</summary>
    private static readonly TimeSpan s_farewell = TimeSpan.FromSeconds(2);

    private readonly WebApplication _application;

    private GameServer(WebApplication application) => _application = application;

    public string Address => _application.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();

    public int Port => new Uri(Address).Port;

    /// <summary>Is cancelled when the server begins to end.</summary>
    public CancellationToken Ending => _application.Lifetime.ApplicationStopping;

    /// <summary>Completes when the server was told to end, or has found nobody to serve.</summary>
    public Task Ended => _application.WaitForShutdownAsync();

    /// <summary>Completes once the server listens.</summary>
    public static async Task<GameServer> Start(ServerOptions options)
    {
        var builder = WebApplication.CreateSlimBuilder(new WebApplicationOptions { ContentRootPath = AppContext.BaseDirectory });
        builder.Logging.ClearProviders().AddProvider(new GameLog()).SetMinimumLevel(LogLevel.Warning);
        builder.WebHost.ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = LongestRequest;
            kestrel.Listen(new IPEndPoint(options.Listen, options.Port));
        });

        builder.Services.AddSingleton(_ => new Database(Path.Combine(options.Folder, "Brindle.db"), HouseRules.Load(), options.Clock));
        builder.Services.Configure<HostOptions>(static host => host.ShutdownTimeout = s_farewell);
        builder.Services.AddSingleton(options);
        builder.Services.AddSingleton<Visitors>();
        builder.Services.AddHostedService(services => services.GetRequiredService<Visitors>());
        builder.Services.AddRooms();

        var application = builder.Build();
        application.Services.GetRequiredService<Database>(); // is open before the first call
        application.Use(application.Services.GetRequiredService<Visitors>().Serve);
        application.Use(Refusals.AnswerPolitely);
        application.MapFunctions();
        application.MapRooms();
        await application.StartAsync();
        return new(application);
    }

    /// <summary>Players are still connected to their rooms, which need the services to take leave of them.</summary>
    public async ValueTask DisposeAsync()
    {
        await _application.StopAsync();
        await _application.DisposeAsync();
    }
}
