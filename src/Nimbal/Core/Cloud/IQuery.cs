namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>A query over one collection. Each clause changes this query and returns it; dots in a field path reach into nested maps.</summary>
public interface IQuery
{
    /// <summary>Addresses one document of the collection; the clauses play no part.</summary>
    IDocumentQuery DocumentQuery(string documentId);

    IQuery Limit(int limit);

    IQuery OrderBy(string fieldPath);

    IQuery OrderByDescending(string fieldPath);

    IQuery WhereIn(string fieldPath, IEnumerable<object> values);

    IQuery WhereEqualTo(string fieldPath, object? value);

    IQuery WhereGreaterThan(string fieldPath, object value);

    IQuery WhereGreaterThanOrEqualTo(string fieldPath, object value);

    IQuery WhereLessThan(string fieldPath, object value);

    IQuery WhereLessThanOrEqualTo(string fieldPath, object value);

    IQuery WhereNotEqualTo(string fieldPath, object? value);

    Task<IReadOnlyList<IDocument>> Execute();
}
