namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Tells what has become of a player at the end of a season.</summary>
public interface ILeagueResultMapper
{
    /// <summary>The leagues count upwards.</summary>
    string Map(int prevLeague, int currentLeague);
}
