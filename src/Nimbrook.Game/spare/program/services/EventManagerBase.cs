namespace Nimbrook;

/// <summary>One kind of event of the calendar and its single manager, made on first use.</summary>
public abstract class EventManagerBase<T> : SingletonClass<T> where T : EventManagerBase<T>, new()
{
    protected string eventName = "";

    public abstract bool IsEvent(string eventName);
    public abstract void InitEventManager(string eventName);
    public virtual bool IsInEvent() => true;
    public virtual void RefreshUI() { }

    public bool IsRunning() => eventName != "";
    public string GetEventName() => eventName;
}
