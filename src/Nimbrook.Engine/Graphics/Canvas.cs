namespace Nimbrook.Engine;

/// <summary>A target that is made anew when another size is wanted.</summary>
sealed class Canvas(bool isSmooth = false)
{
    public int Target { get; private set; }
    public int Width { get; private set; }
    public int Height { get; private set; }

    /// <summary>Answers whether it is a new one, with nothing on it.</summary>
    public bool Fit(IBackend backend, int width, int height)
    {
        if ((Width, Height) == (width, height)) return false;

        Release(backend);
        (Target, Width, Height) = (backend.CreateTarget(width, height, isSmooth), width, height);
        return true;
    }

    public void Release(IBackend backend)
    {
        if (Target != 0) backend.Delete(Target);
        (Target, Width, Height) = (0, 0, 0);
    }
}
