/*
 * Runs the daily bonus from the top bar button to the payment. A press there works out the offered
 * day and queues the strip; picking the chest draws a mission; the action button then accepts both
 * and starts CollectDailyReward. The same window and action button also pay for a finished
 * mission, reached from the achievements. Whether offeredMission is set tells the two apart. Until
 * acceptance the offer lives in offeredBonus and offeredMission alone, apart from the fields that
 * are saved.
 */
namespace Torvel;

// The daily bonus's window. Nothing is used up before its button pays, so the game may be left at any point of it.
public sealed partial class GameplayManager
{
    /// <summary>
    /// Once set, it stays set until a bonus is accepted, whatever later updates find.
    /// </summary>
    private bool timeAffectedPanelShowDailyMission;

    /// <summary>The day that the open window would pay.</summary>
    private BonusDay? offeredBonus;

    /// <summary>The mission that comes with it, once the day's chest is picked.</summary>
    private MissionData? offeredMission;

    private BonusDay LastBonus => new(lastMissionAssignDate, currentMissionDay, sequentialMissionDays);

    private void WireMissions()
    {
        ShowMissionProgress();
        gui.TopBar.DailyMissionButton.Clicked += HandleGUITopBarDailyMissionButtonOnClick;
        Overlay.MissionWindow.ActionButton.Clicked += HandleMissionWindowActionButtonOnClick;
        // Reading MissionWindow creates the window on first use. Its tiles must be laid out by
        // then, or there would be nothing to subscribe to.
        foreach (var tile in Overlay.MissionWindow.DailyMissionButtons)
            tile.OnMainButtonClick += HandleMissionWindowMissionButtonOnClick;
    }

    /// <summary>Runs at the start and on resume; midnight in the middle of play goes unnoticed.</summary>
    private void UpdateTimeAffectedPanel()
    {
        timeAffectedPanelShowDailyMission |= showAchievements && Time.LocalNow.Date >= LastBonus.NextDate;
        gui.TopBar.DailyMissionButton.Visible = timeAffectedPanelShowDailyMission;
    }

    private void HandleGUITopBarDailyMissionButtonOnClick()
    {
        // An offer stays open until it is accepted, so further presses neither queue a second
        // window nor work out another day.
        if (offeredBonus != null)
            return;

        // The local copy is what the queued callback shows, so it does not depend on the field
        // when the window is filled.
        var bonus = LastBonus.Next(Time.LocalNow.Date, wasCollected: activeMission.IsValid());
        offeredBonus = bonus;
        QueueMissionWindow(window => window.SetData(bonus.Day));
    }

    private void HandleMissionWindowMissionButtonOnClick(DailyMissionButton target)
    {
        // Needs an open offer. The mission is drawn for the offered day, since currentMissionDay
        // still holds the last accepted one.
        offeredMission = MissionRules.Draw(offeredBonus!.Value.Day, powerupManager.GetIfPowerupIsUnlocked);
        Overlay.MissionWindow.SetData(target, offeredMission);
    }

    private void HandleGUIAchievementSectionMissionItemOnGetRewardButtonClicked()
    {
        ChangeGUISection(null);
        if (activeMission.RewardWaits)
            QueueMissionWindow(window => window.SetData(currentMissionDay, activeMission));
    }

    private void QueueMissionWindow(Action<DailyMissionWindow> fill) =>
        Overlay.EnqueueWindow(
            Overlay.MissionWindow,
            () =>
            {
                // Lifting and filling are left to the callback, so they happen when the overlay
                // runs it and not at the time of queueing.
                LiftRewardTargets(RewardTargets.Counters | RewardTargets.Rooms | RewardTargets.Achievements);
                fill(Overlay.MissionWindow);
            }
        );

    private void HandleMissionWindowActionButtonOnClick()
    {
        Overlay.MissionWindow.HideActionButton();
        // Must be read before AcceptOfferedBonus, which clears offeredMission.
        var assigningMissionNow = offeredMission != null;
        if (assigningMissionNow)
            AcceptOfferedBonus();
        else
            activeMission.RewardTaken = true;
        // In both branches activeMission is now the one to pay for: the mission just accepted,
        // whose reward is handed out in advance, or the finished one, marked as taken just before.
        StartRoutine(CollectDailyReward(DailyReward.Of(activeMission), assigningMissionNow));
        ShowMissionProgress();
    }

    private void AcceptOfferedBonus()
    {
        (lastMissionAssignDate, currentMissionDay, sequentialMissionDays) = offeredBonus!.Value;
        // From here on LastBonus is the accepted day, and the mission replaces the previous one.
        // The offer can be cleared only after both have been copied.
        activeMission = offeredMission!;
        (offeredBonus, offeredMission) = (null, null);
        // Clearing the flag matters as much as hiding the button, because UpdateTimeAffectedPanel
        // would otherwise show it again.
        gui.TopBar.DailyMissionButton.Visible = timeAffectedPanelShowDailyMission = false;
        Root.TrackAnalytics("dailyBonusCollected", ("dayNumber", sequentialMissionDays));
        Root.Adjust.Track(AdjustEvents.dailyBonusCollected);
    }

    /// <summary>Everything is credited before the first wait.</summary>
    private IEnumerator<Wait> CollectDailyReward(DailyReward reward, bool assigningMissionNow)
    {
        var origin = Overlay.MissionWindow.Node.Position;
        // Each Add gives a callback for one flight to call on landing. All of them are handed out
        // before the wait below, so that it covers every flight.
        var flights = new FlightCount();
        Pay(CurrencyTypes.Diamonds, reward.Diamonds);
        if (reward.Skulls > 0)
            Pay(CurrencyTypes.Skulls, reward.Skulls);
        if (assigningMissionNow)
            FlyMissionToItsButton(origin, flights.Add());

        var ingredients = reward.Ingredients ? GetIngredientGroupArray(IngredientGroups.Black) : [];
        foreach (var (i, type) in ingredients.Index())
        {
            // They set out side by side, since all four are due in this frame.
            var start = origin with
            {
                X = origin.X + Placing.Spread(i, ingredients.Length, 1.1f),
            };
            // With four ingredients the z offsets run 4, 3, 2, 1, so that no two share a depth.
            CollectIngredientWithDynamicUI(
                start,
                useUnscaledTime: true,
                flights.Add(),
                type,
                zOffset: ingredients.Length - i,
                incrementActualIngredients: true
            );
        }

        // The window stays open while rewards fly, and the artefact marks are brought up to date
        // only after the skulls have landed.
        yield return flights.AllLanded;
        if (reward.Skulls > 0)
            UpdateArtefactsExclamations(updateAtLeastOneArtefactIsAvailable: true, updateAfterSubtraction: false);
        CloseRewardWindow();

        void Pay(CurrencyTypes currency, BigInteger amount) =>
            CollectCurrencyByParts(
                new(currency, amount, "DailyMission", origin) { UseUnscaledTime = true, OnComplete = flights.Add() }
            );
    }

    /// <summary>
    /// Only for show: the mission is already active when this flight starts.
    /// </summary>
    private void FlyMissionToItsButton(Vector3 origin, Action landed) =>
        CollectSomethingWithDynamicUI(
            UIGameplayBar.MissionAssignKey,
            origin,
            PoolFlight.InFrontOf(gui.TopBar.AchievementsButton.Node.Position),
            "missionBtn",
            landed,
            useUnscaledTime: true,
            scaleDownNearDestination: true
        );
}
