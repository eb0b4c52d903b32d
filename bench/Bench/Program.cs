/*
 * Picks what to run by the first argument and returns its result as the exit code; an unknown
 * word, or none, leaves the arguments to BenchmarkDotNet.
 */
using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Jobs;
using BenchmarkDotNet.Running;
using BenchmarkDotNet.Toolchains.InProcess.Emit;
using Kestrova.Bench;
using Kestrova.Brindle;
using Kestrova.Zandle;

// The zandle, brindle and framework-run cases read args[1] and throw without it.
// FrameworkStartBench.Measure starts this program again with framework-run and its data folder,
// once for each run.
return args.FirstOrDefault() switch
{
    "start" => StartBench.Compare(),
    "games" => StartBench.CompareGames(),
    "zandle" => ZandleGame.Run(["--report-start", "--raster", "--quit-after", args[1]]),
    "brindle" => BrindleGame.Run(["--report-start", "--raster", "--quit-after", args[1]]),
    "engine" => StartBench.ShowEngineWindow(),
    "bare" => StartBench.ShowBareWindow(),
    "framework" => FrameworkStartBench.Measure(),
    "framework-run" => FrameworkStartBench.Start(args[1]),
    "home" => HomeBench.Measure(),
    "tournament" => RankingBench.Measure(),
    "server" => ServerBench.Measure(),
    "rooms" => RoomsBench.Measure(),
    "journey" => JourneyBench.Measure(),
    _ => Measure(args),
};

static int Measure(string[] args)
{
    // In this process: native libraries and assets are already beside it, and nothing is built a second time.
    var config = DefaultConfig.Instance.AddJob(Job.ShortRun.WithToolchain(InProcessEmitToolchain.Instance));
    BenchmarkSwitcher.FromAssembly(typeof(Program).Assembly).Run(args, config);
    return 0;
}
