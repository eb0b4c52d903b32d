/*
 * Builds one page of style cards for two endpoints that differ in the template of their cards.
 * Build lays three parts over one another, the scrolling grid, a spinner and an empty notice with
 * a retry button, and hides them all; SetContentState later picks which to show.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class InventoryPageFragmentScene
{
    private const int Columns = 3;
    /// <summary>
    /// Shares the width left by the cards among the gaps between them. If the content were 1000
    /// wide and a card 300, the two gaps would get (1000 - 900) / 2 = 50 each. Needs at least two
    /// columns.
    /// </summary>
    private const float Spacing = (Kit.ContentWidth - Columns * StylePreviewView.Width) / (Columns - 1);

    /// <summary>What the badges of the outer cards and their shadows reach beyond them.</summary>
    private const float Overhang = 40;

    private static readonly Template<StylePreviewView> s_applicationPreview = new(ApplicationStylePreviewView.Build);
    private static readonly Template<StylePreviewView> s_dicePreview = new(DiceStylePreviewView.Build);

    /// <summary>
    /// Set by Build according to the endpoint and handed to the adapter in BindView, so Build has
    /// to come first.
    /// </summary>
    private Template<StylePreviewView> _viewRef = null!;
    private Transform _container = null!;
    private SceneObject _contentView = null!;
    private SceneObject _loaderView = null!;
    private SceneObject _emptyView = null!;
    private AbstractButton _btnTryAgain = null!;

    public static void Register()
    {
        SceneRegistry.Register<InventoryPageFragmentScene>(ApplicationPageEndpoint, static scene => scene.Build(s_applicationPreview));
        SceneRegistry.Register<InventoryPageFragmentScene>(BrindlePageEndpoint, static scene => scene.Build(s_dicePreview));
    }

    private void Build(Template<StylePreviewView> viewRef)
    {
        _viewRef = viewRef;
        Kit.Background(Object);
        // Wider than the content by 40 on either side, 80 in all, to make room for the overhang.
        var page = Kit.Column(MainMenuScene.PageArea(AddFadingContent()), Kit.ContentWidth + 2 * Overhang);
        _contentView = Part(page, "Styles");
        var grid = new SceneObject("Grid", Kit.Scroll(_contentView).Content.Object);
        grid.Add<GridLayout>(static grid =>
            (grid.Columns, grid.CellSize, grid.Spacing, grid.Alignment) = (Columns, new(StylePreviewView.Width, StylePreviewView.Height), Spacing, Vector2.Zero));
        _container = grid.Transform;
        _loaderView = Part(page, "Loader");
        Kit.Spinner(_loaderView);

        _emptyView = Part(page, "Empty");
        // The notice reaches down to 100 - 210 = -110 and the button up to -200 + 65 = -135, so 25
        // lie between them.
        Kit.Stub(_emptyView, Icons.Offline, StringId.StylesEmptyText).Transform.Center(Kit.ContentWidth, 420, 0, 100);
        _btnTryAgain = Kit.SecondaryButton(_emptyView, StringId.TryAgainButton);
        _btnTryAgain.Transform.Center(560, 130, 0, -200);
    }

    private static SceneObject Part(SceneObject page, string name)
    {
        var part = new SceneObject(name, page);
        part.Transform.Fill(top: RankingParts.HeaderHeight);
        part.SetActive(false);
        return part;
    }
}
