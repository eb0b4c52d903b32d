/*
 * Lays out the achievements page: a header with back and info buttons, and under it three areas
 * that share one place, for the list, the spinner and the empty state. Register gives the registry
 * Build as the callback for the scene, and Build fills the fields that BindView wires and
 * SetContentState switches. All three areas start inactive, so the space below the header stays
 * bare until a content state is set.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class AchievementsFragmentScene
{
    private const int Columns = 3;
    private const float Spacing = 36;
    /// <summary>
    /// Three columns leave two gaps of 36, so a tile gets a third of what remains after 72. A
    /// content width of 972, for example, would give tiles of 300.
    /// </summary>
    private const float TileSize = (Kit.ContentWidth - (Columns - 1) * Spacing) / Columns;

    private readonly Template<AchievementItemView> _achievementItemViewRef = AchievementItemView.CreateTemplate(TileSize);

    private AbstractButton _btnBack = null!;
    private AbstractButton _btnInfo = null!;
    private Transform _achievementsContainer = null!;
    private SceneObject _contentView = null!;
    private SceneObject _loaderView = null!;
    private SceneObject _emptyView = null!;

    public static void Register() => SceneRegistry.Register<AchievementsFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var page = MainMenuScene.PageArea(AddFadingContent());
        var header = Kit.Header(Kit.Column(page), StringId.AchievementsTitle);
        _btnBack = Kit.HeaderButton(header, Icons.Back, 0);
        _btnInfo = Kit.HeaderButton(header, Icons.Info, 1);

        _contentView = Part(page, "Achievements");
        var shelf = new SceneObject("Shelf", Kit.Scroll(_contentView).Content.Object);
        // The cells are squares of the same TileSize that the item template is created with, so
        // three of them and their gaps exactly fill Kit.ContentWidth. Change the two together.
        shelf.Add<GridLayout>(static grid => (grid.Columns, grid.CellSize, grid.Spacing, grid.Alignment) = (Columns, new(TileSize, TileSize), Spacing, Vector2.Zero));
        _achievementsContainer = shelf.Transform;
        _loaderView = Part(page, "Loader");
        Kit.Spinner(_loaderView);
        _emptyView = Part(page, "Empty");
        BuildEmptyShelf(_emptyView);
    }

    /// <summary>Shows faintly what can stand here.</summary>
    private static void BuildEmptyShelf(SceneObject part)
    {
        var shelf = new SceneObject("Shelf", part);
        shelf.Transform.Center(Kit.ContentWidth, 640);
        Award("tenWins", 220, -290);
        Award("league-tournament-1", 220, 290);
        Award("firstWin", 320, 0);
        Kit.Text(shelf, StringId.AchievementsEmptyTitle, Kit.FontSize.Title, FontFace.Bold).Transform.Top(80, 390, 60, 60);
        Kit.Paragraph(shelf, StringId.AchievementsEmptyText).Transform.Top(120, 480, 120, 120);

        void Award(string picture, float size, float x)
        {
            var ground = Kit.Surface(shelf, Palette.Card, name: "Ground");
            ground.Shadow = new(Palette.Shadow, 8, 28);
            // Smaller awards are shifted by half of what they lack to 320: a size of 220 gives
            // -50, and 320 gives 0.
            ground.Transform.Place(new(0.5f, 1), size, size, x, -(320 - size) / 2);
            Kit.Icon(ground.Object, $"Awards/{picture}", size * 0.66f, Color.White.WithAlpha(0.36f));
        }
    }

    private static SceneObject Part(SceneObject page, string name)
    {
        var part = new SceneObject(name, page);
        part.Transform.Fill(top: Kit.HeaderHeight);
        // The parts fill the same area and would overlap if they were active together, so each
        // starts switched off.
        part.SetActive(false);
        return part;
    }
}
