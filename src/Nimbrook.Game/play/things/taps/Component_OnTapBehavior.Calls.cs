namespace Nimbrook;

// What single kinds do when they are tapped. The sheet of objects names these methods. A call that answers false refuses the tap.
public sealed partial class Component_OnTapBehavior
{
    const float ZoomOnMysteryEgg = 2.5f;

    static readonly Dictionary<string, Func<Component_OnTapBehavior, bool>?> calls = [];

    /// <summary>False when the call refuses the tap or does not exist.</summary>
    bool TryCall(string name)
    {
        if (!calls.TryGetValue(name, out var call))
            calls[name] = call = typeof(Component_OnTapBehavior).GetMethod(name, Type.EmptyTypes)?.CreateDelegate<Func<Component_OnTapBehavior, bool>>();
        if (call != null) return call(this);

        m_owner.ShakeHead("Info/Asleep", InfoTextColorID.Yellow);
        Log.Error($"{m_owner.Definition!.PrefabName} wants {name} when it is tapped, which is not there");
        return false;
    }

    /// <summary>The egg comes out by itself; the nest only lights up.</summary>
    public bool CustomCall_EggNestTapped()
    {
        Flasher.FlashWhite(m_owner);
        return true;
    }

    /// <summary>Nobody knew what is inside.</summary>
    public bool CustomCall_MysteryEggTapped()
    {
        AudioPlayer.PlaySound("SFX_LevelComplete_5");
        QmCinematicController.CelebrateLoudly(Globals.Vec2(m_owner.DrawnCenter), ZoomOnMysteryEgg);
        return true;
    }

    public bool CustomCall_NeighborHealerActivate()
    {
        CustomCalls.NeighborHealerActivate_Tapped(m_owner);
        return true;
    }

    /// <summary>Wakes somebody who rests inside.</summary>
    public bool CustomCall_MonsterHomeTapped()
    {
        if (m_owner.Home is not { } home) return false;
        if (!home.Tapped() && !home.HasSleeper) m_owner.ShakeHead("Info/NobodyHome", InfoTextColorID.Yellow);
        return true;
    }

    public bool CustomCall_TomeTipTapped() => m_owner.Node.Get<Component_TomeTipObj>() is { } sign && sign.DrawnObjectTapped();

    /// <summary>Stands in for something whose picture is missing.</summary>
    public bool CustomCall_TapTemporaryObject()
    {
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(LanguageManager.GetText("Dialogs/Missing_Art_Title"), LanguageManager.GetText("Dialogs/Missing_Art_Title_Desc"),
            LanguageManager.GetText("Script/Button_Okay"), obscureScreen: true, m_owner.Definition, showSpinningRaysForFocalObject: false));
        return false;
    }
}
