namespace Kestrova.Common.Domain.Entities;

/// <summary>How far something that happens once has come.</summary>
public enum OperationState
{
    None = 0,
    InProgress = 1,
    Completed = 2,
}
