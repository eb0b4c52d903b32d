using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>Starts everything that a game needs before the player can play.</summary>
/// <typeparam name="TResult">What decides where the player goes then.</typeparam>
public interface IApplicationInitializationModel<TResult>
{
    IProperty<InitializationState> InitializationState();

    /// <summary>Delivers the result once, also to whoever subscribes afterwards.</summary>
    ISource<TResult> OnApplicationInitialized();

    /// <summary>Begins the start, at the first call. Nobody waits for it: it always ends, in good order or not.</summary>
    void InitializeApplication();
}
