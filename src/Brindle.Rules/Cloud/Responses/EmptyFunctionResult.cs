using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>The answer of functions that have nothing to tell: a refusal arrives as an error status.</summary>
public sealed class EmptyFunctionResult : FirebaseFunctionResult<string>
{
    public override bool IsSuccess => true;
}
