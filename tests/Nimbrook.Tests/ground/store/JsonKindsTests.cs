/*
 * Checks that the JSON contexts made at compile time describe each type just as reflection does.
 * It starts from the kinds that each feature's context knows and walks on through their members,
 * comparing one line of text for each type.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Xunit;

namespace Nimbrook.Tests;

public class JsonKindsTests
{
    /// <summary>What lies in saves was written without the compiler's help.</summary>
    [Fact]
    public void Kinds_known_to_the_compiler_have_the_members_that_others_see()
    {
        // Shared by all contexts, so a type is compared once, and types that contain each other
        // don't make the walk endless.
        var seen = new HashSet<Type>();
        foreach (var known in Features.All.Select(static feature => feature.Json).OfType<JsonSerializerContext>())
        {
            JsonSerializerOptions made = new() { IncludeFields = true, TypeInfoResolver = known }, looked = new() { IncludeFields = true, TypeInfoResolver = new DefaultJsonTypeInfoResolver() };
            foreach (var kind in QmJson.KindsOf(known)) Compare(kind);

            void Compare(Type type)
            {
                if (!seen.Add(type)) return;

                JsonTypeInfo one = made.GetTypeInfo(type), other = looked.GetTypeInfo(type);
                Assert.Equal(Members(other), Members(one));
                foreach (var member in other.Properties.Where(static member => member.Get != null)) Compare(member.PropertyType);
                // Lists and arrays lead on to what they hold.
                if (other.ElementType != null) Compare(other.ElementType);
            }
        }
        // Guards against a walk that found nothing and so passed.
        Assert.Contains(typeof(GoodsData), seen);
    }

    /// <summary>
    /// Members that can't be read are left out, as they are never written. Order counts too, since
    /// the names are joined as they come.
    /// </summary>
    static string Members(JsonTypeInfo type) => $"{type.Type}: " + string.Join(", ", type.Properties
        .Where(static member => member.Get != null)
        .Select(static member => $"{member.PropertyType.Name} {member.Name} {member.Set != null}"));
}
