namespace Kestrova.Core.Flow.Rx;

public delegate void Consumer<in T>(T value);

public delegate R Callable<out R>();

public delegate R Function<in T1, out R>(T1 value);

/// <summary>Produces into the emitter, once for every subscription.</summary>
public delegate void ObservableOnSubscribe<T>(IEmitter<T> emitter);
