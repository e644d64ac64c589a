/*
 * Runs the advice as a state machine whose state lives on the editor, in `_isCaptainTip` and
 * `_captainTipGuideStep`. `checkCaptainAniTip` makes the bubble come or go. Its link either
 * silences the general tip for the day or, for the specific one, starts the guide, which moves
 * from BUTTON to HERO to DONE; a forced guide begins one step earlier, at LINK. The overlay stays
 * until the first tap after DONE.
 */
import { Button, inRect, Label, type Node, RichText, Skeleton, type TouchInfo } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { newEmbattle } from '../newEmbattle.ts'

// A bubble suggests another leader. For one hero a hand walks the player through the change.

/** What the hand points at. */
export const Step = { NONE: -1, LINK: 0, BUTTON: 1, HERO: 2, DONE: 99 } as const

/** Heroes of this battle symbol need runs of three, and so gain most from a leader's extra cards. */
const TRIPLE_CLEAR = 2

const bubbleOf = (editor: newEmbattle) => editor.need('CaptainTip', Skeleton)
const contentOf = (editor: newEmbattle) =>
  editor.need('CaptainTip/ATTACHED_NODE_TREE/ATTACHED_NODE:root/ATTACHED_NODE:bone/content')
const linkOf = (editor: newEmbattle) => contentOf(editor).need('lab_1')

/** The overlay takes every tap, and the fight button is grey meanwhile. */
function coverControls(editor: newEmbattle, covers: boolean): void {
  editor.need('guide').active = covers
  editor.need('right/btn_battle', Button).interactable = !covers
}

function say(editor: newEmbattle, words: string): void {
  contentOf(editor).need('rt_1', RichText).text = words
}

export function bindCaptainTip(editor: newEmbattle): void {
  contentOf(editor).on('touchend', editor.hideCaptainAniTip)
  linkOf(editor).on('touchend', editor.onNotCaptainTip)
  editor.need('guide').on('touchend', editor.captainTipGuide)
  // Captured, so that it sees a tap before the nodes below do. The tap that sets DONE comes past
  // here while the step is still HERO, and therefore does not lift the overlay.
  editor.node.on('touchend', editor.onbgCaptainTipGuideStep, editor, { capture: true })
}

export function checkCaptainAniTip(editor: newEmbattle): void {
  // While the guide runs, the bubble is left alone; hiding it here would take away the words that
  // go with the hand.
  if (editor._captainTipGuideStep !== Step.NONE) return
  if (isAdviceWanted(editor)) editor.showCaptainAniTip()
  else editor.hideCaptainAniTip()
}

/**
 * Both bounds of the level range count as inside: with [20, 60], levels 20 and 60 still get
 * advice.
 */
function isAdviceWanted({ model, advice, _needCap, _captain_tip_unlock: [low = 0, high = 0] }: newEmbattle): boolean {
  const { userLv } = UserModel.instance
  const team = model.getCurEmbattleTeam()
  // Where no leader can be chosen, the hand would point at a button that is hidden or refuses, and lessons give their own
  // orders.
  if (!_needCap || model.isSphero || model.isGuide || userLv < low || userLv > high || !team.isFull) return false
  if (!advice.enableCaptainAniTip && !advice.enableSpecificTCaptainAniTip) return false
  // With first symbols 1, 2 and 3 in the team, only the second hero is better, and advice is
  // wanted until he leads. If two heroes have symbol 2, either will do as leader.
  const better = team.teamHeroIdList.filter(hero => model.roleOf(hero)?.battleSymbol[0] === TRIPLE_CLEAR)
  return better.length > 0 && !better.includes(team.leaderHeroId)
}

export function showCaptainAniTip(editor: newEmbattle): void {
  if (editor._isCaptainTip) return
  const bubble = bubbleOf(editor)
  editor._isCaptainTip = true
  bubble.node.active = true
  // Drops the listener that an earlier `hideCaptainAniTip` left behind, which would switch the
  // bubble off again.
  bubble.setCompleteListener()
  editor.scheduleOnce(editor.playCaptainAniTipShow)
}

