/*
 * Carries the given array of message ids itself, neither copied nor checked.
 */
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Forms;

/// <summary>Marks messages as read.</summary>
public sealed class ReadMessagesForm(string[] messageIds) : FirebaseRequestForm
{
    public string[] MessageIds { get; init; } = messageIds;
}
