using System.Numerics;
using System.Runtime.InteropServices;
using Nimbrook.Engine;
using SDL;
using static SDL.SDL3;

namespace Nimbrook.Desktop;

/// <summary>The window with OpenGL and sound. Without a display it paints off-screen; headless it makes no sound, time moves 1/60 s a frame, and only wanted frames are painted.</summary>
sealed unsafe class SdlBackend : IBackend
{
    const double HeadlessStep = 1 / 60.0;
    const double SecondsUntilCalm = 15, SecondsUntilIdle = 60;   // without a touch; then half the pictures are enough, as they are behind other windows, and later a fifth
    const double SecondsUntilUntidy = 600;
    const int MillisecondsUnseen = 250;                // between two looks whether anything ended the game

    readonly Window window;
    readonly Painter painter;
    readonly Events events;
    readonly Speaker? speaker;
    readonly bool headless;
    readonly DateTime start;                           // headless: when the run begins
    readonly long began = System.Diagnostics.Stopwatch.GetTimestamp();
    double stepped, due, lastTouch, untidyFrom;
    volatile bool wantsAttention;

    public SdlBackend(bool headless, DateTime start, string? folder = null, int width = 1920, int height = 1080)
    {
        (this.headless, this.start) = (headless, start);
        window = new Window(headless ? (width, height) : null, headless || folder == null ? null : Path.Combine(folder, "window.txt"));
        painter = new Painter();
        events = new Events(window) { SoundDeviceCame = () => speaker?.FindDevice() };
        if (!headless) speaker = new Speaker(Path.Combine(folder ?? Path.GetTempPath(), "sound-trial.txt"));
    }

    public (int Width, int Height, float Dpi) Screen => Picture is var picture ? (picture.Width, picture.Height, window.Dpi) : default;
    public double Now => headless ? stepped : System.Diagnostics.Stopwatch.GetElapsedTime(began).TotalSeconds;
    public DateTime Utc => headless ? start.AddSeconds(stepped) : DateTime.UtcNow;
    public bool HasAudience => !headless;

    public string Language => headless ? "en" : LanguageOfComputer;

    public static string LanguageOfComputer
    {
        get
        {
            // SDL reads LANG, which these overrule.
            string? overruled = new[] { "LC_ALL", "LC_MESSAGES" }.Select(Environment.GetEnvironmentVariable).FirstOrDefault(static name => !string.IsNullOrEmpty(name));
            if (OperatingSystem.IsLinux() && overruled != null) return overruled.Split('.', '@')[0].Replace('_', '-');

            int count;
            var wanted = SDL_GetPreferredLocales(&count);
            if (wanted == null) return "en";

            string name = Marshal.PtrToStringUTF8((nint)wanted[0]->language) + (Marshal.PtrToStringUTF8((nint)wanted[0]->country) is { } country ? "-" + country : "");
            SDL_free(wanted);
            return name;
        }
    }

    (int X, int Y, int Width, int Height) Picture
    {
        get { var (width, height) = window.Size; return Engine.Screen.Inside(width, height); }
    }

    public bool IsFullScreen { get => window.IsFullScreen; set => window.IsFullScreen = value; }

    public bool Poll(out InputEvent happened)
    {
        if (!events.Poll(out happened)) return false;

        lastTouch = Now;
        return true;
    }

