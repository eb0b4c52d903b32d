/*
 * Builds the message card: a stage with four alternative headers, the title and text, a block of
 * rewards, and the continue button. Build creates all the parts up front and stores them in the
 * view's fields, which the setters of the other half then switch and fill. It hides none of the
 * headers, so SetHeader has to choose.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public sealed partial class InboxMessageView
{
    private const float StageHeight = 380;
    private const int PrizesInRow = 4;

    /// <param name="place">What comes and goes with the card.</param>
    public static InboxMessageView Build(SceneObject place, SceneObject card)
    {
        var stage = GiftStage.Build(card, height: StageHeight);
        var title = Kit.DialogTitle(card, string.Empty);
        var message = Kit.DialogText(card, string.Empty);
        var rewards = new SceneObject("Rewards", card);
        rewards.Add<ColumnLayout>(static column => (column.Spacing, column.StretchAcross) = (28, false));
        var league = LeagueResultView.Build(rewards);
        var prizes = new SceneObject("Prizes", rewards);
        // Four prizes to a row: six of them make a row of four and a row of two.
        prizes.Add<GridLayout>(static grid => (grid.Columns, grid.CellSize, grid.Spacing) = (PrizesInRow, new(PrizeBigView.Width, PrizeBigView.Height), 16));
        var button = Kit.PrimaryButton(card, StringId.ContinueButton);
        // The view sits on the outer place, not on the card, so the component belongs to the
        // object that comes and goes.
        return place.Add<InboxMessageView>(view =>
        {
            (view._title, view._message, view._btnContinue) = (title, message, button);
            (view._rewardsContent, view._prizesContainer, view._leagueResult) = (rewards, prizes, league);
            view._messageHeader = BuildLetter(Header(stage, "MessageHeader"));
            view._tournamentHeader = BuildPicture(Header(stage, "TournamentHeader"), "Images/Cup");
            view._missionHeader = BuildPicture(Header(stage, "MissionHeader"), "Images/StarGold");
            view._leaguesHeader = BuildGems(Header(stage, "LeaguesHeader"));
        });
    }

    /// <summary>
    /// Each header fills the whole stage, so headers lie on top of each other and any two active
    /// ones would overlap.
    /// </summary>
    private static SceneObject Header(SceneObject stage, string name)
    {
        var header = new SceneObject(name, stage);
        header.Transform.Fill();
        return header;
    }

    private static SceneObject BuildPicture(SceneObject header, string path)
    {
        Kit.Drawing(header, path, StageHeight * 0.72f);
        return header;
    }

    private static SceneObject BuildLetter(SceneObject header)
    {
        // The disc is 212.8 across at a stage height of 380, and its icon half of that.
        const float size = StageHeight * 0.56f;
        var disc = Kit.Surface(header, Palette.Card, name: "Disc");
        disc.Transform.Center(size, size);
        Kit.Icon(disc.Object, Icons.Mail, size * 0.5f, Palette.Primary);
        return header;
    }

    private static SceneObject BuildGems(SceneObject header)
    {
        // The sizes and offsets make the gems just touch: gold spans -265 to -115, emerald -115 to
        // 115 and ruby 115 to 265. Change a size and its offset together.
        Gem("league_gold", -190, 150);
        Gem("league_ruby", 190, 150);
        Gem("league_emerald", 0, 230);
        return header;

        void Gem(string name, float x, float size) => Kit.Drawing(header, $"Leagues/{name}", size).Transform.Center(size, size, x);
    }
}
