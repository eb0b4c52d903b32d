using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>What the main menu shows of the player, and what it should open by itself.</summary>
public interface IMainMenuModel : IDisposable
{
    IProperty<PlayerProfile> Profile();

    IProperty<PlayerBalance> Balance();

    /// <summary>Asks for the inbox to be opened.</summary>
    ISource OnReceiveInboxMessage();

    /// <summary>Asks for the dialog in which the player says who he is.</summary>
    ISource OnReceiveAuthRequest();

    /// <summary>Asks for the dialog in which the player rates the game.</summary>
    ISource OnReceiveRateAppRequest();

    ISource<DynamicLinkPayload> OnReceiveDynamicLink();

    /// <summary>How long a first step back waits for the second, which closes the game.</summary>
    TimeSpan GetCloseGameTimerDuration();

    void Initialize();

    /// <summary>Looks for messages again, but not all the time.</summary>
    void RefreshInbox();
}
