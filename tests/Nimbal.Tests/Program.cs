using Kestrova.Nimbal.Tests.Faults;

// The tests start this very program once more, as players of their own.
if (args is [Victim.Command, var folder])
    Victim.PlayUntilKilled(folder);
else if (args is [Rival.Command, var shared, var device, var games])
    Rival.Compete(shared, device, int.Parse(games));
