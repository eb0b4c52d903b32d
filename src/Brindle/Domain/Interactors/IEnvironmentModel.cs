namespace Kestrova.Common.Domain.Interactors;

/// <summary>The styles that there are to choose from.</summary>
public interface IEnvironmentModel
{
    IReadOnlyList<string> GetApplicationStyles();

    IReadOnlyList<string> GetBrindleStyles();
}
