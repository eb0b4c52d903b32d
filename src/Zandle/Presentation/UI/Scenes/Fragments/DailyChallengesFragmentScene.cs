/*
 * Fits the shared daily challenges scene to this game: it opens the game and the monthly reward
 * through ZandleNavigator and words the play button after the chosen day. The base class is given
 * the presenters and the game model as type arguments, and the overrides here supply the steps
 * that depend on the game.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Core.Animations;
using Kestrova.Core.Extentions;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Navigation;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

/// <summary>The main menu's page of daily challenges: a month to a page, and a cup for each.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class DailyChallengesFragmentScene
    : DailyChallengesScene<DailyChallengesPresenter, ZandleDailyChallengeAlbumPagePresenter, DailyChallengeGameViewModel>
{
    public const string Endpoint = "DailyChallengesFragment";

    public override async Task<bool> OpenDailyChallengesMonthlyRewardDialog(List<DailyChallengesMonthlySummaryViewModel> rewards)
    {
        // Lets open dialogs finish, so that the reward does not appear among them.
        await Manager.WaitForDialogs();
        // The scene may have been destroyed during the wait, and then nothing is opened and the
        // answer is false. Otherwise it is true if the navigator returns something other than
        // null.
        return !IsDestroyed && await ZandleNavigator.Instance.OpenDailyChallengesMonthlyReward(this, rewards) is not null;
    }

    /// <summary>The page is there at once, while its content still appears.</summary>
    public override TransitionOperation SceneIn(string fromScene) => base.SceneIn(fromScene).RunUnawaited();

    protected override void StartGame(DailyChallengeGameViewModel gameData) =>
        ZandleNavigator.Instance.OpenGame(gameData.Game, gameData.InterstitialAd);

    protected override void ShowSelectedDay(DateTime? day)
    {
        // Without a chosen day the button is disabled and carries its general text.
        BtnPlay.SetInteractable(day is not null);
        // The translation decides where the day stands by means of [day]; a text without that mark
        // is shown unchanged.
        BtnPlay.SetText(day is { } date
            ? StringId.PlayDayButton.ToText().Replace("[day]", date.ToStringDayWithMonth())
            : StringId.PlayButton.ToText());
    }
}
