/*
 * Lets the player fill the hero slots of a task and start it. The `PAIQIANDETAILS` event brings
 * the task, and `updateView` has to store its mission before the other handlers can work. From
 * then on a change of the team goes through `setChosen`, which redraws the slots and conditions
 * and then rebuilds the candidates; a change of filter rebuilds the candidates alone. After the
 * checks in `okHandler` the start is requested, and its answer is passed on as `TASKDISPATCH`
 * before the window closes.
 */
import { Label, type Node, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { rowsOf } from '#modules/tips/cards.ts'
import { GameTool } from '#utils/GameTool.ts'
import { int } from '#utils/num.ts'
import { HeroFilter } from './HeroFilter.ts'
import { PaiqianModel } from './PaiqianModel.ts'
import {
  type Condition,
  ConditionKind,
  chooseHeroes,
  conditionsOf,
  type DispatchTaskRecord,
  isMet,
  missionOf,
} from './rules.ts'

declare module '#types' {
  interface Events {
    /** `exclude` are the heroes who are away on other tasks. */
    PAIQIANDETAILS: [task: DispatchTaskRecord & { exclude: number[] }]
  }
}

const LARGE_STARS = 2
const ONE_KEY_READY = { color: '#FFF0E3', outline: '#BF513F' }
const ONE_KEY_GREY = { color: '#ffffff', outline: '#565857' }

/** Where the player chooses the heroes for one dispatch task, and sends them off. */
export class PaiQianDetails extends UIBase {
  private readonly slots = this.need('panel/slots').children
  private readonly candidateList = this.need('panel/scrollView/view/content')
  private readonly filter = this.need('panel/filter', HeroFilter)
  private taskId = 0
  /**
   * Unset until `updateView` has accepted a task, although the type does not say so.
   */
  private mission!: Row<'TaskDispatchDB'>
  private busy: number[] = []
  /** In slot order. */
  private chosen: HeroRecord[] = []
  /**
   * In the order shown, since a tapped cell is matched to its hero by index.
   */
  private candidates: HeroRecord[] = []
  /**
   * Cells that already have their tap handler. Without it a cell met again in a later redraw would
   * be bound once more.
   */
  private readonly boundCandidates = new WeakSet<Node>()

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('PAIQIANDETAILS', this.updateView)
    for (const [index, slot] of this.slots.entries()) this.tap(slot, () => this.headHandler(index))
    this.tap('panel/filter/mero', this.meroHandler)
    this.tap('panel/btn_one', this.oneHandler)
    this.tapRequest('panel/btn_ok', this.okHandler)
    this.filter.onChange = () => this.updateHeros()
  }

  updateView(task: DispatchTaskRecord & { exclude: number[] }): boolean {
    const mission = missionOf(task)
    // Leaves before a field is changed, so a task without a row does not mix with the one shown
    // before.
    if (!mission) return false
    this.taskId = task.id
    this.mission = mission
    this.busy = [...task.exclude]
    // A quantity of 3 leaves the slots 0 to 2 visible.
    for (const [index, slot] of this.slots.entries()) slot.active = index < mission.quantity
    this.need('panel/noConditions').active = mission.type.length === 0
    GameTool.updateItems(this.need('panel/rewards'), mission.rewardClearId)
    this.need('panel/duration/lb', Label).text = DateUtil.secondsFormat(mission.time)
    this.shrink()
    // Comes last because the redraw it sets off reads `mission` and `busy`.
    this.setChosen([])
    return true
  }

  private setChosen(heroes: HeroRecord[]): void {
    this.chosen = heroes
    this.updateUpHero()
    this.updateHeros()
  }

  updateHeros(): void {
    // A hero can be offered if he is neither away on another task nor already in a slot here.
    const taken = new Set([...this.busy, ...this.chosen.map(({ roleId }) => roleId)])
    this.candidates = Object.values(UserModel.instance.info.heroMap)
      .filter(({ roleId }) => {
        const role = DBMgr.data.RoleDB[roleId]
        return role && !taken.has(roleId) && this.filter.passes(role)
      })
      .sort(this.heroSort)
    for (const [index, cell] of rowsOf(this.candidateList, this.candidates.length).entries()) {
      showHero(cell, this.candidates[index]!)
      // The handler holds the index and not the hero. `heroHandler` looks the hero up in the
      // current candidates, so a cell bound once still works after the list has changed.
      if (!this.boundCandidates.has(cell)) this.tap(cell, () => this.heroHandler(index))
      this.boundCandidates.add(cell)
    }
    this.need('panel/noHeroes').active = this.candidates.length === 0
  }

  /**
   * Best first. `chooseHeroes` relies on this order, as it reverses the list to start with the
   * humblest.
   */
  heroSort(a: HeroRecord, b: HeroRecord): number {
    return sortKey(b) - sortKey(a)
  }

  heroHandler(index: number): void {
    const hero = this.candidates[index]
    if (this.chosen.length >= this.mission.quantity) TipMgr.langTip(1132 /* 上阵位置已满 */)
    else if (hero) this.setChosen([...this.chosen, hero])
  }

  /**
   * Taps on an empty slot do nothing. Removing a hero moves the later ones up: from A, B, C a tap
   * on slot 0 leaves B, C in slots 0 and 1.
   */
  headHandler(slot: number): void {
    if (slot < this.chosen.length) this.setChosen(this.chosen.toSpliced(slot, 1))
  }

  updateUpHero(): void {
    for (const [index, slot] of this.slots.entries()) {
      const hero = this.chosen[index]
      slot.need('hero').active = hero !== undefined
      slot.need('add').active = !hero
      if (hero) showHero(slot.need('hero'), hero)
    }
    // The ticks depend on the chosen heroes, so the conditions are redrawn with every change of
    // the team.
    const conditions = conditionsOf(this.mission)
    for (const [index, row] of rowsOf(this.need('panel/conditions'), conditions.length).entries()) {
      showCondition(row, conditions[index]!, this.chosen)
    }
    // Grey as soon as one hero is chosen, which matches `oneHandler`: it fills an empty team and
    // never completes one begun by hand.
    const isGrey = this.chosen.length > 0
    const { color, outline } = isGrey ? ONE_KEY_GREY : ONE_KEY_READY
    this.need('panel/btn_one', Sprite).grey = isGrey
    this.need('panel/btn_one/lb').color = color
    this.need('panel/btn_one/lb', Label).outline = outline
  }

  btnHandler(index: number): void {
    this.filter.choose(index)
  }

  meroHandler(): void {
    this.filter.isExpanded = !this.filter.isExpanded
  }

  shrink(): void {
    this.filter.isExpanded = false
  }

  /**
   * Chooses from the candidates on show, so an active filter also limits the automatic choice. If
   * those heroes cannot meet all conditions, the ones who meet some of them are still placed.
   */
  oneHandler(): void {
    if (!this.chosen.length) this.setChosen(chooseHeroes(this.mission, this.candidates))
  }

  okHandler(): void {
    const conditions = conditionsOf(this.mission)
    const [item, count] = this.mission.consume
    // Counts against the conditions, not the slots: with two conditions and three slots, two
    // heroes are enough. A single hero who meets both conditions is still turned away here.
    if (this.chosen.length < conditions.length) TipMgr.langTip(1133 /* 派遣的英雄人数不足 */)
    else if (!conditions.every(condition => isMet(condition, this.chosen))) TipMgr.langTip(1140 /* 还有条件没有满足 */)
    else if (TipMgr.checkItem(item, int(count))) this.depart()
  }

  /**
   * `TASKDISPATCH` is emitted outside `whileOpen`, so the board hears of the start whatever has
   * become of this window.
   */
  private depart(): void {
    const close = this.whileOpen(this.hide)
    PaiqianModel.start(
      this.taskId,
      this.chosen.map(({ roleId }) => roleId),
      started => {
        MsgMgr.emit('TASKDISPATCH', started)
        close()
      },
    )
  }
}

