using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Repositories;

/// <summary>Keeps the items and currencies that awards and offers consist of, which their rows refer to.</summary>
internal static class CachedContent
{
    public static void Write(IReadOnlyList<ContentObjectData> content)
    {
        WriteItems(content);
        CommonDatabase.Currency.InsertCurrencies(content.Select(static item => item.CurrencyId ?? "").Where(static id => id.Length > 0));
    }

    public static void WriteItems(IReadOnlyList<ContentObjectData> content)
    {
        foreach (var item in content)
        {
            if (item.HasCatalogItem)
                CommonDatabase.CatalogItems.InsertCatalogItems(CatalogItemEntryMapper.Default.Map(item.CatalogItem));
        }
    }
}
