using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Platform.Ads;

/// <summary>The ad's picture: two numbers that find each other, over and over.</summary>
public sealed partial class HouseAdScreen
{
    private const int AboveEverything = 30_000;
    private const float PairSeconds = 2;

    private static readonly Color s_ink = Color.Hex("#1C2748");
    private static readonly Color s_indigo = Color.Hex("#4255D6");
    private static readonly Color s_green = Color.Hex("#21A97A");

    private readonly List<Tile> _tiles = [];
    private CanvasGroup _group = null!;
    private Image _ring = null!;
    private Image _cross = null!;
    private Image _check = null!;
    private TextLabel _seconds = null!;

    internal static HouseAdScreen Open(HouseAdText text, bool isRewarded, Action<bool> closed)
    {
        var root = new SceneObject("House ad");
        root.KeepAcrossScenes();
        root.SetActive(false);
        root.Add<Canvas>(static canvas => canvas.SortOrder = AboveEverything);
        root.Add<Panel>(static panel => panel.Gradient = new(Color.Hex("#6175EE"), Color.Hex("#3443B4")));
        var screen = root.Add<HouseAdScreen>();
        screen._group = root.Add<CanvasGroup>(static group => group.Alpha = 0);
        (screen._isRewarded, screen._closed) = (isRewarded, closed);
        screen.Build(root, text);
        root.SetActive(true);
        return screen;
    }

    private void Build(SceneObject root, HouseAdText text)
    {
        var column = new SceneObject("Column", root);
        (column.Transform.AnchorMin, column.Transform.AnchorMax) = (new(0.5f, 0), new(0.5f, 1));
        column.Transform.SizeDelta = new(1080, 0);

        var card = new SceneObject("Card", column);
        card.Transform.Center(920, 1080, 0, -20);
        card.Add<Panel>(static panel => (panel.CornerRadius, panel.Shadow) = (64, new(Color.Hex("#1C27484D"), 24, 64)));

        AddTile(card, 3, -1);
        AddTile(card, 7, 1);
        Label(card, text.Title, FontFace.Bold, 72, s_ink).Object.Transform.Center(800, 180, 0, -130);
        Label(card, text.Text, FontFace.Regular, 44, Color.Hex("#6D78A3")).Object.Transform.Center(760, 220, 0, -330);

        var badge = new SceneObject("Badge", column);
        badge.Transform.Place(new(0, 1), 210, 64, 80, -116);
        badge.Add<Panel>(static panel => (panel.CornerRadius, panel.Color) = (32, Color.White.WithAlpha(0.16f)));
        Label(badge, "Zandle", FontFace.Medium, 34, Color.White);
        BuildCloseButton(column);
    }

    private void BuildCloseButton(SceneObject column)
    {
        var button = new SceneObject("Close", column);
        button.Transform.Place(new(1, 1), 116, 116, -80, -90);
        button.Add<Panel>(static panel => (panel.CornerRadius, panel.Color) = (58, Color.White.WithAlpha(0.16f)));
        CloseButton = button.Add<Button>();
        CloseButton.Clicked += Close;
        _ring = Picture(button, "Images/Ring", 116);
        (_ring.Type, _ring.FillMethod) = (ImageType.Filled, FillMethod.Radial);
        _seconds = Label(button, "", FontFace.Medium, 44, Color.White);
        _cross = Picture(button, "Images/Close", 48);
        _check = Picture(button, "Images/Check", 56);
    }

    private void Draw(float time)
    {
        _group.Alpha = Math.Min(time / FadeSeconds, 1);
        _ring.FillAmount = Math.Min(time / Duration, 1);
        _ring.Color = IsFinished && _isRewarded ? Color.Hex("#6FE0B7") : Color.White;
        _check.Object.SetActive(IsFinished && _isRewarded);
        _cross.Object.SetActive(CanClose && !(IsFinished && _isRewarded));
        _seconds.Object.SetActive(!CanClose);
        _seconds.Text = ((int)Math.Ceiling(Math.Max(Duration - time, 1))).ToString(System.Globalization.CultureInfo.CurrentCulture);
        _tiles.ForEach(tile => tile.Draw(time % PairSeconds / PairSeconds));
    }

    private void AddTile(SceneObject card, int digit, int side)
    {
        var tile = new SceneObject($"Tile {digit}", card);
        tile.Transform.Center(220, 220, 0, 210);
        var face = tile.Add<Panel>(static panel => (panel.CornerRadius, panel.Color) = (44, s_indigo));
        Label(tile, digit.ToString(System.Globalization.CultureInfo.InvariantCulture), FontFace.Bold, 130, Color.White);
        _tiles.Add(new(tile.Transform, face, side));
    }

    private static TextLabel Label(SceneObject parent, string text, FontFace face, float size, Color color) =>
        new SceneObject("Label", parent).Add<TextLabel>(label =>
        {
            (label.Text, label.Face, label.FontSize, label.MinFontSize) = (text, face, size, size / 2);
            (label.Color, label.Wrap) = (color, true);
        });

    private static Image Picture(SceneObject parent, string path, float size)
    {
        var picture = new SceneObject(path, parent);
        picture.Transform.Center(size, size);
        return picture.Add<Image>(image => (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>(path), false));
    }

    /// <summary>A number that glides to its partner, turns green beside it, and starts again.</summary>
    private sealed class Tile(Transform transform, Panel face, int side)
    {
        private const float Apart = 250;
        private const float Together = 122;

        public void Draw(float progress)
        {
            var way = Ease(progress / 0.45f) - Ease((progress - 0.85f) / 0.15f);
            transform.AnchoredPosition = new(side * (Apart + (Together - Apart) * way), 210);
            face.Color = Color.Lerp(s_indigo, s_green, Ease((progress - 0.4f) / 0.1f) - Ease((progress - 0.85f) / 0.15f));
            transform.LocalScale = new Vector3(1 + 0.06f * MathF.Sin(MathF.PI * Math.Clamp((progress - 0.4f) / 0.25f, 0, 1)));
        }

        private static float Ease(float progress)
        {
            var x = Math.Clamp(progress, 0, 1);
            return x * x * (3 - 2 * x);
        }
    }
}
