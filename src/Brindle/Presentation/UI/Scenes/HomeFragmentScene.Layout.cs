/*
 * Builds the home page: one card at the top, for the tournament or the running game, and the list
 * of game buttons below. Build fills the fields that the scene later binds and updates.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class HomeFragmentScene
{
    private const float Spacing = 36;

    private static readonly Template<StartGameButton> s_gameButton = new(StartGameButton.Build);

    private TournamentCardView _tournamentCard = null!;
    private RunningGameCardView _runningGameCard = null!;
    private ListView _gamesRecycler = null!;

    public static void Register() => SceneRegistry.Register<HomeFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var page = MainMenuScene.PageArea(AddFadingContent());
        var stage = new SceneObject("Stage", page);
        // Room for the card, three game buttons and four gaps: 3 * 36 + 36 = 144 of spacing. A
        // fourth button would not fit this height.
        stage.Transform.Center(Screen.ReferenceWidth, CompetitionCardView.Height + 3 * (StartGameButton.Height + Spacing) + Spacing);

        _tournamentCard = TournamentCardView.Build(stage);
        _tournamentCard.Transform.Place(new(0.5f, 1), Kit.ContentWidth, CompetitionCardView.Height);
        _runningGameCard = RunningGameCardView.Build(stage);
        // Lies exactly over the tournament card, so one must be hidden while the other shows; the
        // tournament starts out visible.
        _runningGameCard.Transform.Place(new(0.5f, 1), Kit.ContentWidth, CompetitionCardView.Height);
        _runningGameCard.Object.SetActive(false);
        _gamesRecycler = Kit.List(stage, StartGameButton.Height, Spacing, Kit.ContentWidth, Spacing);
        _gamesRecycler.Transform.Fill(top: CompetitionCardView.Height);
    }
}
