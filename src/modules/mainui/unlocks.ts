import { SktBase } from '#common/SktBase.ts'
import { Blocker, Label, marks, Node, Skeleton, Sprite, stage, tween } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { FunEnums } from '#enums/FunEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { ZOrder } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { FunPreviewModel } from '#modules/funPreview/FunPreviewModel.ts'
import type { MainUI } from '#src/MainUI.ts'
import { refreshBadges } from './badges.ts'
import { nodeOf, setOpened } from './entrances.ts'
import { UnlockReason } from './UnlockReason.ts'

type UnlockRow = Row<'FunctionUnlockDB'>

const FLIGHT_SECONDS = 1
const FLIGHT_BLOCKER = 'funIconFly'
/** What a victory brings up: gains, and offers that come only once. */
const VICTORY_POPUPS = [
  UIEnums.LVUP,
  UIEnums.EASYCRUSHING,
  UIEnums.GETITEMTIP,
  UIEnums.FIRSTCHARGE,
  UIEnums.CELEBRATIONSIGNIN,
] as const
/** The preview's name makes room for the line beneath it. */
const PREVIEW_NAME_Y = 10

const reasons: readonly number[] = Object.values(UnlockReason)
const features = () => Object.values(DBMgr.data.FunctionUnlockDB)

/** The entrance of a feature, if it is one that shows only once the feature is open. */
const hiddenEntrance = (row: UnlockRow) => (row.entranceDisplay === 0 ? nodeOf(row.entrance) : undefined)

/** What is open when the player comes is no news. */
export function initFunLock(screen: MainUI): void {
  for (const row of features()) {
    const entrance = hiddenEntrance(row)
    row.opened = SceneModel.funOpen(row.id) && !(entrance && row.id === Feature.ANNOUNCED_EACH_LOGIN)
    if (!entrance) continue
    setOpened(entrance, row.opened)
    marks(entrance).funId = row.id
  }
  screen._hangup.updateAtys()
}

/** Looks for features that are open since the last time. `level` is that of the hero who rose. */
export function checkFunOpen(screen: MainUI, reason: number, level?: number, silent = false): void {
  if (!silent) for (const id of screen.untoldFeatures.splice(0)) GuideMgr.trigger(GuideTrigger.FEATURE_OPENED, id)
  if (reasons.includes(reason)) {
    const heroLevel = reason === UnlockReason.HERO_LEVEL ? level : undefined
    for (const row of features()) {
      if (!row.opened && SceneModel.funOpen(row.id, false, heroLevel)) screen.funOpen(row, silent)
    }
  }
  screen.updateFcBtnActive()
  screen.updateNameView()
}

/** What else on the main screen depends on a feature. */
const refreshes: Partial<Record<number, (screen: MainUI) => void>> = {
  [Feature.EIGHT_DAY_SIGN_IN]: screen => {
    screen.refreshSiginEightBtn()
    screen.refeshQiriBtn()
  },
  [Feature.WORLD_BOSS_PREVIEW]: screen => screen._refreshWorldBossActivityStatus(),
  [Feature.WORLD_BOSS]: screen => screen._refreshWorldBossActivityStatus(),
  [Feature.SECRET_REALM]: screen => screen.refreshYiShouLaiXiBtn(),
  [Feature.NEW_HERO_EVENT]: screen => screen.isShowNewHeroActBtn(),
  [Feature.GUIXU]: screen => screen.refreshguxuRewardTip(),
  [Feature.WORLD_MAP]: screen => screen.updateWorldStrongholdTip(),
  [Feature.STRONGHOLDS]: screen => screen.updateWorldStrongholdTip(),
}

/** A feature has just opened. */
export function funOpen(screen: MainUI, row: UnlockRow, silent = false): void {
  row.opened = true
  refreshes[row.id]?.(screen)
  const concernsPreview = row.id === Feature.FEATURE_PREVIEW || row.id === Feature.DAILY_DUNGEONS
  if (concernsPreview || DBMgr.funPrewViewFunIds.includes(row.id)) screen.updateFunPreBtnView()
  if (silent || row.animationSwitch !== 1) {
    reveal(screen, row, silent)
    return
  }
  SceneModel.funopenshow = true
  // one at a time, since the popup of the second feature would close that of the first
  if (screen.announcements.push(row) === 1) announce(screen, row)
}

