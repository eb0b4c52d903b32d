/*
 * Lays out a player's panel at the table: avatar with turn timer and flag on the left, name and
 * multiplier in the middle, score at the right. Build hands these parts to the view, whose setters
 * then fill them. Colours take two steps: Invalidate reads them from the environment into
 * properties, and Refresh paints the parts from those properties.
 */
using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public sealed partial class PlayerGameView
{
    public const float Height = 140;

    private const float RingSize = 130;
    private const float AvatarSize = 108;
    private const float FlagSize = 38;
    private const float TextStart = 152;
    private const float ScoreWidth = 190;

    /// <summary>
    /// Refresh paints the first group, the name, in the primary colour and the second, the panel's
    /// own surface, in the secondary one.
    /// </summary>
    private Graphic[] _primaryContent = [];
    private Graphic[] _secondaryContent = [];
    private ImageView _avatar = null!;
    private ImageView _country = null!;
    private SceneObject _countryFrame = null!;
    private GameScoreView _score = null!;
    private GameTurnTimerView _turnTimer = null!;
    private GameScoreMultiplierLabelView _scoreMultiplierLabel = null!;
    private TextLabel _playerName = null!;

    /// <summary>Fills its parent.</summary>
    public static PlayerGameView Build(SceneObject parent)
    {
        var face = Kit.Surface(parent, Palette.Card, name: "PlayerPanel");
        (face.Shadow, face.CatchesPointer) = (new(Palette.Shadow, 10, 36), true);
        var panel = face.Object;

        var place = new SceneObject("AvatarPlace", panel);
        place.Transform.Place(new(0, 0.5f), RingSize, RingSize, 5);
        var avatar = Kit.Avatar(place, AvatarSize);
        avatar.IsInteractable = true;
        avatar.Object.Get<CanvasGroup>()!.CatchesPointer = false; // the panel is one button
        var timer = GameTurnTimerView.Build(place, RingSize);
        var flag = Kit.Surface(place, Palette.Card, name: "Flag");
        flag.Transform.Place(new(1, 0), FlagSize, FlagSize, -6, 6);
        var country = Kit.Picture(flag.Object, FlagSize - 6, FlagSize - 6);
        // Hidden until SetCountry has an image to show, so that no empty frame appears.
        flag.Object.SetActive(false);

        var name = Kit.Text(panel, string.Empty, Kit.FontSize.Body, FontFace.Medium, align: HorizontalAlign.Left);
        (name.Wrap, name.LineSpacing) = (true, 1.1f);
        var multiplier = GameScoreMultiplierLabelView.Build(panel);
        multiplier.Transform.Place(Vector2.Zero, multiplier.Transform.Width, multiplier.Transform.Height, TextStart - 4, 22);
        var score = GameScoreView.Build(panel, Kit.FontSize.Score);
        score.Transform.Place(new(1, 0.5f), ScoreWidth, 100, -44);

        return Kit.Tappable<PlayerGameView>(panel, panel, view =>
        {
            view.SelfButton!.PressedScale = 0.98f;
            (view._avatar, view._country, view._countryFrame) = (avatar, country, flag.Object);
            (view._score, view._turnTimer, view._scoreMultiplierLabel, view._playerName) = (score, timer, multiplier, name);
            (view._primaryContent, view._secondaryContent) = ([name], [face]);
            // Must come after the fields are set, since it uses the label and the name; it also
            // gives the name its first place.
            view.ShowMultiplier(false);
        });
    }

    /// <summary>The name stands above the multiplier, or in the middle without it.</summary>
    private void ShowMultiplier(bool shown)
    {
        _scoreMultiplierLabel.Object.SetActive(shown);
        // At the right 190 + 56 = 246 stay free: the score ends 44 from the edge, so 12 lie
        // between it and the name. With the multiplier shown, 140 - 18 - 68 = 54 of the height
        // remain for the name.
        _playerName.Transform.Fill(TextStart, shown ? 18 : 0, ScoreWidth + 56, shown ? 68 : 0);
    }
}
