/*
 * Starts a game with German requested before it runs and checks, once UntilHome returns, that the
 * language parameter of the cloud requests has become "de".
 */
using Kestrova.Common.Data.Localizations;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Core.Http.Firebase;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Tests.Cloud;

public class CloudLanguageTests
{
    [Fact]
    public void The_server_is_told_the_language_that_the_player_asked_for()
    {
        using var game = new RunningBrindle(prepare: static _ =>
        {
            LocalizationManager.RequestedLanguage = SystemLanguage.German;
            LocalizationManager.HasChangeLocalizationRequest = true;
        });
        game.UntilHome();

        Assert.Equal("de", FirebaseClientParams.Language);
    }
}
