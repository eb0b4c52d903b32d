/*
 * Writes a player's place, name, score and picture into the row that the template built, then
 * colours it. The colours depend on the place or on being the owner, but the rings on the place
 * alone: an owner in place 2 has the owner's colours and the silver ring.
 */
using System.Globalization;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A player's row in a tournament. The first three wear a medal's colour, and the player's own row stands out.</summary>
public sealed partial class TournamentUserView : AbstractButton
{
    private UserRow _row = null!;
    private SceneObject _goldenFrame = null!;
    private SceneObject _silverFrame = null!;
    private SceneObject _bronzeFrame = null!;

    public void SetData(TournamentUserViewModel? data, bool isOwner)
    {
        // Without data the row keeps what it showed before.
        if (data is null)
        {
            Log.PublicInfo("TournamentUserView.SetData: data is empty");
            return;
        }

        _row.Position.Text = data.Position.ToString(CultureInfo.InvariantCulture);
        _row.Name.Text = data.User.Name;
        _row.Score.Text = data.Score.ToReadableNumber();
        _row.Avatar.SetImage(data.User.Avatar);
        // Each ring is switched on or off every time, so a row that is used again keeps no medal
        // of an earlier player.
        _goldenFrame.SetActive(data.Position == 1);
        _silverFrame.SetActive(data.Position == 2);
        _bronzeFrame.SetActive(data.Position == 3);
        // Place 2 finds the silver style and place 57 the last one. A place below 1 finds none,
        // and the row then keeps its present colours.
        var style = isOwner ? s_ownerStyle : Array.Find(s_styles, style => style.StartPosition <= data.Position && data.Position <= style.EndPosition);
        if (style is not null)
            Apply(style);
    }

    private void Apply(TournamentUserViewStyle style)
    {
        _row.Position.Color = style.PositionColor;
        _row.Name.Color = style.UserNameColor;
        _row.Score.Color = style.ScoreColor;
        _row.Background.Color = style.BackgroundColor;
        _row.AvatarFrame.BorderColor = style.AvatarFrameColor;
        // A tinted ground sets a row apart by itself, so the line is for clear ones, such as place
        // 4 and beyond.
        _row.Line.SetActive(style.BackgroundColor == Color.Clear);
    }

    /// <summary>The colours of the rows from one place to another, both included.</summary>
    public sealed record TournamentUserViewStyle(
        Color PositionColor, Color AvatarFrameColor, Color UserNameColor, Color ScoreColor, Color BackgroundColor, int StartPosition, int EndPosition);
}
