namespace Nimbrook;

/// <summary>Hands a picture that the player has picked on his device to whoever asked for one.</summary>
public sealed class AndroidBridge : Component
{
    public Action<string>? changeHead;                          // gets the file

    /// <summary>Lives until the program ends.</summary>
    public static AndroidBridge Instance
    {
        get
        {
            if (field) return field;

            var node = Node.Named(nameof(AndroidBridge)).Alive() ?? new Node(nameof(AndroidBridge)) { OutlivesScenes = true };
            return field = node.GetOrAdd<AndroidBridge>();
        }
    }

    public void GetImage(string imagePath)
    {
        Log.Info("Android get image callback." + imagePath);
        if (changeHead != null) changeHead(imagePath);
        else Log.Warn("nobody has asked for a picture");
    }
}
