using System.Web;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>Delivers what it is given. Its links carry the whole address, so that they open on every device.</summary>
public sealed class LocalMessages(CloudConditions conditions) : ICloudMessages
{
    private const string AddressArgument = "link";

    public event Action<CloudMessage>? MessageReceived;

    public event Action<Uri>? LinkOpened;

    public Task<Uri> CreateLink(string prefix, Uri address) =>
        conditions.Call(() => new Uri($"{prefix.TrimEnd('/')}/?{AddressArgument}={Uri.EscapeDataString(address.AbsoluteUri)}"));

    public void Deliver(CloudMessage message) => MessageReceived?.Invoke(message);

    public void Open(Uri link) =>
        LinkOpened?.Invoke(Uri.TryCreate(HttpUtility.ParseQueryString(link.Query)[AddressArgument], UriKind.Absolute, out var address) ? address : link);
}
