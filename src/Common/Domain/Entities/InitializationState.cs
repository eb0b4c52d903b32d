namespace Kestrova.Common.Domain.Entities;

/// <summary>How far the start has come. Both kinds of progress go from 0 to 1.</summary>
public sealed class InitializationState
{
    public OperationState State { get; set; }

    /// <summary>What has been done.</summary>
    public float RealTimeInitializationProgress { get; set; }

    /// <summary>How much of the longest time that a start may take has passed.</summary>
    public float ChronoInitializationProgress { get; set; }
}
