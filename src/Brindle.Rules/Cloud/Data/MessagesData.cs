/*
 * Wraps one page of messages with the user's id and a cursor.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A page of a player's inbox.</summary>
public sealed record MessagesData
{
    [AllowNull]
    public string UserId { get; init => field = value ?? ""; } = "";

    public string? Cursor { get; init; }

    public IReadOnlyList<MessageData>? Messages { get; init; }

    /// <summary>
    /// An empty page is valid; a missing list or an empty user id is not.
    /// </summary>
    [MemberNotNullWhen(true, nameof(Messages))]
    public bool IsValid => UserId.Length > 0 && Messages is not null;
}
