using Kestrova.Common.Tests.Presentation;
using Kestrova.Engine;
using Kestrova.OnlineGame;

// Two players meet on a real server, each in a process of his own, and play one game to its end:
//   dotnet run --project tests/OnlineGame
if (args is [ClientProcess.PlayArgument])
{
    Client.Play();
    return 0;
}

ThisGame.Name = "Brindle"; // whose server it is
using var server = new ServerProcess().Started();
using var ada = new ClientProcess("Ada");
using var bob = new ClientProcess("Bob");
ClientProcess[] clients = [ada, bob];

using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(240));
try
{
    // Whoever waits too long for the other would play a bot.
    await Task.WhenAll(clients.Select(client => client.Read(Client.Ready, patience.Token)));
    foreach (var client in clients)
        client.Say("Go");
    var endings = await Task.WhenAll(clients.Select(client => client.ReadEnding(patience.Token)));
    Ending.Compare(endings[0], endings[1]);
    Console.WriteLine($"Two players played {endings[0].Rounds.Count} rounds against each other, and {(endings[0].HasWon ? ada : bob).Name} won.");
    return 0;
}
catch (Exception exception) when (exception is InvalidDataException or OperationCanceledException)
{
    Console.WriteLine(exception is OperationCanceledException ? "The game did not end in time." : exception.Message);
    return 1;
}
