using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A figure put together from its parts, held in a pose.</summary>
sealed class Puppet(Rig rig, int samples)
{
    readonly List<(RigPart Part, Sprite Sprite)> parts = [.. rig.Draw(samples)];
    readonly Drawing whole = Drawing.Of(rig.Whole, samples);

    /// <summary>Draws the figure at the canvas's origin, one unit as wide as a cell.</summary>
    /// <param name="load">What it holds, drawn between its body and its arms.</param>
    public void Draw(SKCanvas canvas, Pose pose, SKColorFilter? filter, Action? load)
    {
        if (whole.Shadow is { } shadow) Drawing.Place(canvas, shadow, 0, 0, 1 / GroundShadow.Scale, filter);
        canvas.Translate(pose.Figure.X * Cell, -pose.Figure.Y * Cell);
        canvas.RotateDegrees(-pose.Figure.Turn);
        canvas.Scale(pose.Figure.Width, pose.Figure.Height);
        foreach (var (part, sprite) in parts.Where(p => IsShown(p.Part.Name, pose.Look) && !pose.Hidden.Contains(p.Part.Name)).OrderBy(p => p.Part.Name == pose.Last))
        {
            canvas.Save();
            Follow(part);
            var at = rig.OnScreen(part.Joint);
            Drawing.Place(canvas, sprite, at.X, at.Y, 1, filter);
            canvas.Restore();
            if (part.Name == "body" && pose.Hand.Part is null) Hold();
        }
        if (pose.Hand.Part is not null) Hold();

        // It hangs at the hand and stays upright, however the arm is turned.
        void Hold()
        {
            if (load is null) return;
            canvas.Save();
            if (parts.Find(p => p.Part.Name == pose.Hand.Part).Part is { } arm)
            {
                canvas.Save();
                Follow(arm);
                var hand = canvas.TotalMatrix.MapPoint(rig.OnScreen(arm.Joint).X + pose.Hand.X * Cell, rig.OnScreen(arm.Joint).Y - pose.Hand.Y * Cell);
                canvas.Restore();
                canvas.TotalMatrix.TryInvert(out var back);
                var at = back.MapPoint(hand);
                canvas.Translate(at.X, at.Y);
            }
            load();
            canvas.Restore();
        }

        void Follow(RigPart part)
        {
            if (parts.Find(p => p.Part.Name == part.Parent).Part is { } parent) Follow(parent);
            if (!pose.Parts.TryGetValue(part.Name.Split('~')[0], out var bend)) return;
            var joint = rig.OnScreen(part.Joint);
            canvas.Translate(bend.X * Cell, -bend.Y * Cell);
            canvas.RotateDegrees(-bend.Turn, joint.X, joint.Y);
            canvas.Scale(bend.Width, bend.Height, joint.X, joint.Y);
        }
    }

    float Cell => rig.View.PixelsPerUnit;

    bool IsShown(string name, string look)
    {
        var (part, other) = name.Split('~') is [var first, var second] ? (first, second) : (name, "");
        return parts.Exists(p => p.Part.Name == $"{part}~{look}") ? other == look : other == "";
    }
}

/// <summary>How a part is turned (degrees, to the left), moved and scaled about its joint, as in the clips of the figures.</summary>
readonly record struct Bend(float Turn = 0, float X = 0, float Y = 0, float Width = 1, float Height = 1)
{
    public static readonly Bend None = new(0, 0, 0, 1, 1);
}

/// <summary>One moment of a figure's clip.</summary>
/// <param name="Look">Which other look its parts take, where they have it: "shut" or "yawn".</param>
sealed record Pose(string Look = "")
{
    public Bend Figure { get; init; } = Bend.None;
    public Dictionary<string, Bend> Parts { get; init; } = [];

    /// <summary>Where the load hangs: at an arm, so far from its joint. Without an arm it is held before the body, between both arms.</summary>
    public (string Part, float X, float Y) Hand { get; init; }

    /// <summary>A part that covers all others, as the shell does while somebody looks out of it.</summary>
    public string Last { get; init; } = "";

    public string[] Hidden { get; init; } = [];

    public static readonly Pose
        Stand = new(),
        Peek = new()
        {
            Parts = new() { ["head"] = new(0, 0, -0.17f), ["wing_left"] = new(0, 0, -0.2f), ["wing_right"] = new(0, 0, -0.2f) },
            Last = "shell_front", Hidden = ["arm_left", "arm_right"],
        },
        Shell = new() { Hidden = ["arm_left", "arm_right", "head", "body", "wing_left", "wing_right"] },
        Glad = new("shut")
        {
            Figure = Bend.None with { Y = 0.2f, Width = 0.97f, Height = 1.05f },
            Parts = new() { ["arm_left"] = new(-60), ["arm_right"] = new(60), ["wing_left"] = new(-14), ["wing_right"] = new(14), ["tail"] = new(16) },
        },
        Walk = new()
        {
            Figure = Bend.None with { Turn = 4, Y = 0.05f },
            Parts = new() { ["leg_left"] = new(16), ["leg_right"] = new(-14), ["arm_left"] = new(-22), ["arm_right"] = new(-18), ["tail"] = new(-10) },
        },
        Carry = new()
        {
            Figure = Bend.None with { Turn = -4, Y = 0.05f },
            Parts = new()
            {
                ["leg_left"] = new(16), ["leg_right"] = new(-14), ["arm_left"] = new(-14, -0.01f, 0), ["arm_right"] = new(14, 0.01f, 0),
                ["head"] = new(-5, 0, 0.015f), ["tail"] = new(-12),
            },
        },
        Reach = new()
        {
            Figure = Bend.None with { Turn = 6 },
            Parts = new() { ["arm_left"] = new(-80), ["arm_right"] = new(-30), ["head"] = new(6), ["tail"] = new(-14), ["wing_left"] = new(8), ["wing_right"] = new(-8) },
        },
        Work = new()
        {
            Hand = ("arm_left", -0.07f, -0.12f),
            Figure = Bend.None with { Turn = 3 },
            Parts = new() { ["arm_left"] = new(-72, -0.03f), ["arm_right"] = new(40), ["head"] = new(-4), ["tail"] = new(10) },
        },
        Yawn = new("yawn")
        {
            Figure = Bend.None with { Width = 0.98f, Height = 1.03f },
            Parts = new() { ["arm_left"] = new(-78, -0.03f), ["arm_right"] = new(78, 0.03f), ["head"] = new(-7, 0, 0.02f), ["tail"] = new(-8) },
        },
        Sit = new("shut")
        {
            Parts = new() { ["body"] = new(0, 0, 0, 1.04f, 0.95f), ["head"] = new(8, 0, -0.03f) },
        },
        Throw = new()
        {
            Hand = ("arm_left", -0.07f, -0.12f),
            Figure = Bend.None with { Turn = 9, Y = 0.03f },
            Parts = new()
            {
                ["body"] = new(4), ["arm_left"] = new(-84, -0.04f), ["arm_right"] = new(70), ["head"] = new(4), ["leg_left"] = new(20), ["leg_right"] = new(-22),
                ["wing_left"] = new(-16), ["wing_right"] = new(16), ["tail"] = new(18),
            },
        },
        Leap = new()
        {
            Figure = Bend.None with { Turn = 16, Y = 0.3f },
            Parts = new()
            {
                ["arm_left"] = new(-74), ["arm_right"] = new(60), ["head"] = new(-6), ["leg_left"] = new(34), ["leg_right"] = new(-20),
                ["wing_left"] = new(-24), ["wing_right"] = new(24), ["tail"] = new(20),
            },
        };
}
