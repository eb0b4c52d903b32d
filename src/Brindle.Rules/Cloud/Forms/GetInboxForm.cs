/*
 * Carries the message type and the limit just as they are given, without checking either.
 */
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Forms;

/// <summary>Asks for the player's messages.</summary>
public sealed class GetInboxForm(string? type, int limit) : FirebaseRequestForm
{
    public string? Type { get; init; } = type;

    public int Limit { get; init; } = limit;
}
