/*
 * Rebuilds a day's result and its saved game from one cloud document, with a default for each
 * field that is missing. Both parts share the owner and the day, which are therefore read once,
 * before the rest.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;

namespace Kestrova.Nimbal.Data.DailyChallenges.Remote;

/// <summary>Reads a day and its saved game; one without an owner counts as not confirmed.</summary>
public sealed class RemoteDcDayResultFromDocumentMapper : IMapper<IDocument, RemoteDcDayResult>
{
    public RemoteDcDayResult Map(IDocument input)
    {
        var userId = input.GetValue(UsersDailyChallengesDaysResultsScheme.OwnerId, string.Empty);
        var dayTimestamp =
            input.GetDateTime(UsersDailyChallengesDaysResultsScheme.Day, DateTime.MinValue).GetDayTimestamp();
        // A completed day gets FullProgress whatever its stored progress says: with Progress 40 it
        // still reads as full, and only an uncompleted day keeps the 40. The saved game is built
        // even when the document holds none; its texts are then empty and its times 0, so the
        // HasValue flag in the result tells whether there is a game.
        return new(
            new(
                userId,
                dayTimestamp,
                input.GetValue(UsersDailyChallengesDaysResultsScheme.IsCompleted, false)
                    ? DcDayResult.FullProgress
                    : input.GetValue(UsersDailyChallengesDaysResultsScheme.Progress, 0),
                input.HasValue(UsersDailyChallengesDaysResultsScheme.Game),
                input.GetTimestamp(UsersDailyChallengesDaysResultsScheme.CreatedAt, 0),
                input.GetTimestamp(UsersDailyChallengesDaysResultsScheme.UpdatedAt, 0)),
            new DcGameSave(
                userId,
                dayTimestamp,
                input.GetValue(PathOf(UsersGamesSavesScheme.GameType), string.Empty),
                input.GetValue(PathOf(UsersGamesSavesScheme.Data), string.Empty),
                input.GetTimestamp(PathOf(UsersGamesSavesScheme.CreatedAt), 0),
                input.GetTimestamp(PathOf(UsersGamesSavesScheme.UpdatedAt), 0)),
            input.IsDirty() || userId.Length == 0)
        {
            Revision = DocumentRevision.Read(input),
        };
    }

    /// <summary>
    /// Leads to a field of the game that is nested in the day's document.
    /// </summary>
    private static string PathOf(string property) => UsersDailyChallengesDaysResultsScheme.GetGameSaveProperty(property);
}
