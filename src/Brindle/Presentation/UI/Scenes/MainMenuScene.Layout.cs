using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class MainMenuScene
{
    private const float NameSize = 150;
    private const float BarTop = 48;
    private const float BarHeight = 96;

    private readonly List<StartGameButton> _gameButtons = [];
    private ImageView _playerAvatar = null!;
    private TextLabel _playerName = null!;
    private BalanceView _chips = null!;

    public static void Register() => SceneRegistry.Register<MainMenuScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var content = AddFadingContent();
        BuildBar(Kit.Column(content));
        var column = Kit.Column(content);
        column.Add<ColumnLayout>(static layout => (layout.Spacing, layout.StretchAcross) = (36, false));
        var heading = new SceneObject("Heading", column);
        heading.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.ContentWidth, 300));
        Kit.Text(heading, StringId.GameTitle, NameSize, FontFace.Bold, Palette.Primary).Transform.Top(180);
        Kit.Text(heading, StringId.GameSlogan, color: Palette.MutedInk).Transform.Top(60, 180);
        foreach (var game in _games.GetBrindleGames())
            BuildGame(column, game);
    }

    /// <summary>Who plays, and what he owns.</summary>
    private void BuildBar(SceneObject column)
    {
        var bar = new SceneObject("Bar", column);
        bar.Transform.Top(BarHeight, BarTop);
        _playerAvatar = Kit.Avatar(bar, BarHeight);
        _playerAvatar.Transform.Place(new(0, 0.5f), BarHeight, BarHeight);
        _playerName = Kit.Text(bar, string.Empty, face: FontFace.Medium, align: HorizontalAlign.Left);
        _playerName.Transform.Fill(BarHeight + 28, 0, 420, 0);
        _chips = BalanceView.Build(bar, Icons.Chip);
        _chips.Transform.Place(new(1, 0.5f), 180, 88);
    }

    private void BuildGame(SceneObject column, BrindleGame game)
    {
        var (name, description, variant) = game.Id switch
        {
            BrindleGameId.Draw => (StringId.DrawGameName, StringId.DrawGameDescription, GameVariant.Draw),
            BrindleGameId.Block => (StringId.BlockGameName, StringId.BlockGameDescription, GameVariant.Block),
            _ => (StringId.AllFivesGameName, StringId.AllFivesGameDescription, GameVariant.AllFives),
        };
        var button = StartGameButton.Build(column);
        button.SetTexts(name, description);
        button.SetButtonVariant(variant);
        button.SetGamePrice(game.Cost);
        button.OnClickListener = _ => Play(game);
        _gameButtons.Add(button);
    }
}