export function playCaptainAniTipShow(editor: newEmbattle): void {
  const { advice } = editor
  const bubble = bubbleOf(editor)
  const specific = advice.enableSpecificTCaptainAniTip
  // Where both tips are on, the specific one wins, and only that one can force the hand.
  const forced = specific && advice.isSpecificTCaptainForceGuide
  say(
    editor,
    specific ? DBMgr.getLang(2101 /* 女娇的幻火越连越强，… */) : DBMgr.getLang(2100 /* 队长的技能卡来得更勤… */),
  )
  linkOf(editor).need('', Label).text = specific
    ? DBMgr.getLang(2105 /* 这就去设置 */)
    : DBMgr.getLang(2104 /* 今日不再提示 */)
  // A forced guide blocks the controls already during 'stay', before there is a hand. The step is
  // still NONE then, which is how `hideCaptainAniTip` knows that it has to lift the overlay.
  coverControls(editor, forced)
  editor.need('guide/shou').active = false
  bubble.setAnimation(0, 'stay', false)
  bubble.setCompleteListener(() => {
    // 'appear' loops, and each round would call the listener again.
    bubble.setCompleteListener()
    bubble.setAnimation(0, 'appear', true)
    contentOf(editor).active = true
    if (!forced) return
    editor.refreshCaptainGuide(linkOf(editor), 'animation')
    editor._captainTipGuideStep = Step.LINK
    // Used up as soon as the hand shows, so a player who leaves halfway is not forced again.
    advice.isSpecificTCaptainForceGuide = false
  })
}

export function hideCaptainAniTip(editor: newEmbattle): void {
  if (!editor._isCaptainTip) return
  const bubble = bubbleOf(editor)
  editor._isCaptainTip = false
  // Needs the same function reference that `showCaptainAniTip` scheduled, or the bubble would
  // still play after being hidden.
  editor.unschedule(editor.playCaptainAniTipShow)
  // an overlay whose hand has not come yet would take every tap for good
  if (editor._captainTipGuideStep === Step.NONE) coverControls(editor, false)
  contentOf(editor).active = false
  bubble.setEventListener()
  bubble.setAnimation(0, 'hide', false)
  // Also replaces the listener of `playCaptainAniTipShow`, which would bring the content back if
  // the bubble is hidden during 'stay'.
  bubble.setCompleteListener(() => {
    bubble.node.active = false
  })
}

export function onNotCaptainTip(editor: newEmbattle, touch: TouchInfo): void {
  // The link lies inside the content, whose own handler would hide the bubble on the same tap.
  touch.stop()
  if (editor.advice.enableSpecificTCaptainAniTip) {
    editor.refreshCaptainGuide(editor.need('right/btn_setcaptain'))
    linkOf(editor).active = false
    say(editor, DBMgr.getLang(2102 /* 先点击下方的设置队长… */))
    editor._captainTipGuideStep = Step.BUTTON
  } else {
    editor.advice.enableCaptainAniTip = false
    editor.hideCaptainAniTip()
  }
}

export function refreshCaptainGuide(editor: newEmbattle, target: Node, animation = 'animation3'): void {
  const overlay = editor.need('guide')
  const hand = overlay.need('shou', Skeleton)
  // The target hangs under another parent, so its origin goes through world coordinates into those
  // of the overlay.
  const { x, y } = overlay.toLocal(target.toWorld(0, 0))
  editor._capBtnGuide = target
  coverControls(editor, true)
  hand.node.active = true
  hand.node.place(x, y)
  hand.setAnimation(0, animation, true)
}

/** The overlay takes all taps, and passes on only those that hit the hand's target. */
export function captainTipGuide(editor: newEmbattle, touch: TouchInfo): void {
  // Held in a local, because `pointAtHero` moves `_capBtnGuide` to the hero's place before the tap
  // is sent on to the button.
  const target = editor._capBtnGuide
  if (!target || !inRect(target.worldBounds, touch.x, touch.y)) return
  if (editor._captainTipGuideStep === Step.BUTTON) pointAtHero(editor)
  else if (editor._captainTipGuideStep === Step.HERO) finishGuide(editor)
  // At LINK nothing else happens here: the tap reaches `onNotCaptainTip`, which sets the next step
  // itself.
  touch.sendTo(target, 'touchend')
}

function pointAtHero(editor: newEmbattle): void {
  const slot = editor.slots[editor.model.getCurEmbattleTeam().getHeroIndex(editor._specificHero)]
  // Without a slot for the hero there is nothing to point at, so the guide ends here.
  if (!slot) return void finishGuide(editor)
  say(editor, DBMgr.getLang(2103 /* 再点击女娇，任命她为… */))
  editor.refreshCaptainGuide(slot.place, 'animation')
  editor._captainTipGuideStep = Step.HERO
}

function finishGuide(editor: newEmbattle): void {
  linkOf(editor).active = true
  editor.advice.enableSpecificTCaptainAniTip = false
  // Set before the hiding: with NONE, `hideCaptainAniTip` would lift the overlay at once instead
  // of leaving that to `onbgCaptainTipGuideStep`.
  editor._captainTipGuideStep = Step.DONE
  editor.hideCaptainAniTip()
}

export function onbgCaptainTipGuideStep(editor: newEmbattle): void {
  if (editor._captainTipGuideStep !== Step.DONE) return
  coverControls(editor, false)
  editor._captainTipGuideStep = Step.NONE
  editor._capBtnGuide = undefined
}
