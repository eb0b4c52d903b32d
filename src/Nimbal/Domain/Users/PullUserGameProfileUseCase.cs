using Kestrova.Nimbal.Core;

namespace Kestrova.Nimbal.Domain.Users;

/// <summary>Whose profile to pull; only the statistics of this device's player are signed.</summary>
public readonly record struct PullUserGameProfileUseCaseArgs(string UserId, bool EncryptWithToken);

/// <summary>Reads a user from the cloud and takes it over, when there is one.</summary>
public interface IPullUserGameProfileUseCase : IAsyncCommand<int, PullUserGameProfileUseCaseArgs>;

/// <inheritdoc cref="IPullUserGameProfileUseCase"/>
public sealed class PullUserGameProfileUseCase(
    IGetRemoteUserGameProfileUseCase getRemoteUserGameProfileUseCase,
    ISaveRemoteUserGameProfileUseCase saveRemoteUserGameProfileUseCase) : IPullUserGameProfileUseCase
{
    public async Task<int> Execute(PullUserGameProfileUseCaseArgs args)
    {
        if (await getRemoteUserGameProfileUseCase.Execute(new UserIdArgument(args.UserId)) is { } profile)
        {
            saveRemoteUserGameProfileUseCase.Execute(
                new SaveRemoteUserGameProfileUseCaseArgs(profile, args.EncryptWithToken));
        }

        return 0;
    }
}
