namespace Nimbrook.Engine;

/// <summary>Everything that moves by itself: tweens, clips, particles and trails, in the order in which they began.</summary>
static class Motion
{
    static readonly List<IMoving> moving = [];

    public static void Add(IMoving one) => moving.Add(one);

    public static void Advance()
    {
        int count = moving.Count, kept = 0;             // whoever comes meanwhile begins with the next frame
        for (int i = 0; i < count; i++)
            if (moving[i].Move()) moving[kept++] = moving[i];
        moving.RemoveRange(kept, count - kept);
    }
}

interface IMoving
{
    /// <summary>Goes on by this frame's time; false when it is over.</summary>
    bool Move();
}
