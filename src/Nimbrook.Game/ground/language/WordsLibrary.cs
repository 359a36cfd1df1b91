using Nimbrook;

namespace MyGame;

/// <summary>A character of blocked words, with those that can follow it.</summary>
public sealed class ItemTree(char item)
{
    public char Item { get; } = item;
    public bool IsEnd { get; set; }                     // a word ends here; longer ones may go on
    public List<ItemTree> Child { get; } = [];

    public ItemTree? Next(char item) => Child.Find(child => child.Item == item);
}

/// <summary>The blocked words as one tree.</summary>
public sealed class WordsLibrary : SingletonClass<WordsLibrary>
{
    ItemTree? library;

    public ItemTree Library => library ??= CreateTree((ShippedText.Get("Texts/blocked-words.txt") ?? "").Split('\n', StringSplitOptions.TrimEntries));

    internal void Use(params string[] words) => library = CreateTree(words);

    static ItemTree CreateTree(string[] words)
    {
        var root = new ItemTree('R');
        foreach (string word in words)
            if (word != "") Add(root, word);
        return root;
    }

    static void Add(ItemTree node, string word)
    {
        foreach (char item in word)
        {
            if (node.Next(item) is not { } next) node.Child.Add(next = new(item));
            node = next;
        }
        node.IsEnd = true;
    }
}
