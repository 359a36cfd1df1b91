/*
 * Fills a row of icons with things made from templates, one after another. PageRefresh starts this
 * and does not wait for its end.
 */
namespace Nimbrook;

/// <summary>A row of icons, each with a thing of the world.</summary>
public sealed class MergedImage : Component
{
    public sealed class MergedImageItem
    {
        public Component_Vexa_DrawnObjectIcon? icon;
        public string iconNames = "";   // one template
        public int depth;
    }

    public List<MergedImageItem> items = [];

    public void PageRefresh() => Refresh().Forget();

    async Task Refresh()
    {
        foreach (var item in items)
        {
            // An entry without a living icon or a template name is passed over, and the rest still
            // get theirs.
            if (!item.icon || item.iconNames == "") continue;

            var thing = await Globals.CreateIconNotCollider(item.iconNames, item.icon, rate: 1);
            // SetDirty only notes the modifier; the effects below the thing receive it at the next
            // Refresh.
            if (thing) thing.DealExtraForNormal().SetDirty(RenderQueueModifierID.CustomAdd);
        }
    }
}
