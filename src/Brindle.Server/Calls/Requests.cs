using Kestrova.Core.Cloud.Forms;

namespace Kestrova.Brindle.Server.Calls;

/// <summary>Remembers what was done, so that a request sent twice counts once.</summary>
internal static class Requests
{
    private const int LongestId = 100;

    private static readonly TimeSpan s_memory = TimeSpan.FromDays(30);

    /// <summary>Does what the form asks, or gives what it led to the first time.</summary>
    /// <remarks>Both stand in one transaction: a request is remembered exactly when it was done.</remarks>
    public static string Once(this Call call, OnceOnlyForm form, Func<string> act)
    {
        if (form.RequestId.Length > LongestId)
            throw Refusal.Nonsense("The request's id is too long.");

        if (call.Tables.First(row => row.GetString("answer"), "SELECT answer FROM requests WHERE player = ? AND id = ?", call.Player, form.RequestId) is { } earlier)
            return earlier;

        var answer = act();
        call.Tables.Change("INSERT INTO requests (player, id, done_at, answer) VALUES (?, ?, ?, ?)", call.Player, form.RequestId, call.Now, answer);
        return answer;
    }

    public static void Once(this Call call, OnceOnlyForm form, Action act) => call.Once(form, () =>
    {
        act();
        return "";
    });

    public static void ForgetOld(Call call) =>
        call.Tables.Change("DELETE FROM requests WHERE done_at < ?", call.Now - (long)s_memory.TotalSeconds);
}
