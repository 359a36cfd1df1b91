/*
 * Opens a panel by its path, from a definition, or as an object its owner already holds. The first
 * two pass MayOpen, then Open takes a waiting node from panelDict or spawns one, prepares its
 * panel and hands it to PutUp, and Answer reports the result to the callback. The third goes
 * straight to PutUp and has no callback. However an attempt ends, Settle replaces the loading or
 * showing state with one that follows from the panels still on their way in.
 */
namespace Nimbrook;

// From the address of a template to a panel on the stack.
public sealed partial class UIManager
{
    int clearings;                              // a new number whenever everything was closed: what is still being fetched comes too late

    /// <summary>Refused while another panel is being fetched or put up. Then the callback gets null, as when there is no such panel.</summary>
    public void OpenUIPanel(
        string pathKey, UILayer uiLayer = UILayer.Normal, ShowUIType showUIType = ShowUIType.AddFirst, bool hideOpenUI = true, Action<PopupUIBase?>? success = null,
        PopupUIBaseData? afferentData = null)
    {
        // A path that CheckPanelState turns down ends here without calling success; only MayOpen
        // answers a refusal with null.
        if (CheckPanelState(pathKey) && MayOpen(pathKey, success)) Answer(Open(pathKey, null, uiLayer, showUIType, hideOpenUI, true, afferentData), success);
    }

    /// <summary>The panel that a definition names, filled from it.</summary>
    public static void Show(
        ModalDialogDefinition modalDef, UILayer uiLayer = UILayer.Popup, ShowUIType showUIType = ShowUIType.AddFirst, bool hideOpenUI = true,
        bool firstUIShowTween = true, Action<PopupUIBase?>? success = null)
    {
        if (MayOpen(modalDef.PrefabName, success)) Answer(Instance.Open(modalDef.PrefabName, modalDef, uiLayer, showUIType, hideOpenUI, firstUIShowTween, null), success);
    }

    public static void Show(string prefabName, UILayer uiLayer = UILayer.Popup, ShowUIType showUIType = ShowUIType.AddFirst, bool hideOpenUI = true) =>
        Show(ModalDialogDefinition.Create(prefabName), uiLayer, showUIType, hideOpenUI);

    /// <summary>A panel that its owner keeps. One that is open already comes to the front.</summary>
    public void OpenUIPanel(
        PopupUIBase? popupUI, ShowUIType showUIType = ShowUIType.AddFirst, bool hideOpenUI = true, bool firstUIShowTween = true, bool playSound = true,
        bool afterLoading = false, PopupUIBaseData? afferentData = null)
    {
        if (!popupUI || !CanOpenNewPanel(afterLoading)) return;

        try
        {
            PutUp(popupUI, showUIType, hideOpenUI, firstUIShowTween, afferentData);
            if (playSound) AudioManager.PlayDialogOpenedSound();
        }
        finally { Settle(); }
    }

    public static bool CheckPanelState(string pathKey) => pathKey != Consts.UIPanel_ScoreGuide;

    static bool MayOpen(string path, Action<PopupUIBase?>? success)
    {
        if (CanOpenNewPanel()) return true;

        Log.Info($"{path} does not open: another panel is just being put up");
        success?.Invoke(null);
        return false;
    }

    static void Answer(PopupUIBase? opened, Action<PopupUIBase?>? success)
    {
        // A failed opening makes no sound, but the callback still runs, with null.
        if (opened) AudioManager.PlayDialogOpenedSound();
        success?.Invoke(opened);
    }

    PopupUIBase? Open(string path, ModalDialogDefinition? definition, UILayer uiLayer, ShowUIType showUIType, bool hideOthers, bool withTween, PopupUIBaseData? data)
    {
        // Compared again after fetching: if CloseAllUI or CleanAll ran meanwhile, the number
        // differs and the panel is not put up.
        int before = clearings;
        _panelShowingState = PanelShowingState.Loading;
        _openingUIPath = path;
        Node? node = null;
        try
        {
            node = Fetch(path, GetUIParent(uiLayer));
            if (!node)
            {
                Log.Error($"Cannot create panel:{path}");
                return null;
            }
            // Only a definition can make do with a template that has no panel component, for it
            // gets a CommonPopup; a plain path without one is an error.
            var panel = node.Get<PopupUIBase>().Alive() ?? (definition != null ? node.Add<CommonPopup>() : null);
            if (panel == null) Log.Error("Cannot find PopUIBase!");
            if (panel == null || before != clearings) return GiveBack(path, node);

            node.GetOrAdd<Component_Vexa_IsModal>();
            panel.SetUIInfo(path);
            if (definition != null)
            {
                // PutUp calls Init too, but only after InitFromDefinition; done here, InitPanel
                // comes before the definition fills the panel.
                Init(panel);
                node.Get<IModalDialog>()?.InitFromDefinition(definition);
            }
            PutUp(panel, showUIType, hideOthers, withTween, data);
            return panel;
        }
        catch (Exception error)
        {
            Log.Error(error, $"opening {path}");
            // A node that failed halfway is destroyed and not kept in panelDict, so a later
            // opening does not get it again.
            node.Alive()?.Destroy();
            return null;
        }
        finally { Settle(); }
    }

    /// <summary>
    /// The node is switched off and kept under its path, where the next Fetch finds it. The null is
    /// for Open to pass on.
    /// </summary>
    static PopupUIBase? GiveBack(string path, Node node)
    {
        node.IsOn = false;
        AddPanelDict(path, node);
        return null;
    }

    static Node? Fetch(string path, Node? parent)
    {
        // Nodes destroyed while they waited are dropped one by one until a living one turns up or
        // the list is empty.
        while (panelDict.TryGetValue(path, out var waiting) && waiting.Count > 0)
        {
            var node = waiting[0];
            waiting.RemoveAt(0);
            if (!node) continue;

            node.Attach(parent, keepWorld: false);
            return node;
        }
        Node? made = null;
        // Open needs the node at once, so this counts on the callback running before SpawnAsync
        // returns; a later one leaves made null.
        UIPoolManager.Instance.SpawnAsync(path, parent, node => made = node);
        return made;
    }

    static void Init(PopupUIBase panel)
    {
        // A reused panel comes by here at each opening, and one that is already initialised is
        // left as it is.
        if (panel.IsInit) return;

        panel.InitPanel();
        panel.CheckBgMaskClickConfig();
    }
}
