/*
 * Exceptions with fixed messages for null observers, results and values; FromCallable emits
 * NullResultException instead of throwing it.
 */
namespace Kestrova.Core.Flow.Rx;

public class NullObserverException() : Exception("PelluxFlow: observer is null!");

public class NullResultException() : Exception("PelluxFlow: function returns rull result!");

public class NullValueException() : Exception("PelluxFlow: null value exception!");
