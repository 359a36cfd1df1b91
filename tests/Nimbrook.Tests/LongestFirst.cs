using Xunit;
using Xunit.Sdk;
using Xunit.v3;

[assembly: TestCollectionOrderer(typeof(Nimbrook.Tests.LongestFirst))]

namespace Nimbrook.Tests;

/// <summary>Each class runs beside the others, its own tests one after the other. Those that take longest begin first, or all would wait for them at the end.</summary>
public sealed class LongestFirst : ITestCollectionOrderer
{
    static readonly Type[] longest =
    [
        typeof(PostTests), typeof(NewcomerTests), typeof(LevelPlayTests), typeof(BadDayTests), typeof(ShoreWeekTests), typeof(CrossingTests), typeof(OfferTests), typeof(TaskTests),
        typeof(PurchaseTests), typeof(ForestTests), typeof(NeighbourTests), typeof(CampOfferTests), typeof(VisitTests), typeof(PartyTests), typeof(DriftlandShopTests), typeof(GoingOnTests),
        typeof(AutoPanelTests), typeof(LessonStartTests), typeof(LessonTests), typeof(BoardTests), typeof(LongDayTests), typeof(EverythingTests), typeof(TourTests),
    ];

    public IReadOnlyCollection<T> OrderTestCollections<T>(IReadOnlyCollection<T> collections) where T : ITestCollection =>
        [.. collections.OrderByDescending(static collection => Array.Exists(longest, type => collection.TestCollectionDisplayName.Contains(type.FullName + " ")))];
}
