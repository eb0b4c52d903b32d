namespace Kestrova.Common.Data.Mappers;

/// <summary>A division begins with its third tier and ends with its first.</summary>
public static class LeagueTierMapper
{
    public static int Map(int leagueIndex) => 3 - leagueIndex % 3;
}
