namespace Kestrova.Nimbal.Core.Threading;

/// <summary>The main thread was asked for while no game is running.</summary>
public sealed class MainThreadBehaviourMissingException() : Exception("MainThreadBehaviour is missing!");
