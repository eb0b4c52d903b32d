/*
 * Asks the interactors factory of one running game for models, starts them and checks the values
 * they begin with. The month model takes the id of a month, so the challenges model has to bring
 * its overview first.
 */
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Tests.Presentation.Shell;

public class FactoriesTests
{
    [Fact]
    public void The_running_game_can_make_what_the_menu_needs()
    {
        using var game = new RunningGame();
        var application = game.Application;
        var models = application.GetInteractorsFactory();

        using var home = models.CreateHomeModel();
        home.Initialize();
        using var journey = models.CreateJourneyModel();
        journey.Initialize();
        using var bonus = models.CreateDailyBonusModel();
        bonus.Initialize();
        using var challenges = models.CreateDailyChallengesModel();
        challenges.Initialize();
        // The overview comes while the host runs, so reading it straight after Initialize could
        // find null.
        game.Host.Until(() => challenges.Overview.Get() is not null);
        var month = models.CreateDailyChallengesMonthModel();
        month.Initialize(challenges.Overview.Get()![^1].Id);
        var bonuses = bonus.DailyBonuses.Get().ConvertAll(day => application.GetPresentationMappersFactory().CreateDailyBonusViewModelMapper().Map(day, true));

        Assert.True(month.Days.Get()[0].IsAvailable);
        Assert.False(models.CreateMainMenuModel().IsGoodTimeToRateApp());
        Assert.False(models.CreateRateAppModel().IsUserRatedApp);
        // Single throws unless a day has exactly one reward, which is also what lets the next
        // check read Rewards[0].
        Assert.Equal([6, 8, 10, 12, 14, 16, 20], bonuses.Select(static day => day.Rewards.Single().Amount));
        Assert.All(bonuses, static day => Assert.Equal(GameHintIdViewModel.Lightbulb, day.Rewards[0].Hint));
    }
}
