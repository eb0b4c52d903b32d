using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class ZandleUsersModel(
    INimbalAuthRepository<ZandleUser> authRepository, INimbalUsersRepository<ZandleUser> usersRepository) : IZandleUsersModel
{
    private readonly BehaviorProperty<ZandleUser?> _myUser = new(null);
    private readonly CompositeDisposable _disposables = [];
    private int _load;

    public IProperty<ZandleUser?> MyUser => _myUser;

    // The event's own user has no statistics. The local record comes first, for who signs out without a network is somebody else at once.
    public void Initialize() => _disposables.Add(authRepository.OnUserChanged().Subscribe(_ => LoadMyUser()));

    public void LoadMyUser() => LoadEverywhere().Forget();

    public async Task<ZandleUser?> GetUser(LoadingMode loadingMode, string userId)
    {
        try
        {
            return await usersRepository.GetUser(userId, loadingMode);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return null;
        }
    }

    public void Dispose() => _disposables.Clear();

    private async Task LoadEverywhere()
    {
        var load = ++_load;
        await Load(LoadingMode.Local, load);
        await Load(LoadingMode.Remote, load);
    }

    /// <summary>An answer that comes after the player changed is not theirs.</summary>
    private async Task Load(LoadingMode loadingMode, int load)
    {
        try
        {
            var user = await usersRepository.GetMyUser(loadingMode);
            if (load == _load)
                _myUser.Set(user);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
