using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>Three cards, of which the player turns one after an ad.</summary>
public interface IAdGameModel
{
    IProperty<OperationState> InitializationState();

    IProperty<MiniGame> AdGame();

    /// <summary>In progress from the pick until the server has paid.</summary>
    IProperty<OperationState> GameState();

    /// <summary>The picked card among the others, until the server has paid.</summary>
    IProperty<AdGameResult> GameResult();

    /// <summary>False when there is no such game. Fails when it could not be asked for.</summary>
    Task<bool> Initialize();

    /// <summary>Has the picked card drawn and paid by the server, whose answer counts. Tried again it is still the same card.</summary>
    Task<MiniGamePlayResult> Play();

    /// <summary>Deals the cards as far as this device knows them.</summary>
    /// <param name="adType">The ad that was watched: one that can't be skipped pays better.</param>
    AdGameResult PickCard(AdType adType, int index);

    /// <summary>Asks the server when the cards can be played again.</summary>
    Task Refresh();
}
