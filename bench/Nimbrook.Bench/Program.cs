using System.Diagnostics;
using System.Globalization;
using Nimbrook.Bench;
using Nimbrook.Desktop;

// dotnet run -c Release --project bench/Nimbrook.Bench [-- starts | rest | stress | rows | saving | visits | drags [SAVE] | drawings [CORES] | ours | other | year [DAYS [SEED [FOLDER [saving]]]] | clocks SEQUENCES SEED CAMP…]
// Without arguments everything but the drawings, the year and the clocks runs, each measurement in a process of its own and the two libraries by turns.
switch (args.FirstOrDefault())
{
    case "starts": Environment.ExitCode = Starts.Run() ? 0 : 1; break;
    case "rest": Rest.Run(args.ElementAtOrDefault(1), args.ElementAtOrDefault(2)); break;
    case "stress": Stress.Run(); break;
    case "rows": Rows.Run(); break;
    case "saving": Saving.Run(); break;
    case "visits": Visits.Run(); break;
    case "drags": Drags.Run(args.ElementAtOrDefault(1)); break;
    case "drawings": Drawings.Run(int.Parse(args.ElementAtOrDefault(1) ?? $"{Environment.ProcessorCount}")); break;
    case "year": Year.Run(int.Parse(args.ElementAtOrDefault(1) ?? "400"), int.Parse(args.ElementAtOrDefault(2) ?? "1"), args.ElementAtOrDefault(3), args.ElementAtOrDefault(4) == "saving"); break;
    case "week": Year.PlayWeek(args[1], int.Parse(args[2]), int.Parse(args[3]), int.Parse(args[4]), bool.Parse(args[5])); break;
    case "clocks": Clocks.Run(int.Parse(args[1]), int.Parse(args[2]), args[3..]); break;
    case "start": Clocks.Start(args[1], DateTime.Parse(args[2], CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind), int.Parse(args[3]), args[4]); break;
    case "ours": Sprites.Measure(); break;
    case "other": SpriteBatchGame.Measure(); break;
    default:
        if (!Window.HasDisplay) Environment.SetEnvironmentVariable("SDL_VIDEODRIVER", "offscreen");
        foreach (string part in (string[])["starts", "rest", "stress", "rows", "saving", "visits", "drags", "ours", "other", "ours", "other", "ours", "other"])
        {
            using var measurement = Process.Start("dotnet", [typeof(Stress).Assembly.Location, part]);
            measurement.WaitForExit();
            Environment.ExitCode |= measurement.ExitCode;
        }
        break;
}
