/*
 * Shows one home's five ore points and keeps them in step with the server. enterSbHome is the way
 * into a home: it notes the owner in masterUid, sends 13700 and lets updateView hand the records
 * to the lanes. A visited home is asked for at once, the player's own only after 13708 has been
 * answered. The one-second tick moves the clocks and polls by entering the same home again. Since
 * answers can arrive late, callbacks go through whileHere, which compares the owner they were made
 * for with masterUid.
 */
import { LongPress } from '#common/press.ts'
import { Label, RichText } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { askFor, currentReason, Reason } from '#koru/net/reasons.ts'
import { holdDuringRequest, lockDuringRequest } from '#koru/ui/locks.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { moveToLeftEdge } from '../longScreen.ts'
import { isMe, oreOf } from './looks.ts'
import { type HomeRecord, type OreMap, RefreshWarning } from './messages.ts'
import { OreLane } from './OreLane.ts'
import { POINTS, yieldOf } from './rules.ts'

const POLL_SECONDS = 5
/** From this level on, a refresh warns that the ore would be lost. */
const ADVANCED_LEVEL = 4

/** One home with its five ore points: the player's own, or one that he visits. */
export class CreaturGatherMap extends UIBase {
  /**
   * The order matters: the lane at index 0 is point 1, and updateGatherRes looks ores up by index
   * + 1.
   */
  private readonly lanes = POINTS.map(point => this.need(`lane${point}`, OreLane))
  /**
   * Whose home is shown. Late answers are measured against it, so it has to change before a new
   * load is built.
   */
  private masterUid = 0
  /** The points as they were last drawn. */
  private drawn: OreMap | undefined
  /**
   * Recomputed by updateGatherRes and read when the refresh button is tapped, so the warning
   * matches the ores last drawn.
   */
  private hasAdvancedRes = false
  private secondsSincePoll = 0

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('CREATURGATHERMAP', uId => {
      this.masterUid = uId
    })
    this.hear('CREATURGATHERSBMAP', this.enterSbHome)
    this.hear('CREATURGATHERMAPRES', this.refreshSucess)
    // The event carries an owner's id. The arrow function drops it, so the default applies and the
    // player's own home is entered.
    this.hear('CREATURIDLESELECTITEMHANDLE', () => this.enterSbHome())
    this.tap('title/btn_common_back', () => (this.isMyHome ? this.hide() : this.enterSbHome()))
    this.tap('other/btnHome', () => this.enterSbHome())
    this.tap('btnExplore', () => UIMgr.show(UIEnums.CREATURGATHEREXPLORE))
    this.tap('own/btnRecord', () => UIMgr.show(UIEnums.CREATURGATHERRECORD))
    this.tap('own/btnCamp', () => UIMgr.dispatch(UIEnums.CREATURGATHERCAMP, 'CREATURGATHERCAMP', ''))
    this.tap('own/btnRefresh', () => {
      const state = this.hasAdvancedRes ? RefreshWarning.RICH_ORES : RefreshWarning.NONE
      UIMgr.dispatch(UIEnums.CREATURREFRESHTIP, 'CREATURREFRESHTIP', { state })
    })
    for (const lane of this.lanes) {
      lane.point.use(LongPress, { seconds: 1, onPress: () => explainOre(lane), onTap: () => this.openPoint(lane) })
    }
  }

  override onLoad(): void {
    RedMgr.bindRed(RedMgr.CREATURGATHEREMPTY, this.need('own/btnCamp/red'), this.uiname)
    moveToLeftEdge(this.need('title'))
    this.schedule(() => this.tick(), 1)
  }

  override start(): void {
    this.enterSbHome()
  }

  override flushData(): void {
    this.enterSbHome(this.masterUid)
  }

  private get isMyHome(): boolean {
    return isMe(this.masterUid)
  }

  /**
   * Also serves as the reload of the current home: with an unchanged uId nothing is cleared, so a
   * poll doesn't blank the points while it waits.
   */
  enterSbHome(uId = UserModel.instance.uId): void {
    if (uId !== this.masterUid) this.forgetHome()
    this.masterUid = uId
    this.need('own').active = this.isMyHome
    this.need('other').active = !this.isMyHome
    // Guarded twice: the outer check runs when the load starts, which may be after 13708, and the
    // inner one when the answer to 13700 arrives.
    const load = this.whileHere(() => Http.send(13700, { uId }, this.whileHere(this.updateView)))
    if (!this.isMyHome) return void load()
    // Read before the request goes out, so that the load inside the callback runs under the reason
    // that this call began with.
    const reason = currentReason()
    Http.insist(13708, {}, ({ itemMap, shareResult }) => {
      if (itemMap && Object.keys(itemMap).length) TipMgr.modifyRewardDataTip(itemMap, shareResult)
      holdDuringRequest(this, () => askFor(reason, load))
    })
  }

  /** Wraps a callback so that it is skipped if the map has closed or shows another home by then. */
  private whileHere<A extends unknown[]>(draw: (this: this, ...values: A) => void): (...values: A) => void {
    // Taken when the wrapper is made, not when it runs. A home that was left and entered again
    // counts as the same one.
    const { masterUid } = this
    return this.whileOpen((...values) => masterUid === this.masterUid && draw.apply(this, values))
  }

  /**
   * Empties the lanes at once, so the last home's ores don't stand under the new owner while the
   * answer is awaited.
   */
  private forgetHome(): void {
    this.updateGatherRes({})
    this.updateResState()
    // Has to come last, since updateGatherRes stores its argument here. Undefined makes hasChange
    // accept the next map even if it is empty.
    this.drawn = undefined
  }

  updateView({ oreMap, freeNum, totalNum, extraNum, userName }: HomeRecord): void {
    if (this.isMyHome) {
      this.need('own/countLbl', Label).text = DBMgr.getLang(1726 /* 空闲灵兽：…… */, freeNum, totalNum)
      this.need('own/extraLbl', Label).text = extraNum
    } else this.need('other/ownerLbl', RichText).text = DBMgr.getLang(1896 /* …的仙圃 */, RichText.escape(userName))
    // Labels are always renewed, but unchanged points are left alone: drawing them again would put
    // each ore back at its realDistance and restart its pull. A missing map clears the lanes.
    if (oreMap && !this.hasChange(oreMap)) return
    this.updateGatherRes(oreMap ?? {})
    // Must follow updateGatherRes, because showPuller reads the record and the ore's place that
    // showOre has just set.
    this.updateResState()
  }

  hasChange(oreMap: OreMap): boolean {
    const { drawn } = this
    if (!drawn) return true
    return Object.entries(oreMap).some(([point, { collectUId, oreId }]) => {
      const old = drawn[point]
      return !old || old.collectUId !== collectUId || old.oreId !== oreId
    })
  }

  updateGatherRes(oreMap: OreMap): void {
    this.drawn = oreMap
    for (const [index, lane] of this.lanes.entries()) lane.showOre(oreMap[index + 1])
    // An empty point counts as level 0. Levels 2, 3 and 4 give true, levels 1, 2 and 3 give false.
    this.hasAdvancedRes = this.lanes.some(({ record }) => (oreOf(record?.oreId)?.level ?? 0) >= ADVANCED_LEVEL)
  }

  updateResState(): void {
    for (const lane of this.lanes) lane.showPuller(this.masterUid)
  }

  refreshSucess(): void {
    // Bound to the current home before sending, so new ores that arrive after a move to another
    // home aren't drawn there.
    const redraw = this.whileHere(this.updateGatherRes)
    Http.send(13701, {}, ({ oreMap }) => redraw(oreMap ?? {}))
  }

  /** The next one waits until this one is answered, or lost for good. */
  private readonly poll = (): void => askFor(Reason.REFRESH, () => this.enterSbHome(this.masterUid))

  private tick(): void {
    // Runs 1, 2, 3, 4, 0, so every fifth tick polls.
    this.secondsSincePoll = (this.secondsSincePoll + 1) % POLL_SECONDS
    // With filter every lane counts down. Stopping at the first ended lane would leave the later
    // clocks standing for this tick. A lane reports its end once, which brings one early poll.
    const ended = this.lanes.filter(lane => lane.countDown())
    if (this.secondsSincePoll === 0 || ended.length) lockDuringRequest(this, this.poll)
  }

  private openPoint({ record: itemData }: OreLane): void {
    if (!itemData) return
    const { collectUId } = itemData
    // If player 1 visits player 2, a point held by 3 only gives the tip; one that is free or held
    // by 1 or 2 opens its details.
    const isThirdPlayers = !this.isMyHome && collectUId && !isMe(collectUId) && collectUId !== this.masterUid
    if (isThirdPlayers) TipMgr.langTip(1709 /* 其他访客正在采集，不… */)
    else UIMgr.dispatch(UIEnums.CREATURGATHERINFOS, 'CREATURGATHERINFOS', { uid: this.masterUid, itemData })
  }
}

function explainOre({ record }: OreLane): void {
  const ore = oreOf(record?.oreId)
  if (ore) TipMgr.itemTip(yieldOf(ore)[0])
}
