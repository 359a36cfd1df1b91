using Xunit;
using Xunit.Sdk;
using Xunit.v3;

[assembly: TestCollectionOrderer(typeof(Nimbrook.Tests.LongestFirst))]

namespace Nimbrook.Tests;

/// <summary>Each class runs beside the others, its own tests one after the other. Those that take longest begin first, or all would wait for them at the end.</summary>
public sealed class LongestFirst : ITestCollectionOrderer
{
    static readonly string[] longest =
    [
        "PostTests", "NewcomerTests", "LevelPlayTests", "BadDayTests", "ShoreWeekTests", "CrossingTests", "OfferTests", "TaskTests",
        "PurchaseTests", "ForestTests", "NeighbourTests", "CampOfferTests", "VisitTests", "PartyTests", "DriftlandShopTests", "GoingOnTests",
        "AutoPanelTests", "LessonStartTests", "LessonTests", "BoardTests", "LongDayTests", "EverythingTests", "TourTests",
    ];

    public IReadOnlyCollection<T> OrderTestCollections<T>(IReadOnlyCollection<T> collections) where T : ITestCollection =>
        [.. collections.OrderByDescending(static collection => Array.Exists(longest, name => collection.TestCollectionDisplayName.Contains($".{name} ")))];
}
