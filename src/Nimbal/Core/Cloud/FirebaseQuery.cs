/*
 * Collects clauses in one CloudQuery field and sends it to the platform on Execute. The clause
 * methods end in Change, which swaps the field and returns this same object, so calls can be
 * chained. Clauses must be added before Execute, which sends the query as it stands at that
 * moment.
 */
using Kestrova.Nimbal.Core.Cloud.Exceptions;
using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Builds a query clause by clause and runs it on the server.</summary>
public sealed class FirebaseQuery(string collectionPath) : IQuery
{
    private CloudQuery _mutableQuery = new(collectionPath);

    /// <summary>
    /// Takes the collection path alone, so a limit or filter set on this query has no effect on the
    /// single read.
    /// </summary>
    public IDocumentQuery DocumentQuery(string documentId) => new FirebaseDocumentQuery(collectionPath, documentId);

    /// <summary>
    /// Replaces an earlier limit: Limit(10).Limit(3) leaves 3.
    /// </summary>
    public IQuery Limit(int limit) => Change(_mutableQuery with { Limit = limit });

    public IQuery OrderBy(string fieldPath) => Change(_mutableQuery.OrderBy(fieldPath));

    public IQuery OrderByDescending(string fieldPath) => Change(_mutableQuery.OrderBy(fieldPath, descending: true));

    /// <summary>
    /// Copies the values now, so a lazy sequence runs once and later changes to the source do not
    /// reach the query.
    /// </summary>
    public IQuery WhereIn(string fieldPath, IEnumerable<object> values) => Where(fieldPath, CloudOperator.In, values.ToList());

    public IQuery WhereEqualTo(string fieldPath, object? value) => Where(fieldPath, CloudOperator.Equal, value);

    public IQuery WhereGreaterThan(string fieldPath, object value) => Where(fieldPath, CloudOperator.Greater, value);

    public IQuery WhereGreaterThanOrEqualTo(string fieldPath, object value) => Where(fieldPath, CloudOperator.GreaterOrEqual, value);

    public IQuery WhereLessThan(string fieldPath, object value) => Where(fieldPath, CloudOperator.Less, value);

    public IQuery WhereLessThanOrEqualTo(string fieldPath, object value) => Where(fieldPath, CloudOperator.LessOrEqual, value);

    public IQuery WhereNotEqualTo(string fieldPath, object? value) => Where(fieldPath, CloudOperator.NotEqual, value);

    public Task<IReadOnlyList<IDocument>> Execute() => Read().AsStorageCall();

    private async Task<IReadOnlyList<IDocument>> Read()
    {
        // Fails at once instead of letting the caller wait out ReadTimeout.
        if (!FirebaseContext.IsNetworkReachable)
            throw new NetworkNotReachableException();
        var documents = await FirebaseContext.Documents.Query(_mutableQuery).WaitAsync(FirebaseContext.ReadTimeout);
        return [.. documents.Select(each => new FirebaseDocument(each))];
    }

    private IQuery Where(string fieldPath, CloudOperator operation, object? value) =>
        Change(_mutableQuery.Where(fieldPath, operation, value));

    /// <summary>
    /// Two chains begun from one query share their clauses: after q.Limit(3), q itself is limited
    /// too. Start a new query for an independent one.
    /// </summary>
    private IQuery Change(CloudQuery query)
    {
        _mutableQuery = query;
        return this;
    }
}
