/*
 * Plays one clip by writing its tracks' values to ClipTargets on each Advance, blending from what
 * was there when it began. The constructor pairs tracks with targets and also takes over the
 * targets of the player before that this clip doesn't touch, to lead them back to rest. Advance
 * moves the time, shows the values and then makes the clip's calls.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>One clip that is playing on the nodes of an object.</summary>
sealed class ClipPlayer
{
    readonly record struct Part(ClipTarget Target, ClipTrack? Track, Vector4 Before, Picture?[] Pictures);   // without a track it goes back to its rest

    readonly List<Part> parts = [];
    readonly bool loops;
    readonly float fade;
    float time, played;

    public ClipPlayer(Clips clips, Clip clip, int track, bool loops, float fade, ClipPlayer? before)
    {
        (Clip, Track, this.loops, this.fade) = (clip, track, loops || clip.Loops, fade);
        // A track whose target isn't found is skipped. Pictures are looked up once here, one for
        // each key, so that KeyAt can index them.
        foreach (var one in clip.Tracks)
            if (clips.Target(one.Path, one.Property) is { } target)
                parts.Add(new(target, one, target.Now, one.Property == ClipProperty.Picture ? Array.ConvertAll(one.Keys, key => target.Look(key.Text)) : []));
        if (before == null) return;

        foreach (var (target, _, _, _) in before.parts)
            if (!parts.Exists(part => part.Target == target)) parts.Add(new(target, null, target.Now, []));
    }

    public Clip Clip { get; }
    public int Track { get; }
    public bool IsOver => !loops && time >= Clip.Seconds;

    public void StartAt(float share) => time = share * Clip.Seconds;

    public void Advance(float seconds, Clips clips)
    {
        float from = time;
        time += seconds;
        played += seconds;
        Show();
        // In a loop of 1 s, a step from 0.9 to 1.1 makes the calls at 0.95 by the first half and
        // at 0.05 by the second. Hence the time is wrapped only afterwards. Without a loop, IsOver
        // lets a call at the very end through.
        foreach (var (at, method) in Clip.Calls)
            if (at >= from && (at < time || IsOver) || loops && time >= Clip.Seconds && at < time - Clip.Seconds) clips.Call(method);
        if (loops && time >= Clip.Seconds) time %= Clip.Seconds;
    }

    public void Rest()
    {
        foreach (var part in parts) part.Target.Rest();
    }

    void Show()
    {
        float at = loops ? time % Clip.Seconds : MathF.Min(time, Clip.Seconds), share = played < fade ? played / fade : 1;
        // Backwards, because parts that have reached their rest are removed on the way.
        for (int i = parts.Count - 1; i >= 0; i--)
        {
            var (target, track, before, pictures) = parts[i];
            if (track == null && share == 1)
            {
                target.Rest();
                parts.RemoveAt(i);
            }
            else if (pictures.Length > 0) target.Picture = pictures[track!.KeyAt(at)];
            else
            {
                var wanted = track == null ? target.Resting : target.From(track.At(at, Clip));
                // Stepped tracks aren't blended, they switch at once.
                target.Set(share < 1 && track is not { IsStepped: true } ? Vector4.Lerp(before, wanted, share) : wanted);
            }
        }
    }
}
