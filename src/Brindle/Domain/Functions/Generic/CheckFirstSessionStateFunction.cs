/*
 * Answers whether this is the player's first session by asking the session repository anew on each
 * call; no answer is kept here.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ICheckFirstSessionStateFunction"/>
public sealed class CheckFirstSessionStateFunction(ISessionDataRepository sessionData) : ICheckFirstSessionStateFunction
{
    public static CheckFirstSessionStateFunction Default => new(new BrindleSessionDataRepository());

    public bool Execute() => sessionData.IsFirstSession();
}
