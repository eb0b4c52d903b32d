using Kestrova.Core.Utils;

namespace Kestrova.Common.Data.Repositories;

/// <summary>Lets requests about one thing go one after the other, so that an old answer never covers a newer one.</summary>
internal sealed class RequestsInTurn
{
    private static readonly PerGame<RequestsInTurn> s_wallet = new(static () => new());
    private static readonly PerGame<RequestsInTurn> s_profile = new(static () => new());

    private readonly SemaphoreSlim _turn = new(1);

    /// <summary>Whatever changes or reads the balance.</summary>
    public static RequestsInTurn Wallet => s_wallet.Value;

    /// <summary>Whatever changes or reads the profile of this device's player.</summary>
    public static RequestsInTurn Profile => s_profile.Value;

    /// <param name="request">Asks the server and stores its answer.</param>
    public async Task<T> Run<T>(Func<Task<T>> request)
    {
        await _turn.WaitAsync();
        try
        {
            return await request();
        }
        finally
        {
            _turn.Release();
        }
    }
}
