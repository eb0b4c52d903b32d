/*
 * Shows inbox messages one at a time. LoadData fills the queue from the server and shows its head;
 * Continue removes the head, reports it as read and queues the change to the next message, and an
 * empty queue closes the dialog. The animations run on one ActionThread, while the reports to the
 * server run beside them and hold nothing up. A view has to be attached by the time the messages
 * arrive, since ShowNextMessage does nothing without one.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Core;
using Kestrova.Core.Actions;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IInboxDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows one message after the other, and tells the server which ones were read.</summary>
public sealed class InboxDialogPresenter(IInboxModel inboxModel) : IInboxDialogPresenter
{
    private const int SamplesCount = 3;

    /// <summary>The first one is in sight.</summary>
    private readonly Queue<InboxMessage> _inboxMessages = new();

    private readonly ActionThread _actionsThread = new(KSApplication.Handler!);
    private IInboxDialogView? _view;

    public InboxDialogPresenter() : this(new InboxModel())
    {
    }

    public void AttachView(IInboxDialogView view)
    {
        _view = view;
        _actionsThread.Clear();
    }

    public void DetachView()
    {
        _actionsThread.Clear();
        _view = null;
    }

    public async void LoadData(bool withEmptyMessage)
    {
        // A failed load leaves the queue as it was. On a first load it is then empty, so the
        // samples appear if asked for, and otherwise the dialog closes.
        await Try(LoadMessages());
        if (withEmptyMessage && _inboxMessages.Count == 0)
        {
            for (var i = 0; i < SamplesCount; i++)
                _inboxMessages.Enqueue(CreateSample());
        }

        ShowNextMessage();
    }

    /// <remarks>A tap while a message comes or goes is ignored, so that none is missed.</remarks>
    public void OnBtnContinueClick()
    {
        // The order matters: TryDequeue comes last, so a message leaves the queue only when a view
        // is there and no animation is running.
        if (_view is null || !_actionsThread.IsIdle || !_inboxMessages.TryDequeue(out var message))
        {
            Log.Info("actions thread is not empty or no more messages");
            return;
        }

        // Not awaited, so the next message does not wait for the server.
        Finish(inboxModel.ReadMessage(message.Id), message.HasCurrencies).Forget();
        Post(_view.HideActiveMessage());
        ShowNextMessage();
    }

    public void OnBtnCloseClick()
    {
        // Before the messages have arrived, nobody knows what they bring.
        var mayBringMoney = _inboxMessages.Count == 0 || _inboxMessages.Any(static message => message.HasCurrencies);
        // The dialog closes at once; the report and the refresh of the balance go on without it.
        Finish(inboxModel.ReadAllMessages(), mayBringMoney).Forget();
        _view?.Close();
    }

    private async Task LoadMessages()
    {
        var messages = await inboxModel.GetInboxMessages(LoadingMode.Remote);
        // Cleared after the answer has come, so that a failed request does not empty the queue.
        _inboxMessages.Clear();
        messages.ForEach(_inboxMessages.Enqueue);
    }

    private void ShowNextMessage()
    {
        if (_view is null)
            return;

        // Peeks and does not take: the message in sight stays in the queue until Continue, so
        // OnBtnCloseClick still counts the money it may bring.
        if (_inboxMessages.TryPeek(out var message))
            Post(_view.ShowIncomingMessage(InboxMessageViewModelMapper.Default.Map(message)));
        else
            _view.Close();
    }

    /// <summary>
    /// The callers have checked _view before they come here.
    /// </summary>
    private void Post(IEnumerator routine) => _actionsThread.Post(IEnumeratorAction.Just(_view!, routine));

    /// <summary>What a message brought may be paid only once it is read: the balance is asked for after that.</summary>
    private async Task Finish(Task reading, bool bringsMoney)
    {
        // The task is already running when it is passed in. Try swallows its failure, so the
        // balance is refreshed even when the report did not get through.
        await Try(reading);
        if (bringsMoney)
            await Try(inboxModel.RefreshBalance());
    }

    /// <summary>The dialog goes on without the server.</summary>
    private static async Task Try(Task task)
    {
        try
        {
            await task;
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    /// <summary>
    /// The variant is drawn at random, so the samples may differ or repeat.
    /// </summary>
    private static InboxMessage CreateSample() => new(
        id: "",
        title: "Hello World!",
        message: "Seems like your inbox is empty. But don't worry, we have this beautiful stub.\nLorem Ipsum is simply dummy text of the printing and typesetting industry.",
        place: 1,
        messageVariant: Random.Shared.GetItems(Enum.GetValues<InboxMessageVariant>(), 1)[0],
        score: [new(ScoreType.LeagueScore, 100)],
        inventory: [new("", "Hello World!", "", "monthly-tournament-1", CatalogItemType.Achievement, CatalogItemClass.Award, "", 10, null)],
        currencies: [new(CurrencyId.Chips, 1000), new(CurrencyId.Tickets, 10)],
        tournamentInfo: null,
        prevLeagueInfo: new("", 0, 1, DivisionType.Gold),
        activeLeagueInfo: new("", 1, 3, DivisionType.Ruby));
}
