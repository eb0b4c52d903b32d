/*
 * Shows one player's row and colours it by State. A new State or a call of Invalidate leads to
 * Refresh, which sets the three text colours and switches the background and the line. The setters
 * for texts and avatar pass their values straight on and leave the colours alone.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A player's row among the best of all time. The first three and the player's own have colours of their own.</summary>
public sealed partial class LeaderboardUserView : AbstractButton
{
    private TextLabel? _positionText;
    private TextLabel? _usernameText;
    private TextLabel? _scoreText;
    private ImageView _avatar = null!;
    private SceneObject _background = null!;
    private SceneObject _line = null!;

    public enum LeaderboardUserState
    {
        Default = 0,
        Leader = 1,
        Owner = 2,
    }

    public LeaderboardUserState State
    {
        get;
        set
        {
            // A new row already has the Default state, so setting that again does nothing; the
            // template has called Refresh by itself.
            if (field == value)
                return;
            field = value;
            Refresh();
        }
    }

    public override void Invalidate()
    {
        base.Invalidate();
        Refresh();
    }

    public void Refresh()
    {
        var (position, username, score) = State switch
        {
            LeaderboardUserState.Leader => (LeaderPositionColor, LeaderUsernameColor, LeaderScoreColor),
            LeaderboardUserState.Owner => (OwnerPositionColor, OwnerUsernameColor, OwnerScoreColor),
            _ => (DefaultPositionColor, DefaultUsernameColor, DefaultScoreColor),
        };
        // A label that is not set is passed over, and the colour is not kept for later.
        _positionText?.Color = position;
        _usernameText?.Color = username;
        _scoreText?.Color = score;
        // Just one of the two is active: the background for the owner, the line for the others.
        _background.SetActive(State == LeaderboardUserState.Owner);
        _line.SetActive(State != LeaderboardUserState.Owner);
    }

    public void SetPositionText(string position) => _positionText?.Text = position;

    public void SetScoreText(string score) => _scoreText?.Text = score;

    public void SetAvatar(string avatar) => _avatar.SetImage(avatar);

    public void SetUsername(string username) => _usernameText?.Text = username;
}
