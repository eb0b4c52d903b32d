namespace Kestrova.Common.Domain.Entities;

/// <summary>The stages of a start, by which its progress is counted.</summary>
public enum InitializationStep
{
    InitializationStarted = 0,
    UserDataInitialization = 1,
    ConfigInitialization = 2,
    CoreInitialization = 3,
    InitializationCompleted = 4,
}
