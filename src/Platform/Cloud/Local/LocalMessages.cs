using System.Web;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>Delivers what it is given. Its links carry the whole address, so that they open on every device.</summary>
public sealed class LocalMessages(CloudConditions conditions) : ICloudMessages
{
    private const string AddressArgument = "link";

    private readonly Lock _lock = new();
    private Action<Uri>? _linkOpened;
    private Uri? _waitingLink;

    public event Action<CloudMessage>? MessageReceived;

    /// <remarks>A link may be what started the game: until somebody listens, the last one waits.</remarks>
    public event Action<Uri>? LinkOpened
    {
        add
        {
            Uri? waiting;
            lock (_lock)
            {
                _linkOpened += value;
                (waiting, _waitingLink) = (_waitingLink, null);
            }

            if (waiting is not null)
                value?.Invoke(waiting);
        }

        remove
        {
            lock (_lock)
                _linkOpened -= value;
        }
    }

    public Task<Uri> CreateLink(string prefix, Uri address) =>
        conditions.Call(() => new Uri($"{prefix.TrimEnd('/')}/?{AddressArgument}={Uri.EscapeDataString(address.AbsoluteUri)}"));

    public void Deliver(CloudMessage message) => MessageReceived?.Invoke(message);

    public void Open(Uri link)
    {
        var opened = Uri.TryCreate(HttpUtility.ParseQueryString(link.Query)[AddressArgument], UriKind.Absolute, out var address) ? address : link;
        Action<Uri>? listeners;
        lock (_lock)
        {
            listeners = _linkOpened;
            _waitingLink = listeners is null ? opened : null;
        }

        listeners?.Invoke(opened);
    }
}
