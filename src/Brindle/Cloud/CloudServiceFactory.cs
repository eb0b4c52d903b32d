using Kestrova.Core.Http.Firebase;
using Kestrova.Engine;

namespace Kestrova.Core.Cloud;

/// <summary>Makes the groups of functions for the one host of the running game.</summary>
public sealed class CloudServiceFactory
{
    private static readonly GameSlot<CloudServiceFactory> s_instance = new();

    private readonly IHostProvider _hostProvider;

    private CloudServiceFactory(IHostProvider hostProvider) => _hostProvider = hostProvider;

    public static CloudServiceFactory Instance => s_instance.Value ?? throw new InvalidOperationException("The cloud services are not created yet.");

    /// <summary>Only a game's first call has any effect.</summary>
    public static void Create(IHostProvider hostProvider, IAuthPassportProvider passportProvider)
    {
        if (s_instance.Value is not null)
            return;
        s_instance.Value = new(hostProvider);
        FirebaseClient.DefaultInstance.SetAuthProvider(new AuthProvider(passportProvider));
    }

    public T Create<T>() where T : CloudService => (T)Activator.CreateInstance(typeof(T), _hostProvider)!;
}
