/*
 * Lays out one row of a ranking and fills it through setters. Place, avatar and score have fixed
 * widths, and the name gets what is left between them. Kit.Tappable makes the whole row the button
 * and hands the parts to the view. Each setter changes a single part and the row clears nothing by
 * itself, so a row used for another player needs all of them called again.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A player's row in a ranking that pays nothing: place, picture with flag, name and score.</summary>
public sealed class LeaderboardPlayerItemView : AbstractButton
{
    private const float PositionWidth = 96;
    private const float AvatarSize = 84;
    private const float FlagSize = 36;
    private const float ScoreWidth = 220;
    private const float Inset = 32;

    private TextLabel _positionText = null!;
    private TextLabel _nameText = null!;
    private TextLabel _scoreText = null!;
    private AvatarView _avatarView = null!;
    private CountryView _countryView = null!;
    private SceneObject _isMeIndicator = null!;

    public static LeaderboardPlayerItemView Build(SceneObject parent)
    {
        var item = new SceneObject("LeaderboardPlayerItem", parent);
        item.Transform.Center(PlayerItemView.Width, PlayerItemView.Height);
        // Invisible, but it catches the pointer across the row, so that the gaps between texts and
        // pictures can be tapped too.
        Kit.Surface(item, Color.Clear, 32).CatchesPointer = true;
        // Build does not hide this highlight, so SetIsMe has to be called for other players' rows
        // as well.
        var mine = Kit.Surface(item, Palette.PrimarySoft, 32, "Mine").Object;
        var position = Kit.Text(item, string.Empty, color: Palette.MutedInk);
        position.Transform.Place(new(0, 0.5f), PositionWidth, 60, Inset / 2);
        var avatar = AvatarView.Build(item, AvatarSize);
        // Starts at 96 + 16 = 112 and ends at 196.
        avatar.Transform.Place(new(0, 0.5f), AvatarSize, AvatarSize, PositionWidth + Inset / 2);
        var country = CountryView.Build(avatar.Object, FlagSize);
        // Hangs on the avatar's lower right corner, 4 beyond it to the right and below.
        country.Transform.Place(new(1, 0), FlagSize, FlagSize, 4, -4);
        var name = Kit.Text(item, string.Empty, face: FontFace.Medium, align: HorizontalAlign.Left);
        // The left margin is 96 + 84 + 32 + 12 = 224, 28 past the avatar. The right one is 220 +
        // 32 + 12 = 264, which stays 12 clear of the score.
        name.Transform.Fill(PositionWidth + AvatarSize + Inset + 12, 0, ScoreWidth + Inset + 12);
        var score = Kit.Text(item, string.Empty, face: FontFace.Bold, align: HorizontalAlign.Right);
        score.Transform.Place(new(1, 0.5f), ScoreWidth, 60, -Inset);
        return Kit.Tappable<LeaderboardPlayerItemView>(item, item, view =>
        {
            (view._positionText, view._nameText, view._scoreText) = (position, name, score);
            (view._avatarView, view._countryView, view._isMeIndicator) = (avatar, country, mine);
        });
    }

    public void SetIsMe(bool isMe) => _isMeIndicator.SetActive(isMe);

    public void SetPositionText(string text) => _positionText.Text = text;

    public void SetScoreText(string text) => _scoreText.Text = text;

    public void SetName(string name) => _nameText.Text = name;

    public void SetAvatar(string path) => _avatarView.SetImage(path);

    public void SetCountry(string path) => _countryView.SetImage(path);
}
