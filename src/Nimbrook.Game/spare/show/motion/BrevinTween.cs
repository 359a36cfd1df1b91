namespace Nimbrook;

public static partial class BrevinTween
{
    public static void ScaleToZero(DrawnObject drawnObject, string animationName, float time) => ScaleTo(drawnObject, animationName, time, 0, 0);
}
