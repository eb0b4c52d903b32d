using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;

namespace Kestrova.Nimbal.Data.Currencies.Local;

/// <summary>Reads CURRENCIES.</summary>
public sealed class LocalCurrenciesRepository(IDatabase database, IMapper<ICursor, LocalCurrency> localCurrencyFromCursorMapper)
    : ILocalCurrenciesRepository
{
    private readonly IDatabase _database = database;
    private readonly IMapper<ICursor, LocalCurrency> _localCurrencyFromCursorMapper = localCurrencyFromCursorMapper;

    public IReadOnlyList<LocalCurrency> GetLocalCurrencies() =>
        _database.Fetch("SELECT * FROM CURRENCIES;", _localCurrencyFromCursorMapper);
}
