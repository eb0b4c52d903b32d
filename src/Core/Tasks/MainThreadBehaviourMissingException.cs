namespace Kestrova.Engine.Tasks;

/// <summary>The way back to the main thread is not there, because the game has not started or has ended.</summary>
public class MainThreadBehaviourMissingException() : Exception("MainThreadBehaviour is missing!");
