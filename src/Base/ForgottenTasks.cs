using Kestrova.Engine;

namespace Kestrova;

/// <summary>Tasks that nobody waits for.</summary>
public static class ForgottenTasks
{
    /// <summary>Lets the task run by itself. Its error goes to the log, as that of a call on the main thread does; a cancellation is none.</summary>
    public static void Forget(this Task task) =>
        // At once and on the thread that failed: the error then stands in the log before what follows from it.
        task.ContinueWith(Report, CancellationToken.None, TaskContinuationOptions.OnlyOnFaulted | TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);

    private static void Report(Task failed)
    {
        foreach (var error in failed.Exception!.InnerExceptions.Where(error => error is not OperationCanceledException))
            EngineLog.Error(error);
    }
}
