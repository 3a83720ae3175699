/*
 * Checks that a reward coin pays out once and that loot box prizes appear one after another. The
 * constructor starts the shop and subscribes the test, which notes each UI message with its
 * number. The coin is met by a figure in the physics of the test game, and later taken by direct
 * calls to Get.
 */
namespace Fairground.Runtime.Tests;

public sealed class PickupTests : Shop, ISubscriber
{
    readonly List<string> heard = [];

    public PickupTests()
    {
        Start();
        StaticType.UI.AddSubscriber(this);
    }

    protected override IEnumerable<ReferenceCollection> Tables => [Resources()];

    string ISubscriber.Description { get; set; } = "";

    void ISubscriber.Reaction(Message message, params object?[] parameters) => heard.Add($"{message} {parameters.Get<double>()}");

    /// <summary>
    /// The tag of the object with the body decides, not that of the limbs: a stranger whose limbs
    /// are tagged Player gets nothing.
    /// </summary>
    [Theory]
    [InlineData("Player", "Hand", true, true)]
    [InlineData("Player", "Hand", false, true)]
    [InlineData("Stranger", "Player", true, false)]
    public void Is_picked_up_once_by_any_part_of_the_player(string figure, string part, bool isTrigger, bool isTaken)
    {
        // Multiplying by 2 turns 100 gold into 200, and the message names the gain of 100.
        var reward = Gives(2);
        reward.RewardType = RRUType.Multiplication;
        var coin = new RewardTrigger { Reward = reward };
        Test.Add([coin, new BoxCollider { IsTrigger = isTrigger }]);
        Test.Add(new SceneObject
        {
            new Body { UsesGravity = false },
            new SceneObject { new SphereCollider() },
            new SceneObject { new SphereCollider() },
        }).Tag = figure;
        foreach (var limb in Scenes.All<SphereCollider>())
            limb.Object.Tag = part;
        Test.Seconds(0.2);
        Assert.Equal((isTaken ? 200 : 100, !isTaken), (Gold, coin.Object.Active));
        Assert.Equal(isTaken ? ["RandomBonusBought 100"] : [], heard);
        // In the stranger's case the first call pays and the second does nothing. In the other
        // cases both find the coin already taken.
        coin.Get();
        coin.Get();
        Assert.Equal((200, 1), (Gold, heard.Count));
    }

    /// <summary>
    /// The index is the number of prizes to show, so 3 gives "012". With five prizes, 10 stops at
    /// "0123".
    /// </summary>
    [Theory]
    [InlineData(3, "012")]
    [InlineData(10, "0123")]
    [InlineData(0, "")]
    public void Prizes_appear_one_by_one(int index, string shown)
    {
        var prizes = Enumerable.Range(0, 5).Select(number => new SceneObject($"{number}")).ToArray();
        var box = new LootBoxesReward { Rewards = prizes };
        Test.Add(new SceneObject { box, prizes });
        box.SetReward(-1);
        box.SetReward(index);
        // Right after the call one prize at most is visible; the others follow within the 1.5
        // seconds.
        Assert.InRange(prizes.Count(prize => prize.Active), 0, 1);
        Test.Seconds(1.5);
        Assert.Equal(shown, string.Concat(prizes.Where(prize => prize.Active)));
    }
}
