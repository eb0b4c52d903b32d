using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A month of the game's calendar.</summary>
public sealed partial class ZandleDailyChallengesAlbumPage : DailyChallengesAlbumPage<ZandleDailyChallengeAlbumPagePresenter, DailyChallengeGameViewModel>;
