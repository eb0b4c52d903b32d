using Kestrova.Nimbal.Tests.Faults;

// The tests start this very program once more, as the player that they kill.
if (args is [Victim.Command, var folder])
    Victim.PlayUntilKilled(folder);
