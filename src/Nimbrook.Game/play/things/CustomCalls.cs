namespace Nimbrook;

/// <summary>What single kinds do when they come into the world, when they leave it and when land beside them wakes. The sheet of objects names these methods.</summary>
public static partial class CustomCalls
{
    const float SecondsUntilMerged = 0.05f, SecondsUntilExtraRoom = 0.5f, AboveRoom = 1;

    static readonly Dictionary<string, Action<DrawnObject>?> created = [], neighbourHealed = [];
    static readonly Dictionary<CurrencyID, (double At, int Room)> roomBefore = [];      // the merge that is under way
    static readonly Dictionary<string, Action<DrawnObject, DeathReasonID>?> destroyed = [];

    internal static void OnCreated(DrawnObject thing)
    {
        if (thing.Definition!.Event_CreatedFunction is not "" and var name) Find(created, name)?.Invoke(thing);
    }

    internal static void OnDestroyed(DrawnObject thing, DeathReasonID reason)
    {
        if (thing.Definition!.Event_DestroyedFunction is not "" and var name) Find(destroyed, name)?.Invoke(thing, reason);
    }

    internal static void OnNeighbourHealed(DrawnObject thing)
    {
        if (thing.Definition!.Event_AdjacentTileRestored is not "" and var name) Find(neighbourHealed, name)?.Invoke(thing);
    }

    static T? Find<T>(Dictionary<string, T?> calls, string name) where T : Delegate
    {
        if (calls.TryGetValue(name, out var call)) return call;

        if (typeof(CustomCalls).GetMethod(name) is { } method) call = method.CreateDelegate<T>();
        else Log.Error($"a thing calls {name}, which is not there");
        return calls[name] = call;
    }

    /// <summary>Makes room for more coins or stone. That of a saved one is in the player's record already.</summary>
    public static void Created_CurrencyStorage(DrawnObject storage)
    {
        if (storage.DroppedFromInstanceLoot) Currencies.CountStorages(storage);     // a gift is new here, but not one that only waited for a place
        if (storage.LoadedFromSave) return;

        var kind = storage.Definition!;
        NoteRoom(kind.CurrencyTypeStored);
        Currencies.UpdateCurrencyCap(kind.CurrencyTypeStored, (int)storage.Strength, decreaseCurrencyIfCapSinksBelowIt: false);
        if (!storage.CreatedByMatch && !storage.m_justBuilt) return;

        var place = storage.DrawnObjectPosition;
        DelayInvoke.DelayDo(() => ShowNewRoom(kind, place), SecondsUntilMerged);
        if (ExtraRoomOf(storage) is > 0 and var more) DelayInvoke.DelayDo(() => ShowExtraRoom(kind, place, $"+{more:N0}"), SecondsUntilExtraRoom);
    }

    static int ExtraRoomOf(DrawnObject storage) => (int)(storage.Strength * BuffImproveManager.GetBuffValue(BuffImproveID.Dragon_Storage_Capacity));

    static void ShowExtraRoom(MatchObjectDefinition kind, Vector3 place, string room) =>
        FloatingText.CreateCurrencyFloatingText(LanguageManager.GetText("UI/Extra1").With(room), kind.CurrencyTypeStored, place + new Vector3(0, AboveRoom, 0), 1);

    /// <summary>Before the first of those that merge, or come of it, changes it.</summary>
    static void NoteRoom(CurrencyID currency)
    {
        if (!roomBefore.TryGetValue(currency, out var noted) || Time.Now - noted.At > SecondsUntilMerged) roomBefore[currency] = (Time.Now, Currencies.GetBaseCurrencyCaps(currency));
    }

    /// <summary>What there is more than before, however many were merged for it. Once, also when two have come of it.</summary>
    static void ShowNewRoom(MatchObjectDefinition kind, Vector3 place)
    {
        if (roomBefore.Remove(kind.CurrencyTypeStored, out var before) && Currencies.GetBaseCurrencyCaps(kind.CurrencyTypeStored) - before.Room is > 0 and var more)
            FloatingText.CreateCurrencyFloatingText(kind.Text2.With($"{more:N0}"), kind.CurrencyTypeStored, place, kind.ItemLevel);
    }

    /// <summary>Those that merge make room for what comes of them at once: nothing is cut.</summary>
    public static void Destroyed_CurrencyStorage(DrawnObject storage, DeathReasonID reason)
    {
        bool merges = reason is DeathReasonID.MasterMatched or DeathReasonID.SlaveMatched;
        if (merges) NoteRoom(storage.Definition!.CurrencyTypeStored);
        Currencies.UpdateCurrencyCap(storage.Definition!.CurrencyTypeStored, -(int)storage.Strength, decreaseCurrencyIfCapSinksBelowIt: !merges);
        if (reason is DeathReasonID.Sold or DeathReasonID.SoldOrTrashed or DeathReasonID.NoHPLeft) ShowLostRoom(storage);
    }

    static void ShowLostRoom(DrawnObject storage)
    {
        var kind = storage.Definition!;
        string name = LanguageManager.GetText(kind.CurrencyTypeStored == CurrencyID.Emblems ? "Script/CoinStorage" : "Script/StoneStorage");
        FloatingText.CreateCurrencyFloatingText($"- {(int)storage.Strength} {name}", kind.CurrencyTypeStored, storage.DrawnObjectPosition, kind.ItemLevel);
        if (ExtraRoomOf(storage) is > 0 and var extra) ShowExtraRoom(kind, storage.DrawnObjectPosition, $"- {extra:N0}");
    }

    public static void NeighborHealerActivate(DrawnObject healer) => healer.Node.Get<Component_NeighborHealer>().Alive()?.NeighborWasHealed();
    public static void NeighborHealerActivate_Tapped(DrawnObject healer) => healer.Node.Get<Component_NeighborHealer>().Alive()?.Tapped();

    /// <summary>The first helper on an islet with flowers: two taps on a flower call it.</summary>
    public static void Created_DragonGrass_1_Root(DrawnObject creature)
    {
        if (Game.CurrentLevelID == Consts.LEVEL_START_3 && TomeTip.GetTip(GameTipTypeID.Tip_DoubleTap) is { EverViewed: false } tip && TomeTip.FlowersToTap.Count > 0)
            creature.Explain(tip).Forget();
    }

    /// <summary>A home is ready as it is; the sheet names this call all the same.</summary>
    public static void Created_Home(DrawnObject home) { }

    /// <summary>Nobody leaves with a burrow.</summary>
    public static void Destroyed_MonsterHome(DrawnObject home, DeathReasonID reason) => home.Home.Alive()?.EjectAllMonstersWithoutRest();
}
