using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Data.Sync;

/// <summary>A push whose answer is not known yet: its id, and what it sent as texts by their names.</summary>
public sealed record SentNumbers(string PushId, IReadOnlyDictionary<string, string> Values);

/// <summary>Remembers of each document the push that is on its way, also when the game ends before the answer.</summary>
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
        return new(lines[0], lines.Skip(1).Select(line => line.Split(Separator, 2)).ToDictionary(field => field[0], field => field[1]));
    }

    public void Save(string userId, string document, SentNumbers sent)
    {
        var content = string.Join('\n', [sent.PushId, .. sent.Values.Select(field => $"{field.Key}{Separator}{field.Value}")]);
        database.Store(
            "REPLACE INTO SHARED_PREFERENCES(ITEM_KEY, ITEM_VALUE) VALUES(?, ?);",
            CreateKey(userId, document), $"{Identifier.CreateToken(content)}\n{content}");
    }

    public void Delete(string userId, string document) =>
        database.Store("DELETE FROM SHARED_PREFERENCES WHERE ITEM_KEY = ?;", CreateKey(userId, document));

    private static string CreateKey(string userId, string document) => SyncNoteKeys.Create(userId, ["sent", document]);
}
