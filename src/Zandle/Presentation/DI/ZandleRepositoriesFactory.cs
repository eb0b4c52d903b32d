/*
 * Creates the repositories through which the game reaches its data and wires them with mappers,
 * configuration, sounds and the Nimbal application. The journey, app tracking and holiday events
 * repositories exist once per factory, so their callers share one object and whatever it holds.
 * The other Create methods here build a new object on each call, and ask the providers and the
 * mappers factory for what it needs only then.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Presentation.DI;
using Kestrova.Nimbal;
using Kestrova.Zandle.Data.HolidayEvents;
using Kestrova.Zandle.Data.Repositories;
using Kestrova.Zandle.Data.Settings;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Presentation.DI;

/// <inheritdoc cref="IZandleRepositoriesFactory"/>
public sealed class ZandleRepositoriesFactory : CommonRepositoriesFactory, IZandleRepositoriesFactory
{
    private readonly IZandleConfigsProvider _configsProvider;
    private readonly IZandleAudioStreamProvider _audioStreamProvider;
    private readonly IZandleDataMappersFactory _dataMappersFactory;
    /// <summary>
    /// Field initializers run before the base constructor, so GetInstance is called before any
    /// constructor code. The one result is passed to each repository here that takes a Nimbal
    /// application.
    /// </summary>
    private readonly INimbalApplication _nimbal = NimbalApplication.GetInstance();
    private readonly HolidayEventsRepository _holidayEventsRepository = new();
    private readonly AppTrackingRepository _appTrackingRepository = new();
    /// <summary>
    /// Set in the constructor, unlike the two shared repositories above, because it needs mappers
    /// that come from an argument.
    /// </summary>
    private readonly JourneyRepository _journeyRepository;

    /// <summary>
    /// The base constructor finishes before this body assigns the providers and the mappers
    /// factory. An overridden Create method that reads them, such as those for audio and
    /// configuration, would find null if it were called from the base constructor.
    /// </summary>
    public ZandleRepositoriesFactory(
        IZandleConfigsProvider configsProvider,
        ICommonSettingsOptionsProvider settingsOptionsProvider,
        IZandleAudioStreamProvider audioStreamProvider,
        IZandleDataMappersFactory dataMappersFactory)
        : base(configsProvider, settingsOptionsProvider, audioStreamProvider, dataMappersFactory)
    {
        (_configsProvider, _audioStreamProvider, _dataMappersFactory) = (configsProvider, audioStreamProvider, dataMappersFactory);
        // Uses the dataMappersFactory argument and the _nimbal field, which its initializer has
        // already filled. These three mappers are created once and stay with the shared repository
        // as long as the factory lives.
        _journeyRepository = new(
            dataMappersFactory.CreateNimbalDataSourceMapper(),
            dataMappersFactory.CreateJourneyInfoMapper(),
            dataMappersFactory.CreateJourneySerializableMapper(),
            _nimbal);
    }

    public override IZandlePlayerPrefsRepository CreatePlayerPrefsRepository() => new ZandlePlayerPrefsRepository();

    public override IZandleAnalyticsEventsRepository CreateAnalyticsEventsRepository() => new ZandleAnalyticsEventsRepository();

    /// <summary>
    /// Asks the provider on each call and passes the stream on as it is; null means a silent game,
    /// so the repository has to accept it.
    /// </summary>
    public override IZandleAudioRepository CreateAudioRepository() => new ZandleAudioRepository(_audioStreamProvider.ProvideAudioStream());

    public override IZandleSettingsRepository CreateSettingsRepository() => new ZandleSettingsRepository();

    /// <summary>
    /// Both configuration objects are fetched from the provider at the time of the call. The
    /// mappers cover the hint ids, the holiday event settings and the variants of the number
    /// generation algorithm.
    /// </summary>
    public override IZandleConfigRepository CreateConfigRepository() => new ZandleConfigRepository(
        _configsProvider.ProvideAppConfig(),
        _configsProvider.ProvideAppRuntimeConfig(),
        _dataMappersFactory.CreateGameHintIdMapper(),
        _dataMappersFactory.CreateHolidayEventSettingsMapper(),
        _dataMappersFactory.CreateNumbersGenerationAlgorithmVariantMapper(),
        _nimbal);

    public override IZandleIllustrationsRepository CreateIllustrationsRepository() => new ZandleIllustrationsRepository();

    /// <summary>
    /// Takes one mapper for game previews and two for saved games, one of them for the serializable
    /// form.
    /// </summary>
    public IZandleGameRepository CreateZandleGameRepository() => new ZandleGameRepository(
        _dataMappersFactory.CreateGamePreviewMapper(),
        _dataMappersFactory.CreateSerializableGameSaveMapper(),
        _dataMappersFactory.CreateGameSaveMapper(),
        _nimbal);

    public IZandleTutorialRepository CreateTutorialRepository() => new ZandleTutorialRepository();

    /// <summary>
    /// Takes ten mappers and then the Nimbal application, matched by position, so a new one must be
    /// placed where the repository's constructor expects it. The game preview mapper comes from the
    /// same method as the one for the game repository.
    /// </summary>
    public IZandleTournamentsRepository CreateTournamentsRepository() => new ZandleTournamentsRepository(
        _dataMappersFactory.CreateGamePreviewMapper(),
        _dataMappersFactory.CreateGamePropertyMapper(),
        _dataMappersFactory.CreateTournamentIdMapper(),
        _dataMappersFactory.CreateTournamentPlayerResultStateMapper(),
        _dataMappersFactory.CreateZandleTournamentMapper(),
        _dataMappersFactory.CreateZandleTournamentInfoMapper(),
        _dataMappersFactory.CreateZandleTournamentPlayerProfileMapper(),
        _dataMappersFactory.CreateZandleTournamentLeaderboardPlayerMapper(),
        _dataMappersFactory.CreateZandleTournamentPlayerRewardMapper(),
        _dataMappersFactory.CreateZandleTournamentPlayerResultRewardMapper(),
        _nimbal);

    public IZandleInventoryRepository CreateInventoryRepository() => new ZandleInventoryRepository(
        _dataMappersFactory.CreateNimbalDataSourceMapper(),
        _dataMappersFactory.CreateZandleInventoryItemMapper(),
        _dataMappersFactory.CreateZandleCatalogItemInfoMapper(),
        _nimbal);

    /// <summary>
    /// Returns the object made in the constructor, so two callers work with the same journey
    /// repository.
    /// </summary>
    public IJourneyRepository CreateJourneyRepository() => _journeyRepository;

    /// <summary>
    /// Gets its user mapper from the same method as the auth repository below, so a change to that
    /// mapper affects both.
    /// </summary>
    public INimbalUsersRepository<ZandleUser> CreateNimbalUsersRepository() =>
        new NimbalUsersRepository<ZandleUser>(_dataMappersFactory.CreateNimbalUserMapper(), _nimbal);

    public INimbalAuthRepository<ZandleUser> CreateNimbalAuthRepository() =>
        new NimbalAuthRepository<ZandleUser>(_dataMappersFactory.CreateNimbalUserMapper(), _nimbal);

    /// <summary>
    /// The type arguments fix the user as ZandleUser and the number type as int;
    /// LeaderboardUserViewModelMapper takes rows with the same two, so they must change together.
    /// </summary>
    public INimbalLeaderboardRepository<ZandleLeaderboardProperties, ZandleUser, int> CreateLeaderboardRepository() =>
        new NimbalLeaderboardRepository<ZandleLeaderboardProperties, ZandleUser, int>(
            _dataMappersFactory.CreateLeaderboardUserMapper(), _dataMappersFactory.CreateLeaderboardFormMapper(), _nimbal);

    public IZandleWalletsRepository CreateWalletsRepository() => new ZandleWalletsRepository(
        _dataMappersFactory.CreateNimbalDataSourceMapper(),
        _dataMappersFactory.CreateZandleWalletMapper(),
        _dataMappersFactory.CreateZandleCurrencyIdMapper(),
        _nimbal);

    public IAppTrackingRepository CreateAppTrackingRepository() => _appTrackingRepository;

    /// <summary>
    /// Shared like the journey and app tracking repositories; a new object per call would split any
    /// state it keeps between callers.
    /// </summary>
    public IHolidayEventsRepository CreateHolidayEventsRepository() => _holidayEventsRepository;

    public IDailyBonusRepository CreateDailyBonusRepository() => new DailyBonusRepository();

    public IHolidayEventContentHolderGateway CreateHolidayEventContentHolderGateway() => new HolidayEventContentHolderGateway();
}
