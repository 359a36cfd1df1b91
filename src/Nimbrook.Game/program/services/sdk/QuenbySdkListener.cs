namespace Nimbrook;

/// <summary>Receives what the publisher's services say, and tells the parts of the game that wait for it.</summary>
public sealed partial class QuenbySdkListener : Component
{
    static QuenbySdkListener? instance;

    /// <summary>Lives until the program ends.</summary>
    public static QuenbySdkListener Instance
    {
        get
        {
            if (instance) return instance;

            var node = new Node(nameof(QuenbySdkListener)) { OutlivesScenes = true };
            return instance = node.Add<QuenbySdkListener>();
        }
    }

    protected override void OnCreated()
    {
        App.SdkMessage += Receive;
        QuenbySdk.OnStart();
    }

    protected override void OnPaused(bool paused) { if (paused) QuenbySdk.OnPause(); }
    protected override void OnFocus(bool focused) { if (focused) QuenbySdk.OnResume(); }

    protected override void OnQuit()
    {
        QuenbySdk.OnStop();
        QuenbySdk.OnDestroy();
    }

    protected override void OnDestroyed() => App.SdkMessage -= Receive;

    void Receive(string message, string text)
    {
        try
        {
            if (!ReceiveAccount(message, text) && !ReceivePayment(message, text) && !ReceiveAd(message, text) && !ReceiveOther(message, text))
                Log.Warn($"the publisher's services say '{message}', which nobody knows");
        }
        catch (Exception error) { Log.Error(error, $"message '{message}':"); }
    }

    /// <summary>Calls every subscriber; one that fails does not keep the news from the others.</summary>
    static void Tell<T>(T? subscribers, Action<T> call) where T : Delegate
    {
        if (subscribers == null) return;

        foreach (var subscriber in Delegate.EnumerateInvocationList(subscribers))
            try { call(subscriber); }
            catch (Exception error) { Log.Error(error); }
    }

    /// <summary>A field of a message whose fields are separated by "|".</summary>
    static string Field(string text, int index, string otherwise = "") => text != "" && text.Split('|') is var fields && fields.Length > index ? fields[index] : otherwise;
    static int NumberOr0(string text) => int.TryParse(text, out int number) ? number : 0;
}
