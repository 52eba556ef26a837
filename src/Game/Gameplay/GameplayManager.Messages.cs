/*
 * Asks the shared questions and sends each answer to its feature. A feature queues a window with a
 * type, and when the player closes it the handler for that window switches on the type. A handled
 * case must see that the active window entry is removed, itself or through the method it calls;
 * the default case only removes it. Cases guarded by "when accepted" therefore treat a refusal as
 * a plain close.
 */
namespace Torvel;

// The two message windows that all features share: the usual questions, and where each answer leads.
public sealed partial class GameplayManager
{
    /// <summary>Seconds without touches: longer than the effects, which end in a reset.</summary>
    private const float RebornBlockLength = 4.05f;

    /// <summary>
    /// Call it once: a second subscription would handle each answer twice, and remove two entries
    /// from the queue.
    /// </summary>
    private void WireMessages()
    {
        Overlay.MiniMessageWindow.OnClose += HandleTheTopGUIOverlayMiniMessageWindowOnClose;
        Overlay.MessageWindow.OnClose += HandleTheTopGUIOverlayMessageWindowOnClose;
    }

    private void QueueWarning(string message) =>
        Overlay.EnqueueMiniMessage(UIMiniMessageWindow.Types.VariousWarnings, message, Entries.OK.Text());

    /// <summary>A question with one picture, to be answered with "sure" or "no, thanks".</summary>
    private void QueueOffer(UIMessageWindow.Types type, string title, string message, string icon, Action? shown = null)
    {
        // Fill is handed over and not run here. The window is shared, so filling it at once would
        // overwrite a message that may still be on show.
        Overlay.EnqueueWindow(Overlay.MessageWindow, Fill);

        void Fill()
        {
            Overlay.MessageWindow.SetData(
                type,
                message,
                title,
                [icon],
                Entries.YesSure.Text(),
                Entries.NoThanks.Text()
            );
            // Runs after the window has its data, so the callback may rely on the offer being
            // filled in.
            shown?.Invoke();
        }
    }

    private void HandleTheTopGUIOverlayMessageWindowOnClose(UIMessageWindow.Types type, bool accepted)
    {
        switch (type)
        {
            // The guard also fetches the name. When there is no offer any more, the name is null
            // and the answer falls to the default case, which just closes the window.
            case UIMessageWindow.Types.CoinGhostVideoAdReward when GetGoldenDragonOfferName() is { } name:
                AnswerVideoOffer(VideoSources.GoldenDragon, accepted, offerName: name);
                break;
            case UIMessageWindow.Types.ShortMegaRewardBoost:
                // The last argument is what a refusal sets off. Offers without one, such as the
                // ghost sword's, have no extra step to pass on.
                AnswerVideoOffer(VideoSources.ShortMegaRewardBoost, accepted, DeclineShortMegaRewardBoost);
                break;
            case UIMessageWindow.Types.RageMode:
                AnswerVideoOffer(VideoSources.RageMode, accepted, DeclineRageMode);
                break;
            case UIMessageWindow.Types.AutoTapWatchVideo:
                AnswerVideoOffer(VideoSources.GhostSwordExtend, accepted);
                break;
            case UIMessageWindow.Types.IngredientsWatchVideo:
                AnswerVideoOffer(VideoSources.GetIngredients, accepted, () => Track("getIngredientsCancelled"));
                break;
            case UIMessageWindow.Types.RefillCooldownsTutor:
                // The tutorial takes its window away itself.
                HideTutorial(TutorialGroups.ResetCooldowns, TutorialTypes.ResetCooldownsIntro);
                break;
            // The answer isn't looked at: the prize is finished whichever way the window closes.
            case UIMessageWindow.Types.RouletteRewardDaily:
                Overlay.RemoveActiveParams();
                FinishRoulettePrize();
                break;
            // The question goes before the shop opens, so it doesn't lie over the section. A
            // refusal reaches the default case.
            case UIMessageWindow.Types.NotEnoughDiamondsRedirect when accepted:
                Overlay.RemoveActiveParams();
                HandleGUIGameplayBarInAppsButtonOnClick();
                break;
            default:
                Overlay.RemoveActiveParams();
                break;
        }
    }

    private void HandleTheTopGUIOverlayMiniMessageWindowOnClose(UIMiniMessageWindow.Types type, bool accepted)
    {
        switch (type)
        {
            // These two windows close with their tutorial step.
            case UIMiniMessageWindow.Types.EquipmentTutorA:
                HideTutorial(TutorialGroups.EquipmentSwords, TutorialTypes.EquipmentWelcome);
                break;
            case UIMiniMessageWindow.Types.EquipmentTutorB:
                HideTutorial(TutorialGroups.EquipmentSwords, TutorialTypes.EquipmentSummary);
                break;
            // Has no guard, because AnswerQuit must run for both answers: it clears
            // quitConfirmIsShown, without which AskToQuit would return early from then on.
            // Accepting means playing on.
            case UIMiniMessageWindow.Types.Quit:
                AnswerQuit(playOn: accepted);
                break;
            case UIMiniMessageWindow.Types.Reborn when accepted:
                Overlay.RemoveActiveParams();
                // The effects start when the block becomes active, not now, so that touches are
                // already held off while they play.
                Overlay.EnqueueBlock(RebornBlockLength, onActivate: PlayRebornEffects);
                break;
            case UIMiniMessageWindow.Types.RestorePurchases when accepted:
                QueueRestore(critical: true);
                Overlay.RemoveActiveParams();
                break;
            case UIMiniMessageWindow.Types.ChangeLanguage when accepted:
                Overlay.RemoveActiveParams();
                // The save comes before the reset, so that progress since the last one is written
                // down first.
                Root.Save(critical: true);
                Root.ResetGame(changeLanguage: true);
                break;
            default:
                Overlay.RemoveActiveParams();
                break;
        }
    }
}
