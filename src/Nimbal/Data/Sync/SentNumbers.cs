using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Data.Sync;

/// <summary>A device's latest push of a document.</summary>
/// <param name="ForgetfulRun">The last run in which nothing could be stored and whose pushes are known all the same.</param>
/// <param name="Values">What it sent, as texts by their names; nothing any more when it is known to have arrived.</param>
public sealed record SentNumbers(string PushId, string ForgetfulRun, IReadOnlyDictionary<string, string> Values)
{
    public bool HasArrived => Values.Count == 0;

    public SentNumbers WithArrival() => this with { Values = new Dictionary<string, string>() };
}

/// <summary>Remembers the latest push of each document, also when the game ends before the answer.</summary>
internal sealed class SentNumbersRepository(IDatabase database)
{
    private const char Separator = '\t';

    private static readonly ColumnValueMapper<string> s_noteMapper = new(SharedPreferencesScheme.Value);

    public SentNumbers? Find(string userId, string document)
    {
        var notes = database.Fetch(
            "SELECT ITEM_VALUE FROM SHARED_PREFERENCES WHERE ITEM_KEY = ?;", s_noteMapper, CreateKey(userId, document));
        if (notes is not [var note, ..] || note.Split('\n', 2) is not [var token, var content] || !Identifier.IsTokenValid(token, content))
            return null;

        var lines = content.Split('\n');
        var ids = lines[0].Split(' ');
        return new(ids[0], ids.ElementAtOrDefault(1) ?? string.Empty, lines.Skip(1).Select(line => line.Split(Separator, 2)).ToDictionary(field => field[0], field => field[1]));
    }

    public void Save(string userId, string document, SentNumbers sent)
    {
        var content = string.Join('\n', [$"{sent.PushId} {sent.ForgetfulRun}", .. sent.Values.Select(field => $"{field.Key}{Separator}{field.Value}")]);
        database.Store(
            "REPLACE INTO SHARED_PREFERENCES(ITEM_KEY, ITEM_VALUE) VALUES(?, ?);",
            CreateKey(userId, document), $"{Identifier.CreateToken(content)}\n{content}");
    }

    private static string CreateKey(string userId, string document) => SyncNoteKeys.Create(userId, ["sent", document]);
}
