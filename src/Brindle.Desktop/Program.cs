// Starts the game with the command-line arguments; its result becomes the exit code.
return Kestrova.Brindle.BrindleGame.Run(args);
