/*
 * Shows the camp's slots, where creatures wait or gather, and the bonuses they give. One request
 * fetches the stationed creatures and the total of gatherings, from which each slot is drawn as
 * locked, free, idle or working. A timer then counts the working slots down locally and redraws a
 * slot when its time is over. Taps open the creature selection, recall a creature or lead to the
 * home where it gathers.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { secondsUntil } from '#koru/utils/serverClock.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { fillRows } from '#utils/fillRows.ts'
import { int } from '#utils/num.ts'
import { art } from '../cards.ts'
import { showIdleFigure } from '../figures.ts'
import { aptitudeSum, kindOf } from '../rules.ts'
import { clockText, isMe, oreOf, showOre } from './looks.ts'
import type { CampSlotRecord } from './messages.ts'
import { campBonus, campThresholds, type Ore, yieldOf } from './rules.ts'

const FIGURE_X = { idle: 0, working: -190 }
const FIGURE_Y = -42
const ORES_PER_GROUP = 3

/** The three slots of the creatures that may gather, and what they add to the home's ores. */
export class CreaturGatherCamp extends UIBase {
  private readonly slots = this.need('slots').children
  private records: CampSlotRecord[] = []
  private totalCollectNum = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('CREATURIDLESELECTITEMHANDLE', this.updateView)
    this.tap('dk_common_menhei80', this.hide)
    for (const [index, slot] of this.slots.entries()) {
      // The figure takes the same tap as the add button, so an idle creature can be exchanged.
      for (const path of ['btnAdd', 'figure']) this.tap(slot.need(path), () => this.station(index))
      this.tapRequest(slot.need('working/btnRecall'), () => this.recall(index))
      this.tap(slot.need('working/btnGo'), () => this.go(index))
    }
    this.schedule(() => this.updateTimer(), 1)
    this.openOn('CREATURGATHERCAMP', this.updateView)
  }

  override flushData(): void {
    this.updateView()
  }

  updateView(): void {
    this.request(13702, {}, ({ robbedResultList, totalCollectNum }) => {
      this.records = robbedResultList ?? []
      this.totalCollectNum = totalCollectNum
      for (const index of this.slots.keys()) this.updateItem(index)
      this.updateAddtion()
    })
  }

  /**
   * Slots are matched by `point`, not by list position, so the order of the records doesn't matter
   * and a free slot has none.
   */
  private recordAt(index: number): CampSlotRecord | undefined {
    return this.records.find(({ point }) => point === index)
  }

  updateItem(index: number): void {
    const slot = this.slots[index]
    if (!slot) return
    // Gatherings still needed to open the slot: a threshold of 50 and a total of 30 leave 20, so
    // it is locked; from 50 on it is open.
    const missing = (campThresholds()[index] ?? 0) - this.totalCollectNum
    const isLocked = missing > 0
    const record = this.recordAt(index)
    const seconds = secondsUntil(record?.finishTime)
    // A time that has run out is cleared in the record, because the lines below, `station` and
    // `updateTimer` take a set `finishTime` as work in progress.
    if (record && seconds <= 0) record.finishTime = null
    // Looked up only for a running gathering in an open slot, so its presence decides between the
    // working and the idle look.
    const ore = record?.finishTime && !isLocked ? oreOf(record.oreId) : undefined

    slot.need('', Sprite).src = art(isLocked ? 'dk_xianpu_tiaomu2' : 'dk_xianpu_tiaomu')
    slot.need('lock').active = isLocked
    slot.need('lock/lb', Label).text = DBMgr.getLang(1710 /* 再采集…次后解锁 */, missing)
    slot.need('btnAdd').active = !isLocked && !record
    slot.need('working').active = !!ore
    slot.need('figure').active = !!record
    if (ore) showOre(slot.need('working/ore'), ore)
    if (record) showStationed(slot.need('figure'), record.creatur, !!ore)
    this.showSeconds(index, seconds)
  }

  /**
   * The slot nodes are numbered from 0, as `point` is, so either can be passed as the index.
   */
  private showSeconds(index: number, seconds: number): void {
    this.need(`slots/slot${index}/working/timeLbl`, Label).text = clockText(seconds)
  }

  updateTimer(): void {
    for (const record of this.records.filter(({ finishTime }) => finishTime)) {
      const seconds = secondsUntil(record.finishTime)
      this.showSeconds(record.point, seconds)
      if (seconds > 0) continue
      // Cleared before the redraw; this also takes the record out of the next tick's filter, so
      // the end is handled once.
      record.finishTime = null
      this.updateItem(record.point)
    }
  }

  private station(upPos: number): void {
    const record = this.recordAt(upPos)
    if (record?.finishTime) return
    // `oldCreaturId` is sent along only when an idle creature is to be replaced.
    const place = { upPos, ...(record && { oldCreaturId: record.creatur.id }) }
    UIMgr.dispatch(UIEnums.CREATURIDLESELECT, 'CREATURIDLESELECT', place)
  }

  private recall(index: number): void {
    const { creatur, oreUserId } = this.recordAt(index) ?? {}
    if (!creatur) return
    this.request(13709, { creaturId: creatur.id }, () => {
      this.updateView()
      if (oreUserId && isMe(oreUserId)) MsgMgr.emit('CREATURGATHERSBMAP', oreUserId)
    })
  }

  private go(index: number): void {
    const home = this.recordAt(index)?.oreUserId
    if (home && !isMe(home)) MsgMgr.emit('CREATURGATHERSBMAP', home)
    this.hide()
  }

  updateAddtion(): void {
    const hasCreatures = this.records.length > 0
    this.need('noBonus').active = !hasCreatures
    this.need('bonuses/probability').active = hasCreatures
    // The output panel also depends on the setting: at 0 or less it stays hidden even when
    // creatures are stationed.
    this.need('bonuses/output').active = hasCreatures && int(DBMgr.setting('PARADISE_OUTPUT_UP')) > 0
    this.updateAdditionView(this.need('bonuses/probability'), 'PROBABILITY')
    this.updateAdditionView(this.need('bonuses/output'), 'OUTPUT')
  }

  updateAdditionView(panel: Node, bonus: 'PROBABILITY' | 'OUTPUT'): void {
    const stationed = this.records.map(({ creatur }) => creatur)
    // Each group once, in rising order: 3, 1, 3 becomes 1, 3. The comparison is numeric, since a
    // plain sort would put 10 before 2.
    const groups = [...new Set(stationed.map(({ creaturGroup }) => creaturGroup))].sort((one, other) => one - other)
    fillRows(panel.need('rows'), groups, (row, group) => {
      row.need('valueLbl', Label).text = `${campBonus(bonus, stationed, group)}%`
      fillRows(row.need('icons'), this.getCollectingDataByGroup(group), (icon, ore) => {
        ItemView.in(icon).id = yieldOf(ore)[0]
      })
    })
  }

  getCollectingDataByGroup(group: number): Ore[] {
    // Only ores of level 1 are shown for a group, at most three; a group without an entry gives an
    // empty list.
    return (DBMgr.creaturCollectingMap[group] ?? []).filter(({ level }) => level === 1).slice(0, ORES_PER_GROUP)
  }
}

function showStationed(figure: Node, creature: CreaturRecord, isWorking: boolean): void {
  const kind = kindOf(creature)
  figure.x = isWorking ? FIGURE_X.working : FIGURE_X.idle
  // The kind's own offset is added to the common height; an unknown kind stays at -42.
  figure.need('spine').y = FIGURE_Y + (kind?.deviation_1[1] ?? 0)
  showIdleFigure(figure.need('spine', Skeleton), kind)
  figure.need('zzLbl', Label).text = aptitudeSum(creature)
}
