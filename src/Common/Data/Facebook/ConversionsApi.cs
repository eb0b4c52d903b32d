/*
 * Sends one event at a time to the conversions endpoint, or to the device's collector when the
 * address, pixel id or token is empty. SendEvent checks the network's status, filters the
 * arguments and starts Send without waiting; Send posts the JSON and logs the outcome with the
 * token masked. The static settings are read when an event is sent, so they must be set
 * beforehand: earlier events go to the collector and are not sent again.
 */
using System.Globalization;
using System.Text.Json;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Platform.Analytics;
using Kestrova.Platform.Web;
using Pellux.Enviroment;

namespace Kestrova.Common.Data.Facebook;

/// <summary>Sends single events straight to the social network's endpoint. Where none is configured, the device keeps them.</summary>
public static class ConversionsApi
{
    /// <summary>The endpoint's address up to its version.</summary>
    public static string Address { get; set; } = string.Empty;

    /// <summary>The application's identifier at the social network.</summary>
    public static string PixelId { get; set; } = string.Empty;

    /// <summary>A secret: it goes to the endpoint, and never into a log.</summary>
    public static string AccessToken { private get; set; } = string.Empty;

    private static bool IsConfigured => Address.Length > 0 && PixelId.Length > 0 && AccessToken.Length > 0;

    /// <summary>Nobody waits for the answer, and nothing is sent a second time.</summary>
    public static void SendEvent(string eventName, Dictionary<string, object>? args)
    {
        // The event is dropped here and not queued for later.
        if (FacebookService.Instance is not { Status: ServiceStatus.Available })
        {
            Log.PublicWarning($"FacebookConnect: the network is not available for {eventName} ({PixelId})");
            return;
        }

        // Drops empty keys and null values, and keeps null arguments null. An empty key with 1,
        // "a" with null and "b" with the decimal 2.5 leave only "b" as the text "2.5".
        var customData = args?.Where(static arg => arg.Key.Length > 0 && arg.Value is not null).ToDictionary(static arg => arg.Key, static arg => ToJsonValue(arg.Value));
        // The token is read once and passed along, so the request and the masking agree even if
        // the property changes while the answer is pending.
        if (IsConfigured)
            Send(CreateConversationEvent(eventName, customData), AccessToken).Forget();
        else
            AnalyticsPlatform.Device.Collect(AnalyticsService.Conversions, eventName, customData);
    }

    private static ConversionEvent CreateConversationEvent(string eventName, Dictionary<string, object>? customData)
    {
        // The device reports a limit and the endpoint expects a permission, so the flag is turned
        // round: limited tracking gives "False".
        var info = PelluxEnviroment.Info;
        return new(
            eventName,
            new DateTimeOffset(WallClock.UtcNow).ToUnixTimeSeconds(),
            new(info.IsLimitAdTrackingEnabled() ? "False" : "True", "True", info.GetExtInfo()),
            new([Device.UniqueIdentifier], info.GetAdvertiserId()))
        {
            CustomData = customData,
        };
    }

    private static async Task Send(ConversionEvent conversion, string accessToken)
    {
        try
        {
            // With a null token the serializer leaves the field out, so the logged body differs
            // from the posted one only by that.
            Log.PublicInfo($"FacebookConnect: body {ToJson(conversion, null)};");
            var (code, text) = await WebPost.Json(EventsAddress(accessToken), ToJson(conversion, accessToken));
            if (code is >= 200 and < 300)
                Log.PublicInfo($"FacebookConnect: result code {code}\nFacebookConnect: result body {WithoutToken(text, accessToken)}");
            else
                EngineLog.Error($"FacebookConnect: error {code} {WithoutToken(text, accessToken)}");
        }
        catch (Exception exception)
        {
            // Since SendEvent does not wait, failures end here, including a refused address. The
            // message is masked because it may quote the address, which carries the token.
            EngineLog.Error($"FacebookConnect: error {WithoutToken(exception.Message, accessToken)}");
        }
    }

    private static Uri EventsAddress(string accessToken)
    {
        // A slash at the end of Address is trimmed to avoid a double one, and both inserted values
        // are escaped so that their characters cannot alter the path or query.
        var address = new Uri($"{Address.TrimEnd('/')}/{Uri.EscapeDataString(PixelId)}/events?access_token={Uri.EscapeDataString(accessToken)}");
        // Without https only a loopback host is accepted; otherwise the exception stops the event
        // before anything is posted.
        return address.Scheme == Uri.UriSchemeHttps || address.IsLoopback
            ? address
            : throw new InvalidOperationException("the endpoint's address must begin with https");
    }

    private static string ToJson(ConversionEvent conversion, string? accessToken) =>
        JsonSerializer.Serialize(new([conversion], accessToken), ConversionsJson.Default.ConversionRequestBody);

    /// <summary>
    /// CustomData holds plain objects, and the generated context can write only types registered in
    /// ConversionsJson. A type let through here must be registered there too; others become text.
    /// </summary>
    private static object ToJsonValue(object value) =>
        value is bool or int or long or float or double ? value : Convert.ToString(value, CultureInfo.InvariantCulture) ?? string.Empty;

    /// <summary>An endpoint may repeat what it was sent.</summary>
    private static string WithoutToken(string text, string accessToken) =>
        text.Replace(accessToken, "***").Replace(Uri.EscapeDataString(accessToken), "***");
}
