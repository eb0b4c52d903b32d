using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>The journey: fifteen levels that a player may climb once, within ten days.</summary>
public interface IJourneyModel : IDisposable
{
    /// <summary>None before it is loaded, and once a completed journey has closed.</summary>
    IProperty<JourneyInfo?> JourneyInfo { get; }

    IProperty<JourneyState> JourneyState { get; }

    /// <summary>The trophy, if the player holds it.</summary>
    IProperty<JourneyReward?> JourneyReward { get; }

    ISource<List<Illustration>> OnRequestShowTutorial { get; }

    /// <summary>The journey is over: the page that says how far the player came.</summary>
    ISource<List<Illustration>> OnReceivedRewards { get; }

    void Initialize();

    void LoadRewards();

    /// <summary>Sets off, if the journey is available.</summary>
    void StartEvent();

    /// <summary>Closes the journey. True when the player has earned the trophy.</summary>
    bool TakeReward();

    void RequestShowTutorial();

    /// <summary>Looks at the clock again.</summary>
    void RequestUpdateState();
}
