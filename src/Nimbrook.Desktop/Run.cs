using System.Runtime.InteropServices;
using Brevin.MiniGame;
using Nimbrook.Engine;
using Nimbrook.Local;

namespace Nimbrook.Desktop;

/// <summary>With that file the game would take things of the player for unknown.</summary>
sealed class GameDamaged(string file) : Exception
{
    public string File => file;
}

/// <summary>One run of the program: engine, game and local services put together, as the command line asks.</summary>
sealed class Run : IDisposable
{
    const double SecondsWithoutEnd = 30, SecondsAfterInput = 2;   // of headless runs that name no end

    // What somebody without a display gets to see.
    const string Tour = """
        2 shot artifacts/pictures/1.png
        +0 tap Btn_Enter
        +5 shot artifacts/pictures/2.png
        +10 shot artifacts/pictures/3.png
        """;

    const string WayIntoCamp = "+0 tap Btn_Enter";

    static readonly DateTime seededDate = new(2026, 6, 1, 9, 0, 0, DateTimeKind.Utc);

    readonly Options options;
    readonly bool headless;
    readonly DataFolder data;
    readonly IBackend backend;
    readonly GameHost host;
    readonly InputPlayer? player;
    readonly PosixSignalRegistration[] signals;
    readonly CancellationTokenSource ended = new();               // from outside

    /// <param name="damaged">A file of the game, once all have been looked through.</param>
    public Run(Options options, Task<string?> damaged)
    {
        this.options = options;
        LanguageManager.Wanted = options.Language;
        Report.MeasuresFrames = options.Report != null;
        var planned = options.Gallery ? Task.CompletedTask : Assets.ReadAhead(typeof(Game).Assembly, AppLoader.Address);     // there the files may be read where they were written
        bool tours = !options.Headless && !Window.HasDisplay;
        headless = options.Headless || tours;
        bool types = options.Input == Options.Typed;
        string way = options.IsMini ? "" : WayIntoCamp;
        string? lines = options.Gallery || options.Lesson != null && options.Input == null ? way
            : types ? null
            : options.Input != null ? File.ReadAllText(options.Input)
            : tours ? Tour.Replace(WayIntoCamp, way)
            : null;
        var steps = lines == null ? null : InputFile.Parse(lines);
        if (steps != null) player = new InputPlayer(steps);
        else if (types) player = new InputPlayer(InputFile.Typed(new TypedLines(Console.In, ended.Token), Console.Out), forgives: true);
        if (tours) Console.WriteLine("There is no display. The pictures of a short round will be in artifacts/pictures.");

        bool isPainted = !headless || options.Shot != null || types || steps?.Exists(static step => step.Verb == "shot") == true;
        var date = options.Seed != null ? seededDate : DateTime.UtcNow;
        data = new DataFolder(options.Data, isTemporary: headless || options.Gallery || options.Lesson != null, isForDevelopers: options.Dev);
        var sdk = new LocalSdk(data.Platform, options.Local);   // refuses a folder that is in use, before there is a window
        data.BeginLog();
        if (!headless) data.PrepareCode();
        backend = isPainted ? new SdlBackend(headless, date, data.Path, options.Width, options.Height) : new NullBackend { Start = date };
        string? file = damaged.Result;
        Task.WaitAny(planned);                                          // until then the folder is read, and must not be cleared away
        if (file != null) throw new GameDamaged(file);                  // before anything of the game begins
        if (options.Gallery) Gallery.Prepare(options.Panel, options.Shot, static () => PanelGallery.All, PanelGallery.Open);
        host = new GameHost(new(typeof(Game).Assembly, AppLoader.Address)
        {
            Sdk = options.IsMini ? new MiniRoad(sdk) : sdk,
            DataFolder = data.Path,
            Level = options.Level,
            IsForDevelopers = options.Dev,
            Seed = options.Seed,
        }, backend);
        if (options.Date is { } day) Time.Ahead = day.AddHours(-Calendar.HoursAheadOfUtc) - Time.Utc;
        if (options.Gallery) PanelGallery.Begin().Forget();
        if (options.Lesson is { } lesson) Lessons.BeginWith(lesson).Forget();
        signals = [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, Quit))];
    }

    /// <summary>Ended from outside, by Ctrl+C or when the computer shuts down, the game saves as it does when its window is closed.</summary>
    void Quit(PosixSignalContext context)
    {
        context.Cancel = true;
        App.Quit();
        ended.Cancel();
    }

    /// <summary>Plays until the player or the options end it. Answers the exit code.</summary>
    public int ToTheEnd()
    {
        double? end = options.Seconds ?? (headless && options.Frames == null && player == null && Gallery.ShotFile == null ? SecondsWithoutEnd : null);
        for (int frame = 0; frame != options.Frames && !(backend.Now >= end); frame++)
        {
            bool plays = player?.GoOn() == true;
            if (headless && player != null && !plays && options.Frames == null && Gallery.ShotFile == null) end ??= backend.Now + SecondsAfterInput;
            if (!host.RunFrame() || options.Gallery && player!.HasFailed) break;
        }
        if (options.Shot != null && Gallery.ShotFile == null)
        {
            Shots.Take(options.Shot);
            Renderer.Draw(backend);
        }
        if (options.Report != null) Report.Write(options.Report);
        return Report.Errors.Count > 0 || player?.HasFailed == true ? 1 : 0;
    }

    /// <summary>The game saves first; with the backend ends SDL.</summary>
    public void Dispose()
    {
        foreach (var signal in signals) signal.Dispose();
        host.Dispose();
        backend.Dispose();
        data.Dispose();
    }
}
