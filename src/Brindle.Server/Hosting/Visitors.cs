namespace Kestrova.Brindle.Server.Hosting;

/// <summary>Knows whether anybody uses the server, and ends it when nobody has for a while.</summary>
internal sealed class Visitors(ServerOptions options, IHostApplicationLifetime lifetime) : BackgroundService
{
    private int _present;
    private long _lastLeft = options.Clock.GetTimestamp();

    /// <summary>Counts a visitor for as long as the request is open.</summary>
    public async Task Serve(HttpContext context, RequestDelegate next)
    {
        Interlocked.Increment(ref _present);
        try
        {
            await next(context);
        }
        finally
        {
            Volatile.Write(ref _lastLeft, options.Clock.GetTimestamp());
            Interlocked.Decrement(ref _present);
        }
    }

    protected override async Task ExecuteAsync(CancellationToken stoppingToken)
    {
        if (options.Patience is not { } patience)
            return;

        while (patience - Alone is var rest && rest > TimeSpan.Zero)
            await Task.Delay(rest, options.Clock, stoppingToken);

        lifetime.StopApplication();
    }

    private TimeSpan Alone =>
        Volatile.Read(ref _present) > 0 ? TimeSpan.Zero : options.Clock.GetElapsedTime(Volatile.Read(ref _lastLeft));
}
