/*
 * Shows one dungeon at a time and lets the player sweep its highest cleared stage or take on the
 * next one. The server's records lie in the static `data`, which outlives the window and is read
 * by the list cells too. Opening, flushing and a crush ask for all records anew, whereas the reply
 * to a sweep replaces just the record of its own dungeon. Either way updateView then redraws the
 * window from `data` and the static `tab`, so both must be set before it runs.
 */
import { Button, Label, type Node, RichText, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { PassTemplate, SWORD_POOL } from '#modules/activity/PassTemplate.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { nameText } from '#utils/nameText.ts'
import { showImage } from '#utils/showImage.ts'
import { challengeStage, crushStage, sweepDungeon } from './requests.ts'
import {
  type Dungeon,
  type DungeonRecord,
  type DungeonRecords,
  type DungeonStage,
  mayCrush,
  nextStageId,
  recordOf,
  storeyNeededText,
  storeysShort,
  sweepLimits,
} from './rules.ts'

/**
 * The pass belongs to one dungeon: its button shows on that tab alone, and that tab's red dot also
 * reports news of the pass.
 */
const PASS = { group: 0, template: PassTemplate.SWORD_POOL, dungeon: SWORD_POOL }
/** Free sweeps come first: who reopens the window before the reply must not pay for the next one unawares. */
const sweepLock = {}
/**
 * Says how `typeUnlocking` wants `parameterUnlocking` read: as a player level or as a checkpoint
 * id.
 */
const Unlocking = { LEVEL: 1, CHECKPOINT: 2 } as const

const stageOf = (id: number): DungeonStage | undefined => DBMgr.data.CopyEverydayCheckpointsDB[id]

/** The daily dungeons: a tab for each, its ladder of stages, and its sweeps. */
export class DailyCopy extends UIBase {
  /**
   * Undefined until the first reply; till then recordOf supplies zeros, so a dungeon looks as if
   * nothing were cleared or swept.
   */
  static data: DungeonRecords | undefined
  /** The dungeon that is shown; it is kept between openings. */
  static tab = 1

  private readonly list = this.need('scrollView', UIScrollView)
  /**
   * `dungeon()` is asked at the moment of the tap, not when the handler is bound.
   */
  private readonly tabs = new BoundRows<Dungeon>(this.need('menu'), (tab, dungeon) =>
    this.tap(tab, () => this.menuHandler(dungeon())),
  )
  private readonly pass = SceneModel.getWarOrderConfig(PASS.group, PASS.template)
  /**
   * Set when a crush request fails. From then on the button offers an ordinary fight, until the
   * player picks another tab.
   */
  private hasCrushFailed = false
  /**
   * The stage that the list was last moved to, against which leadToStage decides whether to move
   * it again.
   */
  private stageInView: DungeonStage | undefined

  override init(): void {
    this.popup = Entrance.POP
    // the close button hides the window by itself
    this.tap('pulic_btn_close', this.goBack)
    this.tap('dk_common_menhei80', this.goBack)
    this.tap('dk_common_menhei80', this.hide)
    for (const button of ['saodang', 'saodang1']) {
      this.tapRequest(`body/${button}`, this.saodangHandler, sweepLock)
    }
    this.tapRequest('body/btn_common_yellow', this.fightHandler)
  }

  override jump(dungeon: number): void {
    // An unknown id leaves the tab as it was. The tab is chosen before the window is drawn or
    // shown, since both read it.
    if (DBMgr.data.CopyEverydayDB[dungeon]) DailyCopy.tab = dungeon
    if (this.isShow) this.updateView()
    else this.show()
  }

  override start(): void {
    this.setUpPass()
    this.rqstMain()
  }

  /** The pass leads here, and closing this window leads back to it. */
  private goBack(): void {
    SceneModel.showJumpPreUI(UIEnums.DAILYCOPY)
  }

  override hide(): void {
    RedMgr.updateRed(RedMgr.LILIAN)
    super.hide()
  }

  private get dungeon(): Dungeon {
    // The assertion holds while `tab` names a row: jump looks the id up first, and menuHandler
    // takes it from a row.
    return DBMgr.data.CopyEverydayDB[DailyCopy.tab]!
  }

  private get record(): DungeonRecord {
    return recordOf(DailyCopy.data, DailyCopy.tab)
  }

  private get _freeNumTotal(): number {
    return sweepLimits(DailyCopy.data, this.dungeon).free
  }

  private get _useNumTotal(): number {
    return sweepLimits(DailyCopy.data, this.dungeon).paid
  }

  private get sweepsLeft() {
    const { freeFrequency, payFrequency } = this.record
    // `free` may fall below 0, as with 3 used of 2, so callers compare it with 0 and don't test it
    // for truth. `paid` is shown even when none is left and stops at 0.
    return { free: this._freeNumTotal - freeFrequency, paid: Math.max(0, this._useNumTotal - payFrequency) }
  }

  private get nextStageId(): number {
    return nextStageId(this.dungeon, this.record.maxCheckpointId)
  }

  private setUpPass(): void {
    const { pass } = this
    // Without a pass nothing is bound here, and updateView keeps the button hidden.
    if (!pass) return
    this.need('body/zhanlingBtn/lab', Label).text = nameText(pass.name)
    RedMgr.bindAtyRed(pass.id, this.need('body/zhanlingBtn/red'), UIEnums.DAILYCOPY)
    this.tap('body/zhanlingBtn', () => {
      UIMgr.dispatch(UIEnums.ACTIVITYTEMPLATE, 'ACTIVITYTEMPLATE', pass.id)
      this.hide()
    })
  }

  override flushData(): void {
    this.rqstMain()
  }

  private rqstMain(): void {
    Http.send(10114, {}, reply => {
      // The records are kept even if the window has closed in the meantime; only the drawing needs
      // it alive.
      DailyCopy.data = reply
      if (this.valid) this.updateView()
    })
  }

  isCanCrush(): boolean {
    // After the last stage nextStageId is 0. The highest cleared stage is judged instead, so the
    // button, though disabled, still gets its label from a real stage.
    const stage = stageOf(this.nextStageId || this.record.maxCheckpointId)
    return !this.hasCrushFailed && !!stage && mayCrush(stage, AttMgr.totalFight, SceneModel.getOpenSeverDay())
  }

  private updateView(): void {
    const stages = DBMgr.copyEverydays[DailyCopy.tab] ?? []
    this.need('body').active = true
    // The tabs are filled at each update because their selection, locks and red dots depend on
    // `tab` and `data`.
    this.tabs.fill(Object.values(DBMgr.data.CopyEverydayDB), showTab)
    this.showPlace(stages[0])
    this.list.setDataList(stages)
    this.leadToStage(stages)
    this.showSweeps()
    this._refreshChallengeBtnState()
    this.need('body/zhanlingBtn').active = !!this.pass && DailyCopy.tab === PASS.dungeon
  }

  /** Brings the last cleared stage into view once: the player may scroll on. */
  private leadToStage(stages: readonly DungeonStage[]): void {
    // With nothing cleared findIndex gives -1, which becomes 0, the top of the ladder.
    const place = Math.max(
      0,
      stages.findIndex(({ id }) => id === this.record.maxCheckpointId),
    )
    // A redraw after a sweep finds the same stage and leaves the list where it is. Another tab or
    // a newly cleared stage gives a different row, and the list moves.
    if (stages[place] === this.stageInView) return
    this.stageInView = stages[place]
    this.list.moveTo(place)
  }

  private showPlace(stage: DungeonStage | undefined): void {
    // The first monster in the formation of the dungeon's first stage is the figure shown. If the
    // stage or its role row is missing, the figure stays unchanged.
    const keeper = DBMgr.data.RoleDB[stage?.MonsterinFormation[0]?.[0] ?? 0]
    this.need('body/desc', RichText).text = this.dungeon.desc
    this.need('body/name', Label).text = this.dungeon.name
    if (stage) showImage(this.need('body/place', Sprite), `others/lilian_${stage.sceneImage}`)
    if (keeper) this.need('body/keeper', Skeleton).src = `role/${keeper.actorID}`
  }

  private showSweeps(): void {
    const canSweep = this.record.maxCheckpointId > 0
    const { free, paid } = this.sweepsLeft
    const [item = 0, count = 0] = this.dungeon.consume[0] ?? []
    const [attempts, paidButton] = [this.need('body/lb_1', Label), this.need('body/saodang1')]
    // Once a stage is cleared exactly one of the two sweep buttons shows: with 1 free sweep left
    // the free one, with 0 or fewer the paid one.
    this.need('body/saodang').active = canSweep && free > 0
    paidButton.active = canSweep && free <= 0
    attempts.node.active = canSweep
    attempts.text =
      free > 0 ? DBMgr.getLang(1229 /* 今日免费：…次 */, free) : DBMgr.getLang(1230 /* 今日可购买：…次 */, paid)
    // With no paid sweeps left the button stays visible but can't be pressed, and its price is
    // hidden.
    paidButton.need('', Button).interactable = paid > 0
    paidButton.need('layout/icon').active = paidButton.need('layout/num').active = paid > 0
    paidButton.need('layout/icon', Sprite).src = `icon/${DBMgr.data.itemsDB[item]?.icon}_xiao`
    paidButton.need('layout/num', Label).text = DailyCopy.data?.payConsumeFreeCopy ? '0' : count
  }

  private _refreshChallengeBtnState(): void {
    const button = this.need('body/btn_common_yellow', Button)
    button.interactable = this.nextStageId > 0
    button.need('lb_2', Label).text = this.isCanCrush()
      ? DBMgr.getLang(1577 /* 碾压 */)
      : DBMgr.getLang(1528 /* 挑战 */)
  }

  private menuHandler(dungeon: Dungeon): void {
    // mayEnter shows tips when it refuses, so a tap on the tab already open is sorted out before
    // it is asked.
    if (dungeon.id === DailyCopy.tab || !mayEnter(dungeon)) return
    DailyCopy.tab = dungeon.id
    // The failure concerned the dungeon that is being left, so the new one may offer a crush
    // again.
    this.hasCrushFailed = false
    this.updateView()
  }

  private saodangHandler(): void {
    const { dungeon } = this
    const { free, paid } = this.sweepsLeft
    // A function, so that the items are checked only when no free sweep is left and a paid one is.
    const canPay = () => !!DailyCopy.data?.payConsumeFreeCopy || TipMgr.checkItems(dungeon.consume)
    if (free <= 0 && (paid <= 0 || !canPay())) return
    sweepDungeon(dungeon, free > 0, record => {
      const { data } = DailyCopy
      // Only this dungeon's record is replaced. The map may be null, which spreads to nothing, so
      // the first record needs no special case.
      if (data) data.copyDailyMap = { ...data.copyDailyMap, [record.id]: record }
      if (this.valid) this.updateView()
    })
  }

  private fightHandler(): void {
    if (!this.nextStageId) return
    const stage = stageOf(this.nextStageId)
    // An id without a row means that the ladder names a next stage which the table doesn't hold.
    if (!stage) TipMgr.langTip(1232 /* 后续关卡尚未开放 */)
    else if (storeysShort(stage, UserModel.instance.maxGuiXuStorey)) TipMgr.showTip(storeyNeededText(stage))
    else this.realEnter(stage)
  }

  private realEnter(stage: DungeonStage): void {
    // A crush leaves the window open and reports back to afterCrush; a fight hides the window once
    // it has been ordered.
    if (this.isCanCrush()) crushStage(stage.copyEverydayId, this.whileOpen(this.afterCrush))
    else challengeStage(stage, this.whileOpen(this.hide))
  }

  private afterCrush(isCleared: boolean): void {
    // The record in a crush reply isn't stored here, so the records are asked for again whether it
    // succeeded or not.
    this.hasCrushFailed = !isCleared
    this.rqstMain()
  }
}

function showTab(tab: Node, dungeon: Dungeon): void {
  const { id, explain, icon, parameterUnlocking } = dungeon
  const isOpen = SceneModel.funOpen(parameterUnlocking)
  const picture = tab.need('icon', Sprite)
  picture.src = `ui/DailyCopy#${icon}`
  picture.grey = !isOpen
  tab.need('lb', Label).text = explain
  tab.need('selected').active = id === DailyCopy.tab
  tab.need('lock').active = !isOpen
  tab.need('lock/lb', Label).text = DBMgr.data.FunctionUnlockDB[parameterUnlocking]?.clew ?? ''
  tab.need('red').active = isOpen && hasNews(dungeon)
}

function hasNews(dungeon: Dungeon): boolean {
  // Reads the map itself, as recordOf would turn a missing record into zeros. A dungeon without
  // any record counts as news, one whose record has no cleared stage doesn't.
  const record = DailyCopy.data?.copyDailyMap?.[dungeon.id]
  if (!record || (dungeon.id === PASS.dungeon && RedMgr.isRed(RedMgr.SHENGBINGWARORDERRED))) return true
  // With 2 free sweeps allowed, 1 used lights the dot and 2 used puts it out.
  return record.maxCheckpointId > 0 && record.freeFrequency < sweepLimits(DailyCopy.data, dungeon).free
}

/** Tells the player what a dungeon still asks for. */
function mayEnter({ parameterUnlocking: wanted, typeUnlocking }: Dungeon): boolean {
  const user = UserModel.instance
  // Whether the function is open is settled first; level and checkpoint are compared only after
  // that.
  if (!SceneModel.funOpen(wanted, true)) return false
  if (typeUnlocking === Unlocking.LEVEL && user.userLv < wanted) TipMgr.langTip(1228 /* 达到…级后可购买 */, wanted)
  else if (typeUnlocking === Unlocking.CHECKPOINT && user.maxCheckpointId < wanted)
    TipMgr.langTip(1227 /* 通关…后开启 */, nameOf(wanted))
  else return true
  return false
}

function nameOf(checkpoint: number): string {
  const chapter = DBMgr.data.ThreadCheckpointsDB[checkpoint]?.chapterId
  // Numbers a checkpoint by its place within its chapter: if chapter 3 holds 301, 302 and 303 in
  // that order, 302 becomes "3-2".
  const ofChapter = DBMgr.checkpointIds.filter(id => DBMgr.data.ThreadCheckpointsDB[id]?.chapterId === chapter)
  return `${chapter}-${ofChapter.indexOf(checkpoint) + 1}`
}

// The statics outlive the window, so one login's records and tab would otherwise show up in the
// next.
onReturnToLogin(() => Object.assign(DailyCopy, { data: undefined, tab: 1 }))