/** The popup closes all windows, so it waits for the end of a fight, of the popups that it brought, and of a story. */
function announce(screen: MainUI, row: UnlockRow): void {
  const openWhenFree = () => {
    const hasPopup = VICTORY_POPUPS.some(id => UIMgr.isShow(id) || UIMgr.loadingModule[id])
    if (SceneModel.isInFight() || hasPopup || PlotMgr.ploting) return
    screen.unschedule(openWhenFree)
    UIMgr.dispatch(UIEnums.FUNOPEN, 'FUNOPEN', row)
  }
  // Its file comes first: by the end of a slow load the player may be in the next fight. Without it the entrance just appears.
  ResMgr.loadPrefab(
    UIEnums.FUNOPEN,
    () => screen.valid && screen.schedule(openWhenFree),
    () => screen.valid && finishAnnouncement(screen, row),
  )
}

function reveal(screen: MainUI, row: UnlockRow, silent = false): void {
  const entrance = hiddenEntrance(row)
  if (entrance) setOpened(entrance, true)
  if (silent) screen.untoldFeatures.push(row.id)
  else GuideMgr.trigger(GuideTrigger.FEATURE_OPENED, row.id)
  screen.funOpenRed(row)
  screen._hangup.updateAtys()
}

/** Behind the popup, the view changes to the one in which the new entrance lies. */
export function functionOpen(screen: MainUI, { mainCity, path }: UnlockRow): void {
  if (mainCity !== 1) {
    screen._hangup.show()
    return
  }
  screen._hangup.hide()
  const target = nodeOf(path)
  if (target) screen.mainBgMoveTarget(target)
}

/** The popup has closed: a ball of light flies from the middle of the screen to the new entrance. */
export function funIconFly(screen: MainUI, row: UnlockRow): void {
  const target = nodeOf(row.path)
  if (!target) {
    finishAnnouncement(screen, row)
    return
  }
  const blocker = stage.canvas.add(new Node(FLIGHT_BLOCKER))
  blocker.resize(stage.width, stage.height)
  blocker.z = ZOrder.TOUCH_BLOCKER
  blocker.use(Blocker)
  const { x, y } = screen.node.toLocal(target.toWorld())
  const ball = screen.node.add(SktBase.create('effect/XGNKQ_GuangQiu', true, '', false))
  ball.angle = Tool.getTwoPointAngle(ball, { x, y })
  tween<Node>(ball)
    .to(FLIGHT_SECONDS, { x, y })
    .call(() => {
      ball.destroy()
      blocker.destroy()
      finishAnnouncement(screen, row)
    })
    .start()
}

function finishAnnouncement(screen: MainUI, row: UnlockRow): void {
  const { announcements } = screen
  if (announcements[0] === row) announcements.shift()
  const [next] = announcements
  SceneModel.funopenshow = next !== undefined
  reveal(screen, row)
  if (next) announce(screen, next)
}

/** The blocker hangs on the canvas, which outlives the main screen. */
export function endFlight(): void {
  stage.canvas.find(FLIGHT_BLOCKER)?.destroy()
}

/** The badge of a new feature invites the player until he has seen its window. */
export function funOpenRed({ id, redTipListSwitch }: UnlockRow): void {
  const window = FunEnums.funMapping.get(id)
  if (redTipListSwitch === 1 && window) {
    RedMgr.openred.add(window)
    for (const [badge, leadsTo] of RedMgr.funmapping) if (leadsTo === window) RedMgr.updateRed(badge)
  }
  RedMgr.checkFunOpenRed(id)
  refreshBadges()
}

/** The button shows the feature that opens next. */
export function updateFunPreBtnView({ btnFunPre: button }: MainUI): void {
  if (!SceneModel.funOpen(Feature.FEATURE_PREVIEW)) return
  const next = FunPreviewModel.getNextUnlockPreviewTb()
  const name = button.need('nameLbl', Label)
  name.text = next?.name ?? DBMgr.getLang(2107 /* 功能预告 */)
  name.node.y = next ? PREVIEW_NAME_Y : 0
  button.need('descLbl', Label).text = next?.entryConditions ?? ''
  ResMgr.loadSpriteFrame(
    'ui/funPreview',
    next?.entrance ?? 'icon_zhucheng_gongnenyugao',
    button.need('iconImg', Sprite),
  )
  const effect = button.need('effect', Skeleton)
  effect.node.active = Boolean(next?.entranceDx)
  if (next?.entranceDx)
    ResMgr.loadSpine(`effect/${next.entranceDx}`, effect, () => effect.setAnimation(0, 'wait', true))
}
