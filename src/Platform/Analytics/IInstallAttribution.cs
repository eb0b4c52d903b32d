namespace Kestrova.Platform.Analytics;

/// <summary>Knows where this installation of the game came from.</summary>
public interface IInstallAttribution
{
    string InstallId { get; }

    /// <summary>Asks for what is known. It may take for ever, or fail.</summary>
    Task<IReadOnlyDictionary<string, object>> FindConversionData();
}
