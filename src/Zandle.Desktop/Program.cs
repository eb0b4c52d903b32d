Console.WriteLine("Zandle");