    public void EndFrame(int maxFrameRate, bool isPicture)
    {
        stepped += HeadlessStep;
        if (headless) return;
        if (wantsAttention)
        {
            wantsAttention = false;                     // first: others may want it meanwhile
            window.AskForAttention();
        }
        if (!isPicture) { SDL_DelayNS(1_000_000); return; }          // others have work to do
        if (!window.IsSeen) { SDL_WaitEventTimeout(null, MillisecondsUnseen); return; }   // the game stands still

        window.Show();                                 // waits for the display
        double rate = Math.Min(Math.Max(1, maxFrameRate), window.Rate);
        bool isCalm = Now - lastTouch > SecondsUntilCalm, isIdle = Now - lastTouch > SecondsUntilIdle;
        if (isIdle) rate /= 5;
        else if (isCalm || !window.HasFocus) rate /= 2;
        if (isIdle && Now >= untidyFrom)               // it takes longer than there is between two pictures before
        {
            Memory.Tidy();
            untidyFrom = Now + SecondsUntilUntidy;
        }
        due = Math.Max(due + 1 / rate, Now - 0.1);
        double left = due - Now;
        if (left <= 0.002) return;                     // that is the display's own unevenness

        if (!isCalm) SDL_DelayNS((ulong)(left * 1e9));
        else if (SDL_WaitEventTimeout(null, (int)(left * 1000))) due = Now;       // who touches it is answered at once
    }

    public void TakeText(bool on, Box place)
    {
        if (!on) { SDL_StopTextInput(window.Handle); return; }

        float pixel = 1 / window.PixelDensity;
        var area = new SDL_Rect
        {
            x = (int)((Picture.X + place.Min.X) * pixel), y = (int)((window.Size.Height - Picture.Y - place.Max.Y) * pixel),
            w = (int)(place.Size.X * pixel), h = (int)(place.Size.Y * pixel),
        };
        SDL_SetTextInputArea(window.Handle, &area, 0);
        SDL_StartTextInput(window.Handle);
    }

    public string Clipboard { get => SDL_GetClipboardText() ?? ""; set => SDL_SetClipboardText(value); }
    public void OpenAddress(string address) => SDL_OpenURL(address);

    public void Notify(string title, string text)
    {
        if (headless) { Log.Info($"notice: {title}: {text}"); return; }

        wantsAttention = true;
        Notifier.Tell(title, text);
    }

    public void ChoosePicture(Action<string?> chosen)
    {
        if (headless) chosen(null);
        else PictureDialog.Open(window.Handle, chosen);
    }

    public int CreateTexture(int width, int height, ReadOnlySpan<byte> pixels) => painter.CreateTexture(width, height, pixels);
    public int CreateMask(int width, int height) => painter.CreateMask(width, height);
    public int CreateTarget(int width, int height, bool isSmooth) => painter.CreateTarget(width, height, isSmooth);
    public void Write(int mask, int x, int y, int width, int height, ReadOnlySpan<byte> pixels) => painter.Write(mask, x, y, width, height, pixels);
    public void Resize(int texture, int width, int height, int copies) => painter.Resize(texture, width, height, copies);
    public void Write(int texture, int copy, int x, int y, int width, int height, ReadOnlySpan<byte> pixels) => painter.Write(texture, copy, x, y, width, height, pixels);
    public void Delete(int texture) => painter.Delete(texture);
    public void DrawInto(int target, Color? clear) => painter.DrawInto(target, clear, Picture);
    public void DrawOnlyIn(ReadOnlySpan<Vertex> quads, int texture) => painter.DrawOnlyIn(quads, texture);
    public void Draw(ReadOnlySpan<Vertex> quads, ReadOnlySpan<Batch> batches, Matrix3x2 view) => painter.Draw(quads, batches, view);
    public void Show(int target) => painter.Show(target, Picture);
    public void Read(int target, Span<byte> pixels) => painter.Read(target, pixels, Picture);
    public bool Covers(int target, float least) => painter.Covers(target, least);

    public int CreateVoice(int channels, int rate) => speaker!.Create(channels, rate);
    public void Feed(int voice, ReadOnlySpan<float> samples) => speaker!.Feed(voice, samples);
    public int Queued(int voice) => speaker!.Queued(voice);
    public void Change(int voice, float volume, float pitch, bool paused) => speaker!.Change(voice, volume, pitch, paused);
    public void DeleteVoice(int voice) => speaker!.Delete(voice);

    /// <summary>Voices, then the window: with it ends SDL.</summary>
    public void Dispose()
    {
        speaker?.Dispose();
        window.Dispose();
    }
}
