/*
 * Builds the leaderboard screen: a header with two round buttons, and below it a card that holds
 * the invitation, the list and the player's pinned row. These three share the card and overlap, so
 * the order in which Build adds them matters. The invitation and the pinned row start hidden;
 * SetBestPlayers and scrolling decide when they show. List rows and the pinned row come from the
 * same template, so they look alike.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class LeaderboardScene
{
    /// <summary>
    /// The invitation shows for up to this many rows; with a seventh the list needs the room
    /// itself.
    /// </summary>
    private const int RowsAboveInvitation = 6;
    /// <summary>
    /// One row with the card's inset above and below it; the list's bottom padding and the pinned
    /// ground both use this height.
    /// </summary>
    private const float PinnedHeight = UserRow.Height + 2 * UserRow.CardInset;

    private readonly Template<LeaderboardUserView> _leaderboardUserViewRef = LeaderboardUserView.Template;

    private AbstractButton _btnClose = null!;
    private AbstractButton _btnInfo = null!;
    private ListView _leaderboardUsersListView = null!;
    private LeaderboardUserView _myUserView = null!;

    /// <summary>Holds the player's row while the list does not show it.</summary>
    private SceneObject _pinnedRow = null!;

    /// <summary>Fills the room below a few rows.</summary>
    private SceneObject _invitation = null!;

    public static void Register() => SceneRegistry.Register<LeaderboardScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        var column = Kit.Column(AddFadingContent());
        BuildHeader(column);
        var card = Kit.Card(column);
        card.Transform.Fill(0, Kit.HeaderHeight + 24, 0, 48);
        // Added before the list, so that the rows lie over the invitation and not under it.
        _invitation = BuildInvitation(card);
        _leaderboardUsersListView = Kit.List(card, UserRow.Height, rowWidth: UserRow.Width, margin: 0);
        _leaderboardUsersListView.Transform.Fill(0, UserRow.CardInset, 0, UserRow.CardInset);

        // Rows above the list would count as visible, and the last one would not without room behind it.
        var measures = _leaderboardUsersListView.Object.Get<ListViewParams>()!;
        (measures.RecycleOffet, measures.Padding) = (0, new(0, 0, PinnedHeight));
        // Comes last to cover the rows that scroll beneath it. As the list is padded by
        // PinnedHeight at its end, its last row can still be scrolled clear of this one.
        _pinnedRow = BuildPinnedRow(card);
    }

    private void BuildHeader(SceneObject column)
    {
        var header = Kit.Header(column, StringId.LeaderboardTitle);
        // Relies on the title being the header's first child. The 150 on both sides keeps it clear
        // of the buttons, which are 104 wide, and the 36 below lifts it to make room for the
        // caption.
        header.Children[0].Transform.Fill(150, 0, 150, 36);
        Kit.Text(header, StringId.LeaderboardTop100Title, Kit.FontSize.Caption, color: Palette.MutedInk).Transform.Top(44, 108, 150, 150);
        _btnClose = Kit.RoundButton(header, Icons.Back);
        _btnClose.Transform.Place(new(0, 0.5f), 104, 104);
        _btnInfo = Kit.RoundButton(header, Icons.Info);
        _btnInfo.Transform.Place(new(1, 0.5f), 104, 104);
    }

    private SceneObject BuildPinnedRow(SceneObject card)
    {
        const float mistHeight = 56;
        var pinned = new SceneObject("MyUser", card);
        // The upper 56 are mist and the rest is solid ground, so rows fade out before they pass
        // behind the pinned one.
        pinned.Transform.Bottom(PinnedHeight + mistHeight);
        var mist = Kit.Surface(pinned, Color.White, 0, "Mist");
        mist.Gradient = new(Palette.Card.WithAlpha(0), Palette.Card);
        mist.Transform.Top(mistHeight);
        Kit.Surface(pinned, Palette.Card, Kit.CardRadius, "Ground").Transform.Bottom(PinnedHeight);
        _myUserView = _leaderboardUserViewRef.Create(pinned);
        // The inset below the row is the one already counted in PinnedHeight, which leaves the
        // same inset above it.
        _myUserView.Transform.Place(new Vector2(0.5f, 0), UserRow.Width, UserRow.Height, 0, UserRow.CardInset);
        pinned.SetActive(false);
        return pinned;
    }

    private static SceneObject BuildInvitation(SceneObject card)
    {
        var invitation = new SceneObject("Invitation", card);
        var content = new SceneObject("Content", invitation);
        // The content has a fixed size and stays centred in the invitation, so it moves along when
        // SetBestPlayers changes the invitation's upper edge.
        content.Transform.Center(Kit.ContentWidth - 120, 620);
        var ground = Kit.Surface(content, DailyChallengesMonthlySummaryView.WonGround, name: "Ground").Object;
        ground.Transform.Place(new Vector2(0.5f, 1), 340, 340);
        var cup = DailyChallengesMonthlySummaryView.Picture(ground);
        cup.Transform.Center(230, 230);
        cup.SetImage("Cups/d7_cup_13_highpoly");
        Kit.Text(content, StringId.LeaderboardTutorialTitle1, Kit.FontSize.Title, FontFace.Bold).Transform.Top(80, 390);
        Kit.Paragraph(content, StringId.LeaderboardTutorialMessage1).Transform.Top(130, 480, 40, 40);
        // How much room is left is known only when the players arrive, so it stays hidden until
        // then.
        invitation.SetActive(false);
        return invitation;
    }
}
