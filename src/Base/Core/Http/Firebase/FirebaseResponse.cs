namespace Kestrova.Core.Http.Firebase;

/// <summary>The plain answer of the older functions.</summary>
public class FirebaseResponse
{
    public const string SuccessResponse = "ok";

    public string? Response { get; init; }

    public string? Message { get; init; }

    public bool IsSuccess => Response == SuccessResponse;
}
