namespace Fairground.Rookmere;

/// <summary>
/// Leads a newcomer through his first match: a weapon, an enemy, a car, the last enemy. Who doesn't win begins anew next time.
/// </summary>
public sealed class TutorialSystem : Runtime.TutorialSystem
{
    /// <summary>What the player is waited for.</summary>
    const int Gun = 1, FirstDeath = 2, Car = 3, LastDeath = 4, Win = 5;

    /// <summary>What his rivals have lost in another fight: who has just learnt to aim should win before he has to reload.</summary>
    const float HeadStart = 60;

    /// <summary>The names of five texts.</summary>
    public List<string> Phrases { get; } = ["lesson_pistol", "lesson_aim", "lesson_car", "lesson_ram", "lesson_last"];

    BattlePanel? panel;

    public static int CurrentStep() => Kept.Lesson.Value;

    public static void NextStep() => Kept.Lesson.Value++;

    /// <summary>The nearest thing of the kind that the present step asks for; null when it asks for none.</summary>
    public static Transform? Goal => CurrentStep() switch
    {
        Gun when GameComponent.CurrentUnit is { Lives: > 0 } =>
            Nearest(BonusComponent.Items, static bonus => WeaponKind.In(bonus.Type) is { IsGun: true }),
        Car when GameComponent.CurrentUnit is { Lives: > 0, IsInCar: false } =>
            Nearest(CarComponent.Items, static car => car.Lives > 0 && !car.Driver.IsAlive()),
        _ => null,
    };

    static Transform? Nearest<T>(IReadOnlyList<T> things, Func<T, bool> isWanted) where T : Component
    {
        var nearest = new Nearest<T>(GameComponent.MyPosition);
        for (var i = 0; i < things.Count; i++)
        {
            if (isWanted(things[i]))
                nearest.Offer(things[i]);
        }
        return nearest.Found?.Transform;
    }

    protected override void OnStart()
    {
        Listen(BattlePanel.OnBattlePanelReady, BattleReady);
        Listen(GameComponent.OnGameStart, GameStart);
        Listen(UnitComponent.OnWeaponAmmo, TakeGun);
        Listen(UnitComponent.OnDeath, UnitDead);
        Listen(CarComponent.OnEnter, EnterCar);
        Listen(GameComponent.OnGameWin, GameWin);
    }

    // It comes with the first match, a moment after that has begun.
    void BattleReady(BattlePanel ready)
    {
        panel = ready;
        GameStart();
    }

    void GameStart()
    {
        var isOver = IsComplete();
        panel?.InfoUI?.Active = isOver;
        Say(isOver ? -1 : 0);
        if (isOver)
            return;
        panel?.JoystickAimHuman?.Active = false;
        Kept.Lesson.Value = Gun;
    }

    void TakeGun(UnitComponent unit, UnitSlotComponent slot, WeaponComponent weapon, int count)
    {
        if (CurrentStep() != Gun || unit.IsAi)
            return;
        panel?.JoystickAimHuman?.Active = true;
        Say(1);
        foreach (var rival in UnitComponent.Items)
        {
            if (rival is { IsAi: true, Lives: > HeadStart })
                UnitComponent.OnDamage.Raise(rival, null, HeadStart, null);
        }
        TutorialDoorComponent.GetByNumber(0)?.Open();
        NextStep();
    }

    void UnitDead(UnitComponent dead, UnitComponent? killer, DamageConfig? config)
    {
        // He may fall himself, and get up again.
        if (!dead.IsAi)
            return;
        switch (CurrentStep())
        {
            case FirstDeath:
                Say(2);
                TutorialDoorComponent.GetByNumber(1)?.Open();
                NextStep();
                break;
            // He needed no car.
            case Car or LastDeath:
                Say(4);
                Kept.Lesson.Value = Win;
                break;
        }
    }

    void EnterCar(CarComponent car, UnitComponent unit)
    {
        if (CurrentStep() != Car || unit.IsAi)
            return;
        Say(3);
        NextStep();
    }

    void GameWin()
    {
        if (IsComplete())
            return;
        NextStep();
        Say(-1);
    }

    /// <summary>-1 for nothing.</summary>
    void Say(int phrase)
    {
        if (panel?.TutorialText is not { } label)
            return;
        var isShown = phrase >= 0 && phrase < Phrases.Count;
        // With the ground on which it is written.
        (label.Object.Parent ?? label.Object).Active = isShown;
        if (isShown)
        {
            label.Says(() => string.Format(
                Phrases[phrase].Translate(), Input.NamesOf(Key.W, Key.A, Key.S, Key.D), Input.NameOf(Key.E)));
        }
    }
}
