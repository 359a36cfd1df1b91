using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Nimbrook.Engine;
using SDL;
using static SDL.SDL3;

namespace Nimbrook.Desktop;

/// <summary>
/// Voices as streams of the sound device: SDL mixes them, resamples and changes volume and pitch. Without a device they play in real
/// time into nothing, until one is plugged in.
/// </summary>
sealed unsafe class Speaker : IDisposable
{
    const double ShortestPass = 0.01;                  // seconds
    const int PassedAtOnce = 4096;                     // bytes

    readonly List<nint> streams = [];                  // a voice is its place here plus 1; 0 is free
    readonly HashSet<nint> paused = [];
    SDL_AudioDeviceID device;
    long passed = Stopwatch.GetTimestamp();            // until then the voices were played into nothing

    /// <param name="trial">Stands for as long as the system's first sound driver is being tried. Some end the program, without any output for example: then another one is taken.</param>
    public Speaker(string trial)
    {
        if (OperatingSystem.IsLinux()) QuietenAlsa();
        if (!Begin(trial))
        {
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
            SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        FindDevice();
    }

    static bool Begin(string trial)
    {
        string version = SDL_GetVersion().ToString();  // another one may do better
        if (!OperatingSystem.IsLinux()) return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);

        if (File.Exists(trial) && File.ReadAllText(trial) == version)
        {
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "alsa");
            return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        }
        try { File.WriteAllText(trial, version); }
        catch (Exception error) when (Disk.IsTrouble(error)) { }    // a full disk: there is no second chance then
        bool begun = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        if (File.Exists(trial)) File.Delete(trial);
        return begun;
    }

    /// <summary>Whenever a device has come.</summary>
    public void FindDevice()
    {
        if (device != 0 || (device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null)) == 0) return;

        foreach (nint stream in streams)
            if (stream != 0 && !paused.Contains(stream)) SDL_BindAudioStream(device, (SDL_AudioStream*)stream);
    }

    /// <summary>Where there is no sound card, the system's sound library would write ten lines to the console.</summary>
    static void QuietenAlsa()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out nint library) && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* text) { }

    public int Create(int channels, int rate)
    {
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = channels, freq = rate };
        var stream = SDL_CreateAudioStream(&form, &form);   // binding it sets the device's form
        if (stream == null || device != 0 && !SDL_BindAudioStream(device, stream)) throw new InvalidOperationException("no voice: " + SDL_GetError());

        int free = streams.IndexOf(0);
        if (free < 0) { free = streams.Count; streams.Add(0); }
        streams[free] = (nint)stream;
        return free + 1;
    }

    public void Feed(int voice, ReadOnlySpan<float> samples)
    {
        fixed (float* p = samples) SDL_PutAudioStreamData(Stream(voice), (nint)p, samples.Length * sizeof(float));
    }

    public int Queued(int voice)
    {
        if (device == 0) PassTime();
        return SDL_GetAudioStreamQueued(Stream(voice)) / sizeof(float);
    }

    /// <summary>Takes from the voices what a device would have played since the last time.</summary>
    void PassTime()
    {
        double seconds = Stopwatch.GetElapsedTime(passed).TotalSeconds;
        if (seconds < ShortestPass) return;

        passed = Stopwatch.GetTimestamp();
        byte* nothing = stackalloc byte[PassedAtOnce];
        foreach (nint stream in streams)
        {
            if (stream == 0 || paused.Contains(stream)) continue;

            SDL_AudioSpec form;
            SDL_GetAudioStreamFormat((SDL_AudioStream*)stream, null, &form);
            int left = (int)(seconds * form.freq) * form.channels * sizeof(float), taken;
            while (left > 0 && (taken = SDL_GetAudioStreamData((SDL_AudioStream*)stream, (nint)nothing, Math.Min(left, PassedAtOnce))) > 0) left -= taken;
        }
    }

    /// <summary>A paused voice leaves the device and keeps what it has not played.</summary>
    public void Change(int voice, float volume, float pitch, bool rests)
    {
        var stream = Stream(voice);
        SDL_SetAudioStreamGain(stream, volume);
        SDL_SetAudioStreamFrequencyRatio(stream, Math.Clamp(pitch, 0.01f, 100));
        if (rests && paused.Add((nint)stream)) SDL_UnbindAudioStream(stream);
        else if (!rests && paused.Remove((nint)stream) && device != 0) SDL_BindAudioStream(device, stream);
    }

    public void Delete(int voice)
    {
        paused.Remove(streams[voice - 1]);
        SDL_DestroyAudioStream(Stream(voice));
        streams[voice - 1] = 0;
    }

    SDL_AudioStream* Stream(int voice) => (SDL_AudioStream*)streams[voice - 1];

    /// <summary>Before the window is closed: that ends SDL, and with it every stream.</summary>
    public void Dispose()
    {
        foreach (nint stream in streams) if (stream != 0) SDL_DestroyAudioStream((SDL_AudioStream*)stream);
        if (device != 0) SDL_CloseAudioDevice(device);
    }
}
