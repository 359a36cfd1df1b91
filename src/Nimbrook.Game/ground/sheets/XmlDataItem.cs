using System.Globalization;

namespace Nimbrook;

/// <summary>One element of an XML file, its children by name and in their order.</summary>
public sealed partial class XmlDataItem
{
    public XmlDataItem? Parent;
    public string Name = "", Text = "";
    public readonly Dictionary<string, string> Attributes = [];
    public Dictionary<string, List<XmlDataItem>> DataItems => field ??= [];     // a map has ten thousand without any

    public IReadOnlyList<XmlDataItem> Elements(string elementName) => DataItems.TryGetValue(elementName, out var items) ? items : [];
    public XmlDataItem? GetFirstElementWithName(string elementName) => Elements(elementName) is [var first, ..] ? first : null;

    public string? Attribute(string attribute) => Attributes.GetValueOrDefault(attribute);
    public int AttributeInt32(string attribute) => Attribute(attribute) is { } text ? Number(text) : 0;

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
