/*
 * Loads the library of bots and checks that each one, the default bot included, refers only to
 * pictures and styles the game has.
 */
using Kestrova.Common.Data.Game.Bots;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Brindle.Tests.Data.Game.Bots;

public class BotsLibraryTest
{
    [Fact]
    public async Task Every_bot_has_a_face_and_a_look_that_the_game_knows()
    {
        var library = (await BotsLibrary.Load())!;

        Assert.InRange(library.GetBots().Count, 15, 30);
        Assert.All([library.DefaultBot, .. library.GetBots()], static bot =>
        {
            Assert.NotNull(Resources.Load<Sprite>($"Avatars/{bot.Avatar}"));
            Assert.Contains(bot.DicesStyle, StyleId.DiceView.Values);
            Assert.Contains(bot.ApplicationStyle, StyleId.Application.Values);
            // Exactly two small letters are wanted, so "DE" or "deu" would fail.
            Assert.Matches("^[a-z]{2}$", bot.Country);
        });
        // Two bots may share a name if their FirebasePlayerId differs, but not both. The default
        // bot is left out of this comparison.
        Assert.Equal(library.GetBots().Count, library.GetBots().DistinctBy(static bot => (bot.Name, bot.FirebasePlayerId)).Count());
    }
}
