/*
 * Lets tests act as several devices against one local cloud. The devices share the folder
 * "shared", and each name has a folder beside it, so asking for a name again gives a device that
 * starts from what the former one stored. The extension methods address the wallets of the current
 * account and go through the Google sign-in with a prepared answer in place of a dialog; they need
 * an account first wherever they build a path from Id.
 */
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Platform.Tests.Cloud;

/// <summary>A cloud in a folder of its own, with as many devices as a test wants.</summary>
internal sealed class SharedCloud : IDisposable
{
    private readonly List<LocalCloud> _devices = [];

    public string Folder { get; } = Directory.CreateTempSubdirectory("cloud-").FullName;

    public LocalCloud Device(string name = "phone")
    {
        var device = new LocalCloud(Path.Combine(Folder, "shared"), Path.Combine(Folder, name));
        // A former device of the same name is not closed here; both run on until Dispose.
        _devices.Add(device);
        return device;
    }

    public async Task<LocalCloud> SignedIn(string name = "phone")
    {
        var device = Device(name);
        await device.Accounts.SignInAnonymously();
        return device;
    }

    public void Dispose()
    {
        // A device goes on sending, and writes into its folder, until it is told that the game has ended.
        _devices.ForEach(static device => device.Close());
        Directory.Delete(Folder, recursive: true);
    }
}

internal static class DeviceSteps
{
    public const string Client = "web-client";

    public static string Id(this LocalCloud device) => device.Accounts.Current!.Id;

    /// <summary>Writes into a collection that belongs to the signed-in player.</summary>
    public static CloudWrite Own(this LocalCloud device, string id, Dictionary<string, object?> fields, bool merge = true) =>
        new($"nimbal_users/{device.Id()}/wallets", id, fields, merge);

    /// <summary>
    /// Null when the document does not exist.
    /// </summary>
    public static async Task<CloudFields?> ReadOwn(this LocalCloud device, string id) =>
        (await device.Documents.Get($"nimbal_users/{device.Id()}/wallets", id))?.Fields;

    public static Task<GoogleCredential> Google(this LocalCloud device, IdentityAnswer? answer) => device.Google(_ => answer);

    public static async Task<GoogleCredential> Google(this LocalCloud device, Func<IdentityQuestion, IdentityAnswer?> choose)
    {
        // The dialog has to be in place before Open asks its question. The result arrives through
        // Answer, whose task ends with the token or with the reason of the failure.
        device.IdentityDialog = new AnsweringDialog { Answer = choose };
        var result = new Answer();
        device.GoogleSignIn.Open(Client, result);
        return new GoogleCredential(await result.Token.Task, Client);
    }

    /// <summary>
    /// Fails the test when the call succeeds or throws anything but exactly a CloudException.
    /// </summary>
    public static async Task<CloudErrorCode> Refused(Func<Task> call) => (await Assert.ThrowsAsync<CloudException>(call)).Code;

    private sealed class Answer : IGoogleSignInAnswer
    {
        public TaskCompletionSource<string> Token { get; } = new();

        /// <summary>
        /// Works for one answer only, as SetResult throws when the task has already ended.
        /// </summary>
        public void OnSignInResult(string token) => Token.SetResult(token);

        public void OnSignInResult(string username, string password) => throw new NotSupportedException();

        public void OnSignInFail(string reason) => Token.SetException(new InvalidOperationException(reason));
    }
}
