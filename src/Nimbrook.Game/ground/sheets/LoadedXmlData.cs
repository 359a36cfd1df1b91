using System.Xml;

namespace Nimbrook;

/// <summary>An XML file that ships with the game, as a tree. Its root has no name and holds what the file holds.</summary>
public sealed class LoadedXmlData
{
    public readonly XmlDataItem Data = new();
    public bool HadLoadError;       // there is no such file

    public Task<bool> BuildLoadedXmlData(string resourcePath)
    {
        if (ShippedText.Get(resourcePath) is { } text) Parse(text);
        else
        {
            Log.Warn("Could not find resource with name: " + resourcePath);
            HadLoadError = true;
        }
        return Task.FromResult(true);
    }

    internal void Parse(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text));
        var current = Data;
        while (reader.Read())
            if (reader.NodeType == XmlNodeType.Element) current = Begin(reader, current);
            else if (reader.NodeType == XmlNodeType.Text) current.Text = reader.Value;
            else if (reader.NodeType == XmlNodeType.EndElement) current = current.Parent!;
    }

    /// <summary>Returns the element that what follows belongs to.</summary>
    static XmlDataItem Begin(XmlReader reader, XmlDataItem parent)
    {
        var item = new XmlDataItem { Parent = parent, Name = reader.Name };
        parent.DataItems.SetKeyValueToList(item.Name, item);
        bool hasContent = !reader.IsEmptyElement;
        while (reader.MoveToNextAttribute()) item.Attributes[reader.Name] = reader.Value;
        return hasContent ? item : parent;
    }
}
