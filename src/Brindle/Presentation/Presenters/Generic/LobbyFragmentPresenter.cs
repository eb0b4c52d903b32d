/*
 * Forwards the clicks of the private-table page to its view and has RoomCode turn typed or pasted
 * text into a room id. The view is its only changing state, and clicks that arrive while none is
 * attached have no effect.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using static Kestrova.Common.Presentation.Presenters.ILobbyFragmentContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Leads to private tables: a new one, or a friend's.</summary>
public sealed class LobbyFragmentPresenter : ILobbyFragmentPresenter
{
    private readonly ILobbyFragmentOpenHandlerFunction _lobbyFragmentOpenHandlerFunction = LobbyFragmentOpenHandlerFunction.Default;
    private readonly IBrindleApplicationInfoModel _applicationInfoModel = new BrindleApplicationInfoModel();
    private ILobbyFragmentView? _view;

    public void AttachView(ILobbyFragmentView view) => _view = view;

    public void DetachView() => _view = null;

    public void TrackLobbyFragmentOpen() => _lobbyFragmentOpenHandlerFunction.Execute();

    public void OnBtnBackClick() => _view?.GoBack();

    public void OnBtnInfoClick() => _view?.OpenHelp(_applicationInfoModel.GetLobbyInfo());

    public void OnBtnCreateLobbyClick() => _view?.OpenLobby("");

    public void OnBtnJoinLobbyClick(string typedCode)
    {
        // A null or an empty result both fail the pattern, so unreadable input ends in
        // ShowWrongCode and opens no table.
        if (RoomCode.Read(typedCode) is { Length: > 0 } roomId)
            _view?.OpenLobby(roomId);
        else
            _view?.ShowWrongCode();
    }

    public void OnPasteInvitation(string invitation)
    {
        // Text without a readable code is passed over silently here, and a readable one is only
        // shown: joining still takes a click.
        if (RoomCode.Read(invitation) is { Length: > 0 } roomId)
            _view?.ShowCode(RoomCode.Show(roomId));
    }
}
