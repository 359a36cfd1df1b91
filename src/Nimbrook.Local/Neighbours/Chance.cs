namespace Nimbrook.Local;

/// <summary>Whether and when things happen next door. The same question always has the same answer.</summary>
static class Chance
{
    /// <returns>From 0 to 1.</returns>
    public static double Draw(string what, string who, int day)
    {
        ulong hash = 14695981039346656037;
        foreach (char letter in $"{what}\n{who}\n{day}") hash = (hash ^ letter) * 1099511628211;
        hash = (hash ^ hash >> 33) * 0xFF51AFD7ED558CCD;        // short texts differ little so far
        return (hash >> 11) / (double)(1UL << 53);
    }

    public static int Draw(string what, string who, int day, int least, int most) => least + (int)(Draw(what, who, day) * (most - least + 1));
}
