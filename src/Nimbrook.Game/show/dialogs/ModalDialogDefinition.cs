namespace Nimbrook;

/// <summary>What a video is watched for.</summary>
public enum ADRewardType { None, WaitForSet, Energy, SleeperTime, LevelTime, ReduceOpenChestCost }

/// <summary>A panel that is filled from a definition.</summary>
public interface IModalDialog
{
    void InitFromDefinition(ModalDialogDefinition definition);
}

/// <summary>Everything that a dialog says and does, before it is shown. Setters return the definition.</summary>
public partial class ModalDialogDefinition(string prefabName, bool obscureScreen = false)
{
    public string PrefabName = prefabName;
    public bool ObscureScreen = obscureScreen;
    public bool CloseWithExternalTap = true;
    public Action? ConfirmCallback;
    public Action? CloseCallback;                       // closed or cancelled
    public bool showAdButton;
    public ADRewardType adRewardType;

    public static ModalDialogDefinition Create(string prefabName, bool obscureScreen = false) => new(prefabName, obscureScreen);
}

/// <summary>Setters that return the definition as what it is.</summary>
public static partial class ModalDialogDefinitionSetters
{
    public static T SetObscureScreen<T>(this T def, bool value) where T : ModalDialogDefinition { def.ObscureScreen = value; return def; }
    public static T SetExternalTapClose<T>(this T def, bool value) where T : ModalDialogDefinition { def.CloseWithExternalTap = value; return def; }

    public static T SetCallbacks<T>(this T def, Action? confirmCallback, Action? closeCallback) where T : ModalDialogDefinition
    {
        (def.ConfirmCallback, def.CloseCallback) = (confirmCallback, closeCallback);
        return def;
    }

    public static T SetAD<T>(this T def, bool showAdButton, ADRewardType aDRewardType) where T : ModalDialogDefinition
    {
        (def.showAdButton, def.adRewardType) = (showAdButton, aDRewardType);
        return def;
    }
}
