// Passes on the command line; the result becomes the exit code.
return Kestrova.Zandle.ZandleGame.Run(args);
