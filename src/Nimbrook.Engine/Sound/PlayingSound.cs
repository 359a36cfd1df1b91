namespace Nimbrook.Engine;

/// <summary>One sound on its way to the ear. Its time passes also where nobody listens, so that games without sound run alike.</summary>
sealed class PlayingSound(Voice from, Sound sound, float wait)
{
    const float SecondsAhead = 0.5f;                   // that much is decoded before it is heard

    static readonly float[] chunk = new float[8192];

    SoundReader? reader;
    int voice;                                         // 0: not begun, or nobody listens
    bool started, stopped, read;
    (float Volume, float Pitch, bool Paused) told = (1, 1, false);

    public Voice From => from;
    public float Position { get; private set; }
    public bool IsPaused { get; set; }
    public bool IsOver => stopped || !Loops && Position >= sound.Seconds;

    bool Loops => from.Loop;

    public void Stop() => stopped = true;

    public void Seek(float seconds)
    {
        Position = Math.Clamp(seconds, 0, sound.Seconds);
        Close(App.Backend);
        started = false;
    }

    /// <summary>Lets time pass and keeps the backend fed. False when it has been heard to its end.</summary>
    public bool Feed(IBackend backend, float seconds)
    {
        bool paused = IsPaused || Listener.Paused;
        if (!paused && (wait -= seconds) > 0) return !stopped;

        if (!started) Open(backend);
        if (!paused) Position += seconds * from.Pitch;
        if (Loops && Position >= sound.Seconds) Position = sound.Seconds > 0 ? Position % sound.Seconds : 0;
        if (reader != null && !stopped && IsReady(backend))
        {
            Fill(backend);
            var now = (from.Volume * from.Reach * Listener.Volume, from.Pitch, paused);
            if (now != told) backend.Change(voice, now.Item1, now.Item2, now.Item3);
            told = now;
        }
        if (stopped || IsOver && (voice == 0 || backend.Queued(voice) == 0))
        {
            Close(backend);
            return false;
        }
        return true;
    }

    void Open(IBackend backend)
    {
        started = true;
        read = false;
        told = (1, 1, false);
        if (!backend.HasAudience) return;
        try { reader = SoundReader.Open(sound.File); }
        catch (Exception error) when (error is IOException or InvalidDataException) { Log.Error(error, $"sound {sound.Address}"); return; }

        if (Position > 0) reader.Seek(Position);
    }

    /// <summary>Long pieces are opened beside the game, so their voice begins a moment later.</summary>
    bool IsReady(IBackend backend)
    {
        if (reader!.Failure is { } failure)
        {
            Log.Error(failure, $"sound {sound.Address}");
            Close(backend);
            return false;
        }
        if (voice == 0 && reader.IsReady) voice = backend.CreateVoice(reader.Channels, reader.Rate);
        return voice != 0;
    }

    void Fill(IBackend backend)
    {
        int ahead = (int)(reader!.Rate * reader.Channels * SecondsAhead * Math.Max(1, from.Pitch));
        while (!read && backend.Queued(voice) < ahead)
        {
            int count = reader.Read(chunk);
            if (count > 0) backend.Feed(voice, chunk.AsSpan(0, count));
            else if (!reader.IsAtEnd) return;
            else if (Loops && sound.Seconds > 0) reader.Seek(0);
            else read = true;
        }
    }

    void Close(IBackend backend)
    {
        if (voice != 0) backend.DeleteVoice(voice);
        voice = 0;
        reader?.Dispose();
        reader = null;
    }
}
