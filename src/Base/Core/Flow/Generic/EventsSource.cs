namespace Kestrova.Core.Flow.Generic;

/// <summary>A source that keeps nothing: receivers see only what comes after they subscribed.</summary>
public class EventsSource<T> : ValueEmitter<T>;

/// <summary>A source of signals that keeps nothing.</summary>
public class EventsSource : SignalEmitter;
