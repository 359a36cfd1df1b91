using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Nimbrook.Desktop;

/// <summary>Voices as streams of the sound device: SDL mixes them, resamples and changes volume and pitch. Without a sound card they play in real time into nothing.</summary>
sealed unsafe class Speaker : IDisposable
{
    readonly List<nint> streams = [];                  // a voice is its place here plus 1; 0 is free
    readonly SDL_AudioDeviceID device;

    public Speaker()
    {
        if (OperatingSystem.IsLinux()) QuietenAlsa();
        device = Open();
        if (device != 0) return;

        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
        device = Open();
    }

    /// <summary>Where there is no sound card, the system's sound library would write ten lines to the console.</summary>
    static void QuietenAlsa()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out nint library) && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore(byte* file, int line, byte* function, int error, byte* text) { }

    static SDL_AudioDeviceID Open() => SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) ? SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null) : 0;

    public int Create(int channels, int rate)
    {
        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = channels, freq = rate };
        var stream = SDL_CreateAudioStream(&form, &form);   // binding it sets the device's form
        if (stream == null || !SDL_BindAudioStream(device, stream)) throw new InvalidOperationException("no voice: " + SDL_GetError());

        int free = streams.IndexOf(0);
        if (free < 0) { free = streams.Count; streams.Add(0); }
        streams[free] = (nint)stream;
        return free + 1;
    }

    public void Feed(int voice, ReadOnlySpan<float> samples)
    {
        fixed (float* p = samples) SDL_PutAudioStreamData(Stream(voice), (nint)p, samples.Length * sizeof(float));
    }

    public int Queued(int voice) => SDL_GetAudioStreamQueued(Stream(voice)) / sizeof(float);

    /// <summary>A paused voice leaves the device and keeps what it has not played.</summary>
    public void Change(int voice, float volume, float pitch, bool paused)
    {
        var stream = Stream(voice);
        SDL_SetAudioStreamGain(stream, volume);
        SDL_SetAudioStreamFrequencyRatio(stream, Math.Clamp(pitch, 0.01f, 100));
        bool bound = SDL_GetAudioStreamDevice(stream) != 0;
        if (paused && bound) SDL_UnbindAudioStream(stream);
        else if (!paused && !bound) SDL_BindAudioStream(device, stream);
    }

    public void Delete(int voice)
    {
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
