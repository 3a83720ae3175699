/*
 * Counts down the working time of one ability for whoever shows it. Begin fills the time and
 * raises OnActivate(true), each Step lowers it and reports the share that remains, and End clears
 * it and raises OnActivate(false).
 */
namespace Fairground.Noxhall;

/// <summary>An ability of the player's unit while it works.</summary>
public sealed class AbilityBuff(ReferenceAbility ability) : IBuffInfo, IUpdateObject
{
    float left;

    public string Caption => $"{ability.Id}.name";

    public string Icon => ability.Icon;

    public string IconBG => "UI/Icons/Actions/icon_action_bg_green";

    public Action<bool>? OnActivate { get; set; }

    public Action<float>? OnUpdate { get; set; }

    float Length => ability.Settings.ValueOf(SettingName.Spending);

    public void Begin()
    {
        left = Length;
        OnActivate?.Invoke(true);
    }

    public void End()
    {
        left = 0;
        OnActivate?.Invoke(false);
    }

    public void Step(float seconds)
    {
        if (left <= 0)
            return;
        left -= seconds;
        // With a Length of 5, two seconds in give 3 / 5 = 0.6. The last step is held at 0.
        OnUpdate?.Invoke(MathF.Max(left, 0) / Length);
    }
}
