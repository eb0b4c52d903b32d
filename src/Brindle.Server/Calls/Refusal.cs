namespace Kestrova.Brindle.Server.Calls;

/// <summary>A request that is not granted. The client is told why, and nothing has changed.</summary>
/// <remarks>Clients send again what was answered with 429 or 500, and sign in again after 401.</remarks>
public sealed class Refusal(int status, string reason) : Exception(reason)
{
    private const int TooEarlyStatus = 425;

    public int Status => status;

    public static Refusal Nonsense(string reason) => new(StatusCodes.Status400BadRequest, reason);

    public static Refusal NotSignedIn() => new(StatusCodes.Status401Unauthorized, "Sign in first.");

    public static Refusal NotEnough(string currency) => new(StatusCodes.Status402PaymentRequired, $"Not enough {currency}.");

    public static Refusal Unknown(string what) => new(StatusCodes.Status404NotFound, $"There is no such {what}.");

    /// <summary>Clients keep what they reported, and send it again later.</summary>
    public static Refusal TooEarly(string reason) => new(TooEarlyStatus, reason);

    public static Refusal NotNow(string reason) => new(StatusCodes.Status409Conflict, reason);
}
