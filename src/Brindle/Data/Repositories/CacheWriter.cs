using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Repositories;

/// <summary>Writes into the cache what the server has answered: all of an answer, or nothing.</summary>
internal static class CacheWriter
{
    /// <summary>Tells whether it was written. The cache only repeats what the server knows, so a failure ends in the log.</summary>
    public static bool Write(Action write)
    {
        try
        {
            ApplicationDatabase.TransactionBegin();
            write();
            ApplicationDatabase.TransactionCommit();
            return true;
        }
        catch (Exception exception)
        {
            Log.Error(exception);
            ApplicationDatabase.TransactionRollback();
            return false;
        }
    }

    /// <summary>The items and currencies that an award consists of, which its rows refer to.</summary>
    public static void WriteContent(IReadOnlyCollection<ContentObjectData> content)
    {
        foreach (var item in content)
            WriteCatalogItem(item);
        CommonDatabase.Currency.InsertCurrencies(content.Select(static item => item.CurrencyId).Where(static id => !string.IsNullOrEmpty(id))!);
    }

    public static void WriteCatalogItem(ContentObjectData content)
    {
        if (content.HasCatalogItem)
            CommonDatabase.CatalogItems.InsertCatalogItems(CatalogItemEntryMapper.Default.Map(content.CatalogItem));
    }
}
