using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class MainMenuModel : IMainMenuModel
{
    public IProperty<PlayerProfile> Profile() => throw new NotImplementedException();

    public IProperty<PlayerBalance> Balance() => throw new NotImplementedException();

    public ISource OnReceiveInboxMessage() => throw new NotImplementedException();

    public ISource OnReceiveAuthRequest() => throw new NotImplementedException();

    public ISource OnReceiveRateAppRequest() => throw new NotImplementedException();

    public ISource<DynamicLinkPayload> OnReceiveDynamicLink() => throw new NotImplementedException();

    public TimeSpan GetCloseGameTimerDuration() => throw new NotImplementedException();

    public void Initialize() => throw new NotImplementedException();

    public void RefreshInbox() => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}
