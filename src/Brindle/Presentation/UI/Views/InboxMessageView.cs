/*
 * Holds the parts of a message card and lets a presenter fill and switch them. Texts, headers and
 * leagues are set directly, while the visibility of prizes and league result also decides whether
 * the block around both is shown. A tap on the button is passed on through a replaceable listener.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>One message: what it is about on a stage, what it says, and what it brings.</summary>
public sealed partial class InboxMessageView : View
{
    private TextLabel _title = null!;
    private TextLabel _message = null!;
    private AbstractButton _btnContinue = null!;
    private SceneObject _messageHeader = null!;
    private SceneObject _tournamentHeader = null!;
    private SceneObject _leaguesHeader = null!;
    private SceneObject _missionHeader = null!;
    private SceneObject _rewardsContent = null!;
    private SceneObject _prizesContainer = null!;
    private LeagueResultView _leagueResult = null!;

    /// <summary>
    /// The grid that lays out the prizes; what is placed in it shows while SetPrizesVisible has it
    /// on.
    /// </summary>
    public Transform PrizesContanier => _prizesContainer.Transform;

    public Action<InboxMessageView>? OnBtnContinueClickListener { get; set; }

    public void SetTitle(string title) => _title.Text = title;

    public void SetMessage(string message) => _message.Text = message;

    /// <summary>
    /// The four flags are independent and nothing here keeps them exclusive. As the headers share
    /// one stage, pass true for one of them at a time.
    /// </summary>
    public void SetHeader(bool messageHeader, bool leaguesHeader, bool tournamentHeader, bool missionHeader)
    {
        _messageHeader.SetActive(messageHeader);
        _leaguesHeader.SetActive(leaguesHeader);
        _tournamentHeader.SetActive(tournamentHeader);
        _missionHeader.SetActive(missionHeader);
    }

    public void SetPrizesVisible(bool visible)
    {
        _prizesContainer.SetActive(visible);
        // Must come after the switch above, since the block is worked out from the current state
        // of its two parts. With the prizes off and the league result on, it stays.
        InivalidateRewardsContent();
    }

    public void SetLeagueResultVisible(bool visible)
    {
        _leagueResult.Object.SetActive(visible);
        InivalidateRewardsContent();
    }

    public void SetLeagueResult(string result) => _leagueResult.Text = result;

    public void SetActiveLeague(string icon, int tier) => SetLeague(_leagueResult.ActiveLeagueIcon, icon, tier);

    public void SetPrevLeague(string icon, int tier) => SetLeague(_leagueResult.PrevLeagueIcon, icon, tier);

    protected override void OnCreateView()
    {
        base.OnCreateView();
        // The listener is looked up at each tap, so it may be set or replaced after the view is
        // created; while it is null a tap does nothing.
        _btnContinue.OnClickListener = _ => OnBtnContinueClickListener?.Invoke(this);
    }

    private static void SetLeague(LeagueIconView view, string icon, int tier)
    {
        view.SetImage(icon);
        view.SetTier(tier);
    }

    /// <summary>Without any of its parts the block would leave a gap.</summary>
    private void InivalidateRewardsContent() => _rewardsContent.SetActive(_leagueResult.Object.IsActive || _prizesContainer.IsActive);
}
