using Kestrova.Core.Async;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Nimbal.Data.Facebook;
using Kestrova.Platform.Analytics;
using Kestrova.Platform.Cloud;

namespace Kestrova.Common.Data.Facebook;

/// <summary>The social network's client: app events, purchases, and the player's login there. Events wait until it is available.</summary>
public sealed class FacebookService
{
    private static readonly GameSlot<FacebookService> s_instance = new();

    private readonly Queue<(string Name, Dictionary<string, object>? Args)> _eventsQueue = [];

    private FacebookService()
    {
    }

    /// <summary>None before <see cref="Create"/>.</summary>
    public static FacebookService? Instance => s_instance.Value;

    /// <summary>The longest wait for whatever the player has no part in.</summary>
    public static TimeSpan RequestsTimeout { get; set; } = TimeSpan.FromSeconds(10);

    public static string Version => CloudPlatform.SocialNetwork.Version;

    public ServiceStatus Status { get; private set; }

    public static void Create() => s_instance.GetOrCreate(static () => new());

    /// <summary>Waits for as long as the player takes.</summary>
    public static Task<LoginResultModel> Login()
    {
        var login = new TaskCompletionSource<LoginResultModel>(TaskCreationOptions.RunContinuationsAsynchronously);
        CloudPlatform.SocialNetwork.LogInWithReadPermissions(["public_profile"], result => login.TrySetResult(ToModel(result)));
        return login.Task;
    }

    /// <summary>Looks for a login of an earlier run. One that is not found in time counts as none.</summary>
    public static async Task<LoginResultModel> GetFacebookAppLoginStatus()
    {
        var login = new TaskCompletionSource<LoginResultModel>(TaskCreationOptions.RunContinuationsAsynchronously);
        CloudPlatform.SocialNetwork.FindLogin(result => login.TrySetResult(ToModel(result)));
        await login.Task.RealTimeout(RequestsTimeout);
        return login.Task.GetResult(new(string.Empty, false, null, null));
    }

    /// <returns>The profile that stands for none when nobody is logged in, or it cannot be read.</returns>
    public static async Task<FacebookProfileApiModel> GetMyFacebookProfile()
    {
        if (!CloudPlatform.SocialNetwork.IsLoggedIn && !(await GetFacebookAppLoginStatus()).IsLoggedIn)
            return FacebookProfileApiModel.None;
        var profile = new GetFacebookProfileRequest().Execute();
        await profile.RealTimeout(RequestsTimeout);
        return profile.GetResult(FacebookProfileApiModel.None);
    }

    /// <summary>Tells whether it worked. After a failure it may be tried again.</summary>
    public async Task<bool> Initialize()
    {
        if (Status == ServiceStatus.Available)
        {
            Log.PublicWarning("!FacebookConnect already available");
            return true;
        }

        var start = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        if (CloudPlatform.SocialNetwork.IsInitialized)
            start.SetResult();
        else
            CloudPlatform.SocialNetwork.Initialize(() => start.TrySetResult());
        await start.Task.RealTimeout(RequestsTimeout);
        Status = start.Task.IsCompleted ? ServiceStatus.Available : ServiceStatus.Unavailable;
        if (Status == ServiceStatus.Unavailable)
            return false;

        Activate();
        while (_eventsQueue.TryDequeue(out var waiting))
            LogEvent(waiting.Name, waiting.Args);
        return true;
    }

    public void LogEvent(string eventName, Dictionary<string, object>? args)
    {
        if (Status == ServiceStatus.Available)
        {
            Log.Info($"facebook: log event {eventName}");
            AnalyticsPlatform.Device.Collect(AnalyticsService.SocialNetwork, eventName, args);
            return;
        }

        _eventsQueue.Enqueue((eventName, args));
        Log.Warning($"FacebookConnect: cant log event - status is {Status}");
    }

    /// <summary>Unlike events, purchases do not wait: one that comes too early is lost.</summary>
    public void LogPurchase(float amount, string currency, Dictionary<string, object>? args)
    {
        if (Status != ServiceStatus.Available)
        {
            Log.PublicWarning($"FacebookConnect: cant log purchase - status is {Status}");
            return;
        }

        Log.PublicInfo(FormattableString.Invariant($"facebook: log purchase {amount} {currency}"));
        var purchase = new Dictionary<string, object>(args ?? []) { ["amount"] = amount, ["currency"] = currency };
        AnalyticsPlatform.Device.Collect(AnalyticsService.SocialNetwork, "purchase", purchase, AnalyticsKind.Purchase);
    }

    /// <summary>The player sees the game again, or no longer.</summary>
    public void OnApplicationVisibilityChanged(bool isShown)
    {
        if (isShown && Status == ServiceStatus.Available)
            Activate();
    }

    private static void Activate() =>
        AnalyticsPlatform.Device.Collect(AnalyticsService.SocialNetwork, "activate", null, AnalyticsKind.Activation);

    private static LoginResultModel ToModel(SocialLoginResult result)
    {
        if (!string.IsNullOrEmpty(result.Error))
            Log.Message($"FB.Login Error {result.Error}");
        var isLoggedIn = result.AccessToken is not null;
        Log.PublicInfo($"FB.Login() - result {isLoggedIn}");
        return new(result.UserId, isLoggedIn, null, result.AccessToken) { HasFailed = !string.IsNullOrEmpty(result.Error) };
    }
}
