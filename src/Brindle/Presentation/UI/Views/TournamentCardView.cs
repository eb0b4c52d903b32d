/*
 * Builds a tournament's card on the shared competition card. The generic Build of the base makes
 * the card with its Emblem and Standing; this Build then puts a cup in the first and a row with
 * name, star and score in the second. Title and place go on to the base's setters, while name and
 * score are written to labels held here.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The card of a tournament: its name, how long it lasts, and the player's score and place.</summary>
public sealed class TournamentCardView : CompetitionCardView
{
    private TextLabel _userNameText = null!;
    private TextLabel _userScoreText = null!;

    public static TournamentCardView Build(SceneObject parent)
    {
        var view = Build<TournamentCardView>(parent, StringId.TournametPalyToJoinMessage);
        Kit.Picture(view.Emblem, 148, 148).SetImage("Sprites/Cup");
        // Keeps the cup from catching the pointer meant for the card.
        view.Emblem.Add<CanvasGroup>(static group => group.CatchesPointer = false);

        var row = new SceneObject("Player", view.Standing);
        row.Transform.Bottom(56, 30, TextStart, 232);
        // The row places its children in the order they are made, so the star stands between name
        // and score.
        row.Add<RowLayout>(static row => (row.Spacing, row.Alignment, row.StretchAcross) = (14, new(0, 0.5f), false));
        view._userNameText = Kit.Text(row, string.Empty, face: FontFace.Medium, align: HorizontalAlign.Left);
        Kit.Icon(row, Icons.StarFilled, 40, Palette.Reward);
        view._userScoreText = Kit.Text(row, string.Empty, face: FontFace.Bold, align: HorizontalAlign.Left);
        return view;
    }

    public void SetTournamentTitle(string title) => SetTitle(title);

    public void SetUserName(string name) => _userNameText.Text = name;

    public void SetUserPlace(string place) => SetPlace(place);

    public void SetUserScore(string score) => _userScoreText.Text = score;
}
