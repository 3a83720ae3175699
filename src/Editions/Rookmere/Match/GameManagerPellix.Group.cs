using System.Numerics;

namespace Fairground.Rookmere;

// The player's own group: the leader, and behind him who comes along.
public sealed partial class GameManagerPellix
{
    const int InRow = 6;

    readonly List<ColliderInfo> group = [];
    DataUnitPellix? current;
    Transform? permanentEffect;
    int permanentEffectId = -1;

    ColliderInfo? Leader => group.Count > 0 ? group[0].Alive() : null;

    static int GroupSize => 1 + (int)(CountOf(Records.Peoples) + CountOf(Records.PeoplesBonus));

    static long CountOf(Record<DataLong> friends) => Math.Max(0, friends.Data?.Value ?? 0);

    bool IsInMenu => GameComponent.CurrentLevelConfig is null || GameComponent.CurrentLevelConfig == GameConfig.MenuMap;

    /// <summary>Builds the group in that outfit, unless it stands there already.</summary>
    public void SetCurrent(DataUnitPellix? skin)
    {
        if (Leader is not null && group.Count == GroupSize && skin == current)
            return;
        if (skin is not null && Leader is not null && group.Count == GroupSize && IsInMenu)
        {
            Dress(skin);
            return;
        }
        var place = current is not null && Leader is { } old ? old.Transform.Position : Vector3.Zero;
        ClearCurrent();
        if (place == Vector3.Zero && !IsInMenu && RespawnController?.GetPoint(0, Room) is { } free)
            place = free.Position;
        current = skin;
        if (skin is not null)
            Build(skin, place);
        DrawEffect(Records.Effects.Data?.GetCurrent(ObjectGroup.Permanent));
    }

    // They stay as they stand, and only change their clothes.
    void Dress(DataUnitPellix skin)
    {
        current = skin;
        foreach (var unit in group)
        {
            var worn = unit == Leader ? skin : OfFollowers(skin);
            unit.Customizer?.SetData(worn, worn.Reference?.Material);
            unit.Object.Name = worn.ReferenceId;
        }
    }

    // They are townspeople, and nobody should take them for the leader.
    static DataUnitPellix OfFollowers(DataUnitPellix leader) => Records.Skins.Data?.Neutral ?? leader;

    void Build(DataUnitPellix skin, Vector3 place)
    {
        if (InstantiateUnit(skin, 0) is not { } leader)
            return;
        group.Add(leader);
        Place(leader, place);
        leader.Customizer?.SetData(skin, skin.Reference?.Material);
        MainCamera?.SetTarget(leader.Model!.Transform);
        for (var i = 1; i < GroupSize; i++)
        {
            if (InstantiateUnit(OfFollowers(skin), 0) is not { } follower)
                return;
            group.Add(follower);
            // No two look alike.
            follower.Customizer?.Own = Costumes.PathOf(Costumes.Townspeople[2 * i % Costumes.Townspeople.Length]);
            follower.Customizer?.SetData(OfFollowers(skin), null);
            Place(follower, place + (IsInMenu ? PlaceInMenu(i - 1) : PlaceInRows(i - 1)));
            follower.Model?.Active = UI?.CurrentPage is not { } page || !IsShop(page);
        }
    }

    /// <summary>Rows of six, some steps behind the leader, and away from his first gun: nobody takes them for his team.</summary>
    static Vector3 PlaceInRows(int number)
    {
        const float apart = 4;
        var (row, column) = Math.DivRem(number, InRow);
        return apart * new Vector3((InRow - 1) / 2f - column, 0, -(row + 1));
    }

    /// <summary>Left and right behind the leader, as the camera sees them.</summary>
    static Vector3 PlaceInMenu(int number)
    {
        var (row, side) = Math.DivRem(number, 2);
        return new((2 * side - 1) * (3.2f + 1.5f * row), 0, 3.2f + 1.5f * row);
    }

    void Place(ColliderInfo unit, Vector3 place)
    {
        unit.Transform.Position = unit.Model!.Transform.Position = place;
        // In the menu they look into the camera.
        if (IsInMenu)
            unit.Model.Transform.EulerAngles = new(0, 180, 0);
    }

    /// <summary>The leader waves to the player.</summary>
    public void Greet() => Leader?.Model?.GetBelow<Animator>()?.Fire(Gait.Wave);

    void ClearCurrent()
    {
        DestroyCurrent();
        current = null;
    }

    void DestroyCurrent()
    {
        ReturnEffect();
        foreach (var unit in group)
            unit.Alive()?.Object.Destroy();
        group.Clear();
    }

    /// <summary>And the car, which would look out behind the wares.</summary>
    void ShowFollowers(bool isShown)
    {
        foreach (var follower in group.Skip(1))
            follower.Model?.Active = isShown;
        if (MainMenuCarParentComponent.Item is { Object: { ChildCount: > 0 } stand })
            stand.ChildAt(0).Active = isShown;
    }

    /// <summary>Until they are dressed anew.</summary>
    public void ShadeGroup(Color shadow)
    {
        foreach (var unit in group)
            unit.Alive()?.Model?.Darken(shadow);
    }

    /// <summary>Those who came along are townspeople once the match begins.</summary>
    void ReleaseFollowers()
    {
        if (AIDispacther is not AIDispatcherSingle dispatcher)
            return;
        foreach (var follower in group.Skip(1))
            dispatcher.SetBot(follower, TeamColors.Nobody, current!);
    }

    /// <summary>Somebody new leads on, with the kills of the dead.</summary>
    void Revive()
    {
        var before = Leader?.Get<PlayerPellix>();
        var kills = Leader?.GetBelow<Recruiter>(alsoInactive: true)?.Kills ?? (int)(Records.KillsSession.Data?.Value ?? 0);
        ClearCurrent();
        SetCurrent(ChosenSkin);
        if (Leader is not { } leader || current is null)
            return;
        PrepareToBattle(leader.Object, current.ReferenceId, isMe: true, team: 0);
        leader.GetBelow<Recruiter>()?.Kills = kills;
        leader.Get<PlayerPellix>()?.GoOn(before);
        ReleaseFollowers();
        StaticType.UI.Reaction(Message.RequestPage, Page.Battle);
    }

    /// <summary>Plays it about the leader. One of the lasting kind goes along with him, until there is another.</summary>
    void DrawEffect(DataEffectPellix? effect)
    {
        if (Leader is not { Model: { } model } || effect?.Reference is not { } design)
            return;
        ReturnEffect();
        var made = Effects?.Play(design.EffectId, model.Transform.Position, model.Transform.Rotation);
        if (made is null || design.ObjectGroup != ObjectGroup.Permanent)
            return;
        (permanentEffect, permanentEffectId) = (made, design.EffectId);
        made.Object.Get<PutIntoPullByTimer>()?.Enabled = false;
        made.Object.SetParent(model);
        made.LocalPosition = Vector3.Zero;
    }

    /// <summary>His own again, in place of whatever he has looked at.</summary>
    void WearEffect()
    {
        var worn = Records.Effects.Data?.GetCurrent(ObjectGroup.Permanent);
        if (!permanentEffect.IsAlive() || permanentEffectId != worn?.Reference?.EffectId)
            DrawEffect(worn);
    }

    void ReturnEffect()
    {
        if (permanentEffect.Alive() is { } kept)
            Effects?.PutIntoPool(permanentEffectId, kept.Object.Get<Particles>());
        permanentEffect = null;
    }
}
