using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Tells how full the bar of the start is.</summary>
public interface IInitializationProgressMapper
{
    float Map(InitializationState state);
}

/// <inheritdoc />
public sealed class InitializationProgressMapper : IInitializationProgressMapper
{
    /// <remarks>A start that hangs still moves on with the time.</remarks>
    public float Map(InitializationState state) => Math.Max(state.RealTimeInitializationProgress, state.ChronoInitializationProgress);
}
