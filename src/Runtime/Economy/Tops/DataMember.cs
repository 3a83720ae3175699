namespace Fairground.Runtime;

/// <summary>Somebody on a leaderboard, as the server tells of him.</summary>
public sealed class DataMember : Data
{
    /// <summary>Counted from 0.</summary>
    [Saved("place", Least = 0)]
    public long Place { get; private set; }

    public long Level { get; private set; }

    public string PlayerId { get; private set; } = "";

    [Saved("nick")]
    public string Nick { get; set; } = "";

    public override double Score { get; set; }

    [Saved("isMe")]
    public bool IsMe { get; private set; }

    [Saved("isDead")]
    public bool IsDead { get; private set; }

    /// <summary>Somebody who could stand one place below.</summary>
    public DataMember Next(string nick)
    {
        var next = new DataMember();
        next.Deserealize(Serialize());
        next.Place++;
        (next.Nick, next.PlayerId, next.IsMe) = (nick, $"{next.Place}", false);
        next.Score = Math.Max(0, Score - Chance.Range(1, 5));
        return next;
    }

    public override Dictionary<string, object?> Serialize() => base.Serialize()
        .With("id", PlayerId)
        .With("level", Level)
        .With("score", Score);

    public override void Deserealize(Dictionary<string, object?>? data)
    {
        base.Deserealize(data);
        PlayerId = Id;
        Score = data.Extract<double>("score");
        Level = data?.GetValueOrDefault("level") is long level ? level : 0;
    }
}

/// <summary>Those who are shown around the player. Each answer of the server replaces them.</summary>
public sealed class DataMembers() : DataTable<DataMember>(ReferenceType.Members)
{
    protected override bool HasSeveral => true;

    public DataMember? Me => Items.OfType<DataMember>().FirstOrDefault(member => member.IsMe);

    public override void Load(Dictionary<string, object?>? data)
    {
        while (Items.Count > 0)
            Remove();
        Extract(data);
        Changed = true;
    }
}

/// <summary>Says nothing of a member but that there are such.</summary>
public sealed class ReferenceMember : ReferenceBase;

public sealed class ReferenceMembers() : ReferenceTable<ReferenceMember>(ReferenceType.Members);
