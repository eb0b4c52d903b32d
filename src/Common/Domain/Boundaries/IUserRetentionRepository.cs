namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Remembers the days on which the game was played.</summary>
public interface IUserRetentionRepository
{
    void Track(DateTime dateTime);

    /// <summary>Every day played, as its distance from the first.</summary>
    List<int> GetNDayRetentions();

    /// <summary>How many days in a row were played, up to the latest.</summary>
    int GetSDayRetention();

    /// <summary>On how many days the player came back.</summary>
    int GetRDayRetention();

    /// <summary>Whole days since the first day played.</summary>
    int GetCurrentNDay();
}
