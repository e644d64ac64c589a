import { SktBase } from '#common/SktBase.ts'
import { Label, type Node, RichText, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { showImage } from '#utils/showImage.ts'
import type { KunlunAsImmortal } from '../KunlunAsImmortal.ts'
import { KunlunModel } from '../KunlunModel.ts'
import { FOOT } from '../rules.ts'
import { REWARD_FLIGHT_SECONDS } from './rewards.ts'

// The screen as a whole: after it has opened, after a reset, and its corners.

const HEROES = 3
const GUIDE_HAND = { x: -472, y: 199 }

/** Everything hangs on the server's state; without an answer the screen keeps what it shows. */
export function updateView(screen: KunlunAsImmortal): void {
  KunlunModel.sendKunlunInfo(() => {
    if (screen.valid) draw(screen)
  })
}

function draw(screen: KunlunAsImmortal): void {
  const { _data: payload } = screen
  screen.moveNode(true)
  screen.initHeroList()
  showStart(screen)
  const isRunOver = payload && screen._dieList.length >= HEROES && !KunlunModel.istrusteeship
  if (isRunOver) KunlunModel.tempReward = undefined
  if (payload?.hideAuto) {
    KunlunModel.isAuto = KunlunModel.istrusteeship = false
    if (KunlunModel.touchNode?.valid) KunlunModel.touchNode.active = false
  }
  screen.initRolePos()
  screen.initBgPos()
  screen.initFirstReward()
  screen.initNormalReward()
  screen.initAutoBtn()
  showReset(screen)
  showHint(screen)
  if (!isRunOver) return
  // the last hero may have fallen in his victory: what that brought is seen first
  screen.scheduleOnce(() => UIMgr.show(UIEnums.KUNLUNCHALLENGERESULT), payload.reward ? REWARD_FLIGHT_SECONDS : 0)
}

/** What the player can do with his heroes: reorder them during a run, or choose them before it. */
export function showHint(screen: KunlunAsImmortal): void {
  screen.need('tip/lab', Label).text = DBMgr.getLang(KunlunModel.fightState ? 2110 : 2113)
}

/** A new day brings resets. Who is on his way hears of them at the next drawing. */
export function refreshResets(screen: KunlunAsImmortal): void {
  if (!screen._isClick) return
  KunlunModel.sendKunlunInfo(() => {
    if (!screen.valid) return
    screen.initFirstReward()
    showReset(screen)
  })
}

export function showStart(screen: KunlunAsImmortal): void {
  const canStart = screen._battlist.length > 0 && !KunlunModel.isMax && screen._dieList.length < HEROES
  screen.need('go/btnStart').active = canStart
}

/** A walk was broken off: the player may try again. */
export function showNode(screen: KunlunAsImmortal): void {
  screen.need('go/btnStart').active = true
  screen._isClick = true
  showReset(screen)
}

export function showReset(screen: KunlunAsImmortal): void {
  const button = screen.need('btns/btn3')
  button.active = screen._isClick && !KunlunModel.isMax
  button.need('', Sprite).grey = !canReset()
  button.need('lb', Label).text = `${DBMgr.getLang(2322 /* 重置： */)}${KunlunModel.refreshNum ?? 0}`
}

function canReset(tell = false): boolean {
  if (!SceneModel.funOpen(Feature.KUNLUN_RESET, tell)) return false
  return (KunlunModel.refreshNum ?? 0) > 0 && KunlunModel.kunlunInfo?.tollgateId !== FOOT
}

export function openReset(): void {
  if (canReset(true)) UIMgr.show(UIEnums.KUNLUNRESETTIP)
}

/** Nobody may be on his way meanwhile: his duel would no longer be the next one. */
export function resetHandler(screen: KunlunAsImmortal): void {
  if (!screen._isClick) {
    TipMgr.langTip(2210 /* …正在自动战斗，请先停… */, '昆仑登仙')
    return
  }
  screen._isClick = false
  const release = () => {
    screen._isClick = true
  }
  const reset = () => {
    release()
    if (screen.valid) redrawFromStart(screen)
  }
  Http.track(() => KunlunModel.sendKunlunChongzhi(reset), release)
}

function redrawFromStart(screen: KunlunAsImmortal): void {
  screen.initFirstReward()
  screen.initNormalReward(undefined, undefined, true)
  screen.initHeroList()
  showStart(screen)
  showReset(screen)
  screen.robotIndex = 0
  screen.isInitBg = false
  screen.initRolePos()
  screen.initBgPos()
  screen.initAutoBtn()
  showHint(screen)
  pointAtSlots(screen)
  screen.autoHandler()
}

/** The heroes are free again. */
function pointAtSlots(screen: KunlunAsImmortal): void {
  screen._guideHand ??= screen.need('left').add(SktBase.create('effect/XinShouYinDao1', true, 'animation', false))
  screen._guideHand.place(GUIDE_HAND.x - screen.need('left').x, GUIDE_HAND.y - screen.need('left').y)
  screen._guideHand.active = true
}

export function refreshRank(screen: KunlunAsImmortal): void {
  KunlunModel.sendKunlunRank(({ userRank }) => {
    if (!screen.valid) return
    const tip = screen.need('btns/btn1/tip')
    tip.active = userRank > 0
    tip.need('lab', RichText).text = DBMgr.getLang(1115 /* 第{0}名 */, `<color=#2eac19>${userRank}</c>`)
  })
}

/** The two skills that the heroes who wait lend to the one who fights. */
export function initKezhi(screen: KunlunAsImmortal): void {
  for (const [index, skill] of KunlunModel.getKezhiIcon().entries()) {
    const cell: Node = screen.need(`skills/skill${index + 1}`)
    showImage(cell.need('icon', Sprite), `icon/${skill.skillIcon}`)
    cell.need('lb', Label).text = skill.skillName
    cell.on('touchend', () => UIMgr.dispatch(UIEnums.KUNLUNSKILLTIP, 'KUNLUNSKILLTIP', skill))
  }
}

/** The way back leads to the entrance, where there is more than this. */
export function showEntrance(): void {
  if (SceneModel.funOpen(Feature.PENGLAI) && !UIMgr.isShow(UIEnums.XUNXIANENTRANCE)) UIMgr.show(UIEnums.XUNXIANENTRANCE)
}
