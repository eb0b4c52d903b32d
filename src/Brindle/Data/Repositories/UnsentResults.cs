using System.Text.Json;
using Kestrova.Common.Data.Cloud;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Http;
using Kestrova.Core.Logs;
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Repositories;

/// <summary>The results that the server has not taken yet. Each carries a name, so that one sent again counts once.</summary>
internal static class UnsentResults
{
    private const string Key = "ks-d-d-r-unsent-results";
    private const int MostKept = 50;

    /// <summary>The game could be paid for only after a while, and the server believes the result when as much time has passed since.</summary>
    private const int TooEarly = 425;

    private static readonly PerGame<RequestsInTurn> s_turns = new(static () => new());

    public static void Add(SendGameResultForm form) => Write([.. Read().TakeLast(MostKept - 1), form]);

    /// <summary>Sends them all, the oldest first. Fails when the server could not be asked; the rest then waits for the next time.</summary>
    /// <returns>Whether the server has taken the last one.</returns>
    public static Task<bool> Send() => s_turns.Value.Run(async () =>
    {
        var isTaken = false;
        foreach (var form in Read())
        {
            try
            {
                isTaken = IsOfThisPlayer(form) && await Send(form);
                Write(AllBut(form));
            }
            catch (HttpException exception)
            {
                // Should the server stumble over this very result, the others go first the next time.
                Write([.. AllBut(form), form]);
                if (exception.Code != TooEarly)
                    throw;

                isTaken = false;
            }
        }

        return isTaken;
    });

    private static List<SendGameResultForm> AllBut(SendGameResultForm form) => [.. Read().Where(other => other.RequestId != form.RequestId)];

    private static bool IsOfThisPlayer(SendGameResultForm form) => string.IsNullOrEmpty(form.PlayerId) || form.PlayerId == ClientData.PlayerId;

    private static async Task<bool> Send(SendGameResultForm form)
    {
        try
        {
            return (await BrindleCloudServices.GameResultsApi.Deprecated().SendGameResult(form).Send()).IsSuccess;
        }
        catch (HttpException exception) when (exception.Code is 400 or 403 or 409 or 422)
        {
            // It will not like this result any better the next time.
            Log.Warning(exception);
            return false;
        }
    }

    private static List<SendGameResultForm> Read()
    {
        try
        {
            return JsonSerializer.Deserialize(Preferences.GetString(Key, "[]")!, UnsentResultsJson.Default.ListSendGameResultForm) ?? [];
        }
        catch (JsonException exception)
        {
            Log.Warning(exception);
            return [];
        }
    }

    private static void Write(List<SendGameResultForm> forms) =>
        Preferences.SetString(Key, JsonSerializer.Serialize(forms, UnsentResultsJson.Default.ListSendGameResultForm));
}
