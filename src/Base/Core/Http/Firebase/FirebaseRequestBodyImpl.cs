/*
 * The setters write through to the form that was passed in, so the caller's own object changes
 * too, and a form shared by two bodies shares its details.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Http.Firebase;

/// <summary>The envelope around one kind of form.</summary>
public sealed class FirebaseRequestBodyImpl<T>([DisallowNull] T data) : FirebaseRequestBody where T : FirebaseRequestForm
{
    /// <summary>
    /// Reading JSON that lacks this property throws.
    /// </summary>
    [JsonRequired, DisallowNull]
    public T Data { get; init; } = data;

    public override void SetPlayerId(string? playerId) => Data.PlayerId = playerId;

    public override void SetUserId(string? userId) => Data.UserId = userId;

    public override void SetLanguage(string? language) => Data.Language = language;

    public override void SetGameToken(string? gameToken) => Data.GameToken = gameToken;
}
