using System.Diagnostics.CodeAnalysis;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Forms;

/// <summary>A request that changes what a player owns, so it counts once however often it is sent.</summary>
public abstract class OnceOnlyForm : FirebaseRequestForm
{
    /// <summary>Names this one request. A client that gives no name gets a new one each time, so each of its requests counts.</summary>
    [AllowNull]
    public string RequestId { get; init => field = string.IsNullOrEmpty(value) ? NewId() : value; } = NewId();

    private static string NewId() => Guid.NewGuid().ToString("N");
}
