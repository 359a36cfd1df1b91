using System.Globalization;

namespace Nimbrook;

public partial class GuiManager
{
    public const string k_SortingLayer_Default = "Default";
    public static void WarningMessage(string message) => Log.Warn(message);

    public static void SwapToBonusPointSoundAndVFX() => s_currentlyTickingBonusPoints = true;

    /// <summary>A frame's step towards the amount. False when the label shows it already, or no number.</summary>
    public static bool UpdateUINumberIncrementally(Label numberLabel, int targetAmount, bool decreaseStepsForNegativeDeltas = false)
    {
        if (!int.TryParse(numberLabel.Text, NumberStyles.AllowThousands | NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int shown))
        {
            ErrorMessage($"{numberLabel.Node} shows no number: {numberLabel.Text}");
            return false;
        }
        if (shown == targetAmount) return false;

        bool isQuick = decreaseStepsForNegativeDeltas && shown > targetAmount;
        numberLabel.Text = Globals.FormatWithCommas(shown + StepTo(targetAmount - shown, isQuick ? k_numUINumberStepsForNegativeDeltas : k_numUINumberSteps));
        return true;
    }

    /// <summary>Which of the two layouts suits the window.</summary>
    public static bool Aspect16x9 => !Aspect4x3;
    public static bool Aspect4x3 => (float)Screen.Width / Screen.Height < (16 / 9f + 4 / 3f) / 2;

    public static float DPI => Screen.Dpi;

    /// <summary>In pixels, by shares of the screen's width and height.</summary>
    public static Box GetScreenSpaceRectByRatio(float ratioStartX, float ratioStartY, float ratioEndX, float ratioEndY) =>
        Box.Between(new((int)(Screen.Width * ratioStartX), (int)(Screen.Height * ratioStartY), 0), new((int)(Screen.Width * ratioEndX), (int)(Screen.Height * ratioEndY), 0));

    /// <summary>The same part of the screen as the world's camera sees it.</summary>
    public static Box GetWorldSpaceRectOfScreenByRatio(float ratioStartX, float ratioStartY, float ratioEndX, float ratioEndY)
    {
        var screen = GetScreenSpaceRectByRatio(ratioStartX, ratioStartY, ratioEndX, ratioEndY);
        return Box.Between(new(InputManager.WorldPointAt(Globals.Vec2(screen.Min)), 0), new(InputManager.WorldPointAt(Globals.Vec2(screen.Max)), 0));
    }

    /// <summary>In the middle of the screen. What is larger than that begins in its lower left corner.</summary>
    public static Box GetScreenSpaceRectOfSize(int pixelWidth, int pixelHeight)
    {
        var corner = new Vector3(Math.Max(0, (Screen.Width - pixelWidth) / 2), Math.Max(0, (Screen.Height - pixelHeight) / 2), 0);
        return Box.Between(corner, corner + new Vector3(pixelWidth, pixelHeight, 0));
    }

    public static float GuiPixelsToScreenPixels(int guiPixels) => UIRoot.Alive()?.Get<UiRoot>() is { } root ? guiPixels / root.UnitsPerPixel : guiPixels;

    /// <summary>Over another node, and a little beyond it on every side.</summary>
    public static void StretchBackdropSpriteAcrossScreen(Widget backdrop, Node anchor)
    {
        const float beyond = 5;
        backdrop.Anchor(anchor, offsets: new(-beyond, -beyond, beyond, beyond));
    }

    public static void ErrorMessage(Exception e, string message = "") => Log.Error(e, message);
    public static void Message(string message) => Log.Info(message);
}

/// <summary>Makes its widget larger than any screen.</summary>
public sealed class UIWidgetAutoExtendScreenSize : Component
{
    protected override void OnStarted()
    {
        if (Node.Get<Widget>() is { } widget) widget.Size = new(3840, 2160);
    }
}
