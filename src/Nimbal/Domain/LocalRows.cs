namespace Kestrova.Nimbal.Domain;

/// <summary>How this device's rows reach the cloud.</summary>
internal static class LocalRows
{
    /// <summary>
    /// Sends the rows and has their marks cleared only then, so that a push that breaks off is made up for by the next.
    /// </summary>
    /// <param name="pull">Asks what the cloud has, before rows go there that could be older.</param>
    /// <returns>0 when done, -1 after a failure, which never reaches the caller.</returns>
    public static Task<int> Push<T>(
        Func<IEnumerable<T>> read,
        Func<IReadOnlyList<T>, Task> send,
        Action<IReadOnlyList<T>> confirm,
        Action onClean,
        Action<Exception> onError,
        Func<Task>? pull = null)
    {
        return Push(read, SendAndConfirm, onClean, onError);

        async Task SendAndConfirm()
        {
            if (pull is not null)
                await pull();

            var rows = read().ToList();
            await send(rows);
            confirm(rows);
        }
    }

    /// <summary>The same for rows whose marks the sending itself sees to.</summary>
    public static async Task<int> Push<T>(
        Func<IEnumerable<T>> read, Func<Task> send, Action onClean, Action<Exception> onError)
    {
        try
        {
            if (read().Any())
                await send();
            else
                onClean();
            return 0;
        }
        catch (Exception exception)
        {
            onError(exception);
            return -1;
        }
    }
}
