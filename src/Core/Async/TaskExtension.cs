namespace Kestrova.Core.Async;

/// <summary>Reads tasks without ever waiting for them.</summary>
public static class TaskExtension
{
    public static bool IsCompletedSuccessfully(this Task task) => task.IsCompletedSuccessfully;

    public static T GetResult<T>(this Task<T> task, T defaultValue) => task.IsCompletedSuccessfully ? task.Result : defaultValue;
}
