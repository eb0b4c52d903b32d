namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The styles that there are to choose from.</summary>
public interface IBrindleEnvironmentRepository
{
    IReadOnlyList<string> GetApplicationStyles();

    IReadOnlyList<string> GetBrindleStyles();
}
