using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Repositories;

/// <summary>Keeps in the cache what the server has answered.</summary>
internal static class CacheWriter
{
    /// <summary>Writes everything, or nothing when any of it fails. The cache only repeats the server, so a failure ends in the log.</summary>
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
    public static void WriteContent(IReadOnlyList<ContentObjectData> content)
    {
        WriteItems(content);
        CommonDatabase.Currency.InsertCurrencies(content.Select(static item => item.CurrencyId ?? "").Where(static id => id.Length > 0));
    }

    public static void WriteItems(IReadOnlyList<ContentObjectData> content)
    {
        foreach (var item in content)
        {
            if (item.HasCatalogItem)
                CommonDatabase.CatalogItems.InsertCatalogItems(CatalogItemEntryMapper.Map(item.CatalogItem));
        }
    }
}
