namespace Kestrova.Zandle.Data.Mappers;

/// <summary>The names under which the back end keeps this game's statistics. They are stored: never change one.</summary>
internal static class GamePropertyId
{
    public const string TotalGames = "total_games";
    public const string TotalScore = "total_score";
    public const string MaxScore = "max_score";
    public const string GameStage = "game_stage";
    public const string TotalStages = "total_stages";
    public const string MaxStage = "max_stage";
    public const string TotalGameTime = "total_game_time";
    public const string TotalRemovedRows = "total_removed_rows";
    public const string TotalRemovedNumbers = "total_removed_numbers";
    public const string TotalAddNumbersHints = "total_add_numbers_hints";
    public const string TotalLightbulbHints = "total_lightbulb_hints";
}
