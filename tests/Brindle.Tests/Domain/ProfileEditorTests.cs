/*
 * Checks how a profile editor loads, changes, saves and reverts the player's name, picture and
 * country, and how its greeting dialog behaves while a save is under way. The preferences are a
 * real repository, while the network, the player lookup and the user service are spies answered by
 * the constructor. Two fields steer those answers: _isConnected follows login and logout, and
 * _answer is the task that the user service returns. A test loads the editor with Initialize, sets
 * _answer before the call it should affect, and lets Finish step the running game until the
 * editor's task is done.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Common.Tests.Presentation.Table;
using static Kestrova.Common.Presentation.Presenters.IWhoAreYouDialogContract;

namespace Kestrova.Common.Tests.Domain;

/// <summary>Who the player wants to be.</summary>
public sealed class ProfileEditorTests : IDisposable
{
    private readonly RunningBrindle _game = new RunningBrindle().UntilHome();
    private readonly Spy<IFacebookRepository> _network = Spy<IFacebookRepository>.Create();
    private readonly Spy<IPlayersRepository> _players = Spy<IPlayersRepository>.Create();
    private readonly Spy<ICloudUsersRepository> _users = Spy<ICloudUsersRepository>.Create();
    private readonly MyProfileEditorModel _editor;
    /// <summary>
    /// Written by the spy's Login and Logout answers and read by IsLoggedIn, so it stands for the
    /// network's own view, apart from the editor's.
    /// </summary>
    private bool _isConnected;
    private Task _answer = Task.CompletedTask;

    public ProfileEditorTests()
    {
        // Calls are matched by method name, and anything not listed gets null. Login and Logout
        // set _isConnected inside the expression that builds their answer. The account is named
        // "Mira Rossi" and the profile below "Mira", so a test can tell which of them a name came
        // from.
        _network.Answer = (method, _) => method.Name switch
        {
            nameof(IFacebookRepository.IsLoggedIn) => _isConnected,
            nameof(IFacebookRepository.GetFacebookAppLoginStatus) => Task.FromResult(new FacebookCredentials(false, null, null)),
            nameof(IFacebookRepository.Login) => Task.FromResult(new FacebookCredentials(_isConnected = true, "", "")),
            nameof(IFacebookRepository.GetAccount) => Task.FromResult<FacebookAccount?>(new("1", "Mira Rossi", "https://pictures/mira")),
            nameof(IFacebookRepository.Logout) => _isConnected = false,
            _ => null,
        };
        _players.Answer = static (_, _) => Task.FromResult<PlayerProfile?>(
            new("me", "me", "Mira", "https://pictures/own", "it", isMe: true, DateTime.UnixEpoch, DateTime.UnixEpoch, null));
        // The lambda reads the field at each call, so a task assigned in the middle of a test
        // counts from the next call on.
        _users.Answer = (_, _) => _answer;
        _editor = new(new BrindlePlayerPrefsRepository(), new ResourcesRepository(), _network.Object, _players.Object, _users.Object);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_the_player_is_now_comes_first_among_the_choices()
    {
        Finish(_editor.Initialize());

        Assert.Equal("https://pictures/own", _editor.AvailableAvatars().Get()[0]);
        Assert.Equal("it", _editor.AvailableCountries().Get()[0]);
        // Being first is not enough: "it" must be moved to the front, not added there while it
        // also stays further down.
        Assert.Single(_editor.AvailableCountries().Get(), "it");
        Assert.False(_editor.HasChanges());
    }

    [Fact]
    public void A_refused_change_is_kept_to_be_sent_again()
    {
        Finish(_editor.Initialize());
        _editor.SetUserName("Nora");
        // The empty name is not taken over: "Nora" is still the name after the failed save.
        _editor.SetUserName("");
        _answer = Task.FromException(new IOException());
        Assert.Throws<IOException>(() => Finish(_editor.Save()));
        // A failed save leaves the name and the pending change alone and returns the state to
        // None, so the same Save can simply be called again.
        Assert.Equal(("Nora", true, OperationState.None), (_editor.UserName().Get(), _editor.HasChanges(), _editor.SavingState().Get()));

        _answer = Task.CompletedTask;
        Finish(_editor.Save());

        Assert.False(_editor.HasChanges());
        Assert.Equal("Nora", new BrindlePlayerPrefsRepository().UserName);
    }

    [Fact]
    public void Whoever_names_no_country_is_saved_all_the_same()
    {
        Finish(_editor.Initialize());
        _editor.SetUserCountry("");

        Finish(_editor.Save());

        // Single also demands that the user service was called exactly once. Argument 0 is the
        // name, still the loaded one, and argument 2 the country, passed on as an empty string.
        Assert.Equal(("Mira", ""), ((string)_users.Calls.Single().Arguments[0]!, (string)_users.Calls.Single().Arguments[2]!));
    }

    [Fact]
    public void Whoever_leaves_the_network_is_again_who_he_was_but_keeps_the_country_that_he_chose()
    {
        Finish(_editor.Initialize());
        Finish(_editor.ConnectFacebookAccount());
        Assert.Equal("Mira Rossi", _editor.UserName().Get());
        // Saving a name and a country while connected makes the difference visible: leaving drops
        // "Somebody" for "Mira", but "fr" outlives it.
        _editor.SetUserName("Somebody");
        _editor.SetUserCountry("fr");
        Finish(_editor.Save());

        Finish(_editor.DisconnectFacebookAccount());

        Assert.Equal(("Mira", "https://pictures/own", "fr"), (_editor.UserName().Get(), _editor.UserAvatar().Get(), _editor.UserCountry().Get()));
    }

    [Fact]
    public void Whoever_can_not_leave_the_network_without_a_server_keeps_his_own_name_for_the_next_attempt()
    {
        Finish(_editor.Initialize());
        Finish(_editor.ConnectFacebookAccount());
        // Set only after connecting has finished, so that the failure strikes the disconnect
        // alone.
        _answer = Task.FromException(new IOException());
        Assert.Throws<IOException>(() => Finish(_editor.DisconnectFacebookAccount()));
        // Only the Logout answer clears _isConnected, so true here means that the network is not
        // left while the server refuses.
        Assert.True(_editor.IsFacebookAccountConencted().Get() && _isConnected);

        _answer = Task.CompletedTask;
        Finish(_editor.DisconnectFacebookAccount());

        Assert.Equal(("Mira", false), (_editor.UserName().Get(), _isConnected));
    }

    [Fact]
    public void The_greeting_waits_for_the_answer_however_often_it_is_confirmed()
    {
        Finish(_editor.Initialize());
        var view = Spy<IWhoAreYouDialogView>.Create();
        var presenter = new WhoAreYouDialogPresenter(_editor);
        presenter.AttachView(view.Object);
        // A task that the test completes by hand keeps the save open for as long as the test needs
        // to look at the dialog.
        var answer = new TaskCompletionSource();
        _answer = answer.Task;

        presenter.OnBtnBtnUseRandomNameClick();
        presenter.OnBtnBtnUseRandomNameClick();
        Assert.Equal((true, 0), (view.Last<bool>(nameof(IWhoAreYouDialogView.SetSaving)), view.Count(nameof(IWhoAreYouDialogView.Close))));

        answer.SetResult();
        // The dialog reacts to the finished task only as the game runs on. Two clicks must still
        // end in a single Close.
        _game.Host.Run(0.1f);
        Assert.Equal((false, 1), (view.Last<bool>(nameof(IWhoAreYouDialogView.SetSaving)), view.Count(nameof(IWhoAreYouDialogView.Close))));
    }

    /// <summary>
    /// Steps the host instead of blocking, since the editor's work needs frames to go on. GetResult
    /// then rethrows the task's own exception without an AggregateException around it, which the
    /// exact type in Assert.Throws relies on.
    /// </summary>
    private void Finish(Task task)
    {
        _game.Host.Until(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }
}
