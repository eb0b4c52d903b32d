namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Is told what the player does on a month's page.</summary>
public interface IDailyChallengesAlbumPageListener<in T>
{
    void OnStartGame(T startGameData);

    /// <summary>A page has another day selected, whether it is the one in sight or not.</summary>
    void OnSelectedDayChanged();
}
