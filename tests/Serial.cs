// The running game is one per process, so the tests of an assembly take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
