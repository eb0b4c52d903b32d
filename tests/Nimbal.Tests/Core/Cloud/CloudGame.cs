/*
 * Gives cloud tests a headless game with a local cloud in a temporary folder. Use selects a device
 * and builds a new cloud module for it, SignedIn initializes and authorizes, and after that
 * documents can be drafted and read. Wait keeps the host's frames running until a task is done.
 */
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.DI;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Nimbal.Tests.Core.Cloud;

/// <summary>A running game whose frames go on while a test waits for the cloud.</summary>
internal sealed class CloudGame : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("cloud-").FullName;
    private readonly HeadlessHost _host = new();

    /// <summary>
    /// Replaces the module from the initializer below, so that the one in use is created after the
    /// device is set.
    /// </summary>
    public CloudGame() => Use("phone");

    public CloudCoreModule Module { get; private set; } = new();

    /// <summary>
    /// Looked up through the current Module at each access; a reference kept across Use would
    /// belong to the previous device.
    /// </summary>
    public ICloudManager Manager => Module.GetCloudManagerProvider().Provide();

    public ICloudAuthorization Authorization => Module.GetCloudAuthorizationProvider().Provide();

    public ICloudStorage Storage => Module.GetCloudStorageProvider().Provide();

    public CloudConditions Conditions => CloudPlatform.Device.Conditions;

    /// <summary>
    /// Contains the user id from the token, so it can be read only after authorization.
    /// </summary>
    public string Wallets => $"nimbal_users/{Authorization.GetAuthToken()!.Value.UserId}/wallets";

    /// <summary>Goes on as another device, or as the same one after a restart.</summary>
    public CloudGame Use(string device)
    {
        // "shared" is the same for each device, while the second folder is the device's own; using
        // a name again finds its earlier session.
        CloudPlatform.Device = new LocalCloud(Path.Combine(_folder, "shared"), Path.Combine(_folder, device));
        Module = new CloudCoreModule();
        return this;
    }

    public CloudGame SignedIn()
    {
        Assert.True(Wait(Manager.Initialize()));
        Wait(Authorization.Authorize());
        return this;
    }

    public T Wait<T>(Task<T> task)
    {
        Wait((Task)task);
        return task.Result;
    }

    public void Wait(Task task)
    {
        _host.Until(() => task.IsCompleted);
        // Rethrows the task's own exception, where Wait or Result would wrap it in an
        // AggregateException.
        task.GetAwaiter().GetResult();
    }

    /// <summary>The cause inside the aggregate error with which storage calls fail.</summary>
    public T Fails<T>(Task task)
        where T : Exception => Assert.IsType<T>(Assert.Single(Assert.Throws<AggregateException>(() => Wait(task)).InnerExceptions));

    /// <summary>
    /// Only prepares the document in memory; the test decides how it is stored.
    /// </summary>
    public IDocumentDraft Draft(string id, string key, object? value)
    {
        var draft = Storage.CreateDocumentDraft(Wallets, id);
        draft.SetValue(key, value);
        return draft;
    }

    public IDocument? Read(string id) => Wait(Storage.CreateQuery(Wallets).DocumentQuery(id).Execute());

    public void Dispose()
    {
        _host.Dispose();
        // These timeouts are static and would outlast the test, so they are set back for the next
        // one.
        FirebaseContext.ReadTimeout = FirebaseContext.WriteTimeout = TimeSpan.FromSeconds(5);
        Directory.Delete(_folder, recursive: true);
    }
}
