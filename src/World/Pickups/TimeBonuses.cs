namespace Fairground.World;

/// <summary>Changes one number, and puts the usual one back: also before its first beginning, so that nobody keeps a false one.</summary>
public abstract class TimeBonusNumber(string type, object present, object usual) : TimeBonusLogic
{
    public override string Type => type;

    protected object Present { get; set; } = present;

    protected object Usual { get; set; } = usual;

    protected override object?[] AtBegin => [Present];

    protected override object?[] AtEnd => [Usual];

    public override void End(IBonusActor? actor)
    {
        Active = true;
        base.End(actor);
    }
}

/// <summary>Its numbers come with each start, after the duration: the present one and the usual one.</summary>
public abstract class TimeBonusValue(string type, float present, float usual) : TimeBonusNumber(type, present, usual)
{
    public override void Start(IBonusActor? actor, params object?[] parameters)
    {
        (Present, Usual) = (parameters.Get<float>(1), parameters.Get<float>(2));
        base.Start(actor, parameters);
    }
}

public sealed class TimeBonusMagnet() : TimeBonusValue("magnet", 20, 8);

public sealed class TimeBonusRadius() : TimeBonusValue("radius", 20, 8);

public sealed class TimeBonusSpeed() : TimeBonusValue("speed", 20, 10);

public sealed class TimeBonusX2() : TimeBonusNumber("x2", 2, 1);

public sealed class TimeBonusShield : TimeBonusLogic
{
    public override string Type => "shield";
}

/// <summary>
/// Holds a whole table of numbers against its actor. Its length is a number of that table, times what it is started with.
/// </summary>
public sealed class TimeBonusSettings : TimeBonusLogic
{
    string type = "";
    Settings? settings;

    public override string Type => type;

    protected override object?[] AtBegin => [settings];

    protected override object?[] AtEnd => [settings];

    public override void Start(IBonusActor? actor, params object?[] parameters)
    {
        settings = parameters.Get<Settings>();
        type = parameters.Get<string>() ?? "";
        base.Start(actor, parameters.Get<float>() * (settings?.ValueOf(SettingName.Spending) ?? 1));
    }
}
