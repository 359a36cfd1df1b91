using System.Diagnostics;
using Nimbrook.Bench;
using Nimbrook.Desktop;

// dotnet run -c Release --project bench/Nimbrook.Bench [-- stress | saving | ours | other]
// Without arguments everything runs, each measurement in a process of its own and the two libraries by turns.
switch (args is [var one, ..] ? one : "")
{
    case "stress": Stress.Run(); break;
    case "saving": Saving.Run(); break;
    case "ours": Sprites.Measure(); break;
    case "other": SpriteBatchGame.Measure(); break;
    default:
        if (!Window.HasDisplay) Environment.SetEnvironmentVariable("SDL_VIDEODRIVER", "offscreen");
        foreach (string part in (string[])["stress", "saving", "ours", "other", "ours", "other", "ours", "other"])
            Process.Start("dotnet", [typeof(Stress).Assembly.Location, part]).WaitForExit();
        break;
}
