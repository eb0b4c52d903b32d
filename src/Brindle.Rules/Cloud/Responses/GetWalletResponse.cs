using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>The player's money, after whatever the request did to it.</summary>
public sealed class GetWalletResponse : FirebaseFunctionResult<WalletData>
{
    public override bool IsSuccess => Result is { IsValid: true };
}
