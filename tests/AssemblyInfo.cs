// there is one world, one clock and one log in a process
[assembly: CollectionBehavior(DisableTestParallelization = true)]