/** Stars weigh most, then the quality. */
function sortKey({ roleId, starLv }: HeroRecord): number {
  // A hero with 3 stars, quality 4 and occupation 2 gets 3402 and stands before one with 2 stars,
  // quality 5 and occupation 6, who gets 2506. Stars decide first as long as quality stays below
  // 10 and occupation below 100. Without a row the stars alone count.
  const { occupation = 0, quality = 0 } = DBMgr.data.RoleDB[roleId] ?? {}
  return occupation + 1000 * starLv + 100 * quality
}

function showHero(cell: Node, { roleId, starLv }: HeroRecord): void {
  const role = DBMgr.row('RoleDB', roleId)
  // Without a row the cell keeps what it showed before.
  if (!role) return
  cell.need('', Sprite).src = `ui/public#quality0${role.quality}`
  cell.need('head', Sprite).src = `icon/${role.icon}`
  cell.need('race', Sprite).src = `ui/public#${SceneModel.zis[role.racialType]}`
  cell.need('job', Sprite).src = `ui/public#${SceneModel.jobs[role.occupation]}`
  GameTool.heroStar(cell.need('stars'), starLv, LARGE_STARS)
}

function showCondition(row: Node, condition: Condition, chosen: readonly HeroRecord[]): void {
  const { kind, wanted } = condition
  const byStars = kind === ConditionKind.STARS
  // Kinds other than stars and occupation are taken for races, as `meets` does when it checks
  // them.
  const emblem = kind === ConditionKind.OCCUPATION ? SceneModel.jobs[wanted] : `dk_common_zhongzu${wanted}`
  row.need('icon', Sprite).src = `ui/public#${byStars ? 'img_common_starda' : emblem}`
  row.need('num', Label).text = byStars ? wanted : ''
  // One hero who meets the condition is enough for the tick, and the same hero can tick several
  // rows.
  row.need('tick').active = isMet(condition, chosen)
}
