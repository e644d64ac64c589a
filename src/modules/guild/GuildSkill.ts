/*
 * Draws the guild's skill tree, one row for each unlock level, with a panel of details for the
 * chosen skill. Progress comes from UserModel's guildSkillMap, and a skill is open when the
 * guild's level and the skill before it allow it. The map from cell to skill links both halves:
 * showTree fills it, and select, showDetail and study read it. Hence the tree is drawn before
 * anything is selected. After a study or fresh data, tree, currency and details are drawn again
 * and the selection stays.
 */
import { smallIconOf } from '#common/costs.ts'
import { Label, type Node, RichText, Sprite, stage } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { fillRows } from '#utils/fillRows.ts'
import { int } from '#utils/num.ts'
import { loadGuildSkills } from './membership.ts'

type Skill = Row<'GuildSkillDB'>

const GREEN = '#629b19'
const RED = '#ff5858'
const BAR_WIDTH = 416
const TITLE_X = 621
const DETAIL_X_ON_LONG_SCREENS = 93
const ARROWS = 3

/** The tree of the guild's skills, which its members study together. */
export class GuildSkill extends UIBase {
  private readonly rows = this.need('scrollView/view/content')
  private readonly detail = this.need('detail/sheet')
  /**
   * Keyed by node and not by skill, so that a tap on a cell finds what it shows now. A node in the
   * map also has its tap listener already.
   */
  private readonly cells = new Map<Node, Skill>()
  private selected: Node | undefined

  override init(): void {
    this.popup = Entrance.POP
    this.followOthers()
    this.tap('title/bar/btn_common_back', this.hide)
    this.tapRequest('detail/sheet/study/btn', this.study)
    this.tap('huobi/add', () => TipMgr.getItem(ItemEnums.GONGHUIKEJI))
    // Measured from the stage's left edge, with x counted from its middle: on a stage 1280 wide it
    // is -640 + 621 = -19, plus longdis on long screens.
    this.need('title').x = -0.5 * stage.width + TITLE_X + (Global.isLong ? Global.longdis : 0)
    if (Global.isLong) this.need('detail').x = DETAIL_X_ON_LONG_SCREENS
    this.showTree()
    this.showCurrency()
    // A map keeps the order of insertion, so this is the first cell that showTree drew. With no
    // skills nothing is selected.
    const [first] = this.cells.keys()
    if (first) this.select(first)
  }

  /** The others of the guild go on studying. */
  override flushData(): void {
    loadGuildSkills(
      this.whileOpen(() => {
        this.showTree()
        this.showCurrency()
        this.showDetail()
      }),
    )
  }

  private get guildLevel(): number {
    // The level in the loaded guild record goes first; the player's own copy stands in until there
    // is one.
    return SceneModel.guildInfo?.guild?.lv ?? UserModel.instance.guildLv
  }

  private stateOf({ id }: Pick<Skill, 'id'>) {
    // A skill without an entry has not been begun, so it counts as inactive with no progress.
    return UserModel.instance.guildSkillMap?.[id] ?? { activate: 0, schedule: 0 }
  }

  private isAvailable({ unlockLv, unlockId }: Skill): boolean {
    // An unlockId of 0 means no skill has to come before, and then the level alone decides.
    return this.guildLevel >= unlockLv && (!unlockId || !!this.stateOf({ id: unlockId }).activate)
  }

  private showTree(): void {
    const levels = Object.values(DBMgr.guildSkillMap)
    fillRows(this.rows, levels, (row, skills) => this.showRow(row, skills))
  }

  private showRow(row: Node, skills: readonly Skill[]): void {
    // The skills of a row share their unlock level, so the first one labels it.
    row.need('lv', Label).text = `${skills[0]?.unlockLv ?? ''}\n${DBMgr.getLang(1000 /* 级 */)}`
    for (const skill of skills) {
      // The second number of position is the column, counted from 0; a skill whose column has no
      // node is skipped.
      const cell = row.children[skill.position[1]]
      if (!cell) continue
      cell.active = true
      // Must come before the cell is put into the map, or a new cell would get no listener;
      // without the check each redraw would add one more.
      if (!this.cells.has(cell)) cell.on('touchend', () => this.select(cell))
      this.cells.set(cell, skill)
      this.showCell(cell, skill)
    }
  }

  private showCell(cell: Node, skill: Skill): void {
    const { activate, schedule } = this.stateOf(skill)
    const isAvailable = this.isAvailable(skill)
    const isOpen = isAvailable && !activate
    const share = schedule / skill.schedule
    // The arrows count from 1, and direction lists the ones to show.
    for (let arrow = 1; arrow <= ARROWS; arrow++) cell.need(`jian${arrow}`).active = skill.direction.includes(arrow)
    cell.need('icon', Sprite).src = `icon/${skill.icon}`
    cell.need('lock').active = !isAvailable
    cell.need('mask').active = isOpen
    cell.need('red').active = isOpen && canStudy(skill)
    // Fill and percentage show for a study that has begun but is not complete; at 0 and at full
    // progress both are hidden.
    const isUnderWay = isOpen && share > 0 && share < 1
    cell.need('mask/fill').active = isUnderWay
    cell.need('mask/num').active = isUnderWay
    // The fill covers what is still to do. With 30 of 120 done, share is 0.25, the fill 0.75 and
    // the text 25%.
    cell.need('mask/fill', Sprite).fill = 1 - share
    // Rounded down, so 119 of 120 reads 99% and not 100%.
    cell.need('mask/num', Label).text = `${Math.floor((100 * schedule) / skill.schedule)}%`
  }

  private select(cell: Node): void {
    // A second tap on the chosen cell changes nothing, so redraws call showDetail directly instead
    // of going through here.
    if (cell === this.selected) return
    this.selected = cell
    for (const one of this.cells.keys()) one.need('selected').active = one === cell
    this.showDetail()
  }

  private showDetail(): void {
    const skill = this.selected && this.cells.get(this.selected)
    if (!skill) return
    const { detail } = this
    const { activate, schedule } = this.stateOf(skill)
    const isAvailable = this.isAvailable(skill)
    detail.need('name', Label).text = skill.name
    detail.need('describe', RichText).text = skill.describe
    detail.need('icon', Sprite).src = `icon/${skill.icon}`
    detail.need('lock').active = !isAvailable
    this.showConditions(skill)
    detail.need('completed').active = !!activate
    detail.need('study').active = isAvailable && !activate
    const [item, count] = costOf(skill)
    detail.need('study/cost/icon', Sprite).src = smallIconOf(item)
    detail.need('study/cost/num', Label).text = count
    detail.need('study/btn/red').active = canStudy(skill)
    // Capped at the full width if progress passes the goal. With 30 of 120 the bar is 416 * 0.25 =
    // 104 wide.
    detail.need('bar').width = BAR_WIDTH * Math.min(1, schedule / skill.schedule)
    detail.need('progress', Label).text = `${schedule}/${skill.schedule}`
  }

  private showConditions({ unlockLv, unlockId }: Skill): void {
    const level = this.detail.need('lock/condition1', Label)
    level.text = `${DBMgr.getLang(1597 /* 仙盟等级达到…级 */, unlockLv)}( ${this.guildLevel}/${unlockLv} )`
    level.node.color = this.guildLevel >= unlockLv ? GREEN : RED
    const before = this.detail.need('lock/condition2', Label)
    // Hidden when no skill has to come first; its text is then left as it was, as the method
    // returns next.
    before.node.active = unlockId > 0
    if (!unlockId) return
    const isActive = Number(!!this.stateOf({ id: unlockId }).activate)
    before.text = `${DBMgr.getLang(1185 /* 激活 */)}${DBMgr.row('GuildSkillDB', unlockId)?.name}( ${isActive}/1 )`
    before.node.color = isActive ? GREEN : RED
  }

  private study(): void {
    const skill = this.selected && this.cells.get(this.selected)
    if (!skill) return
    // Tested again at the tap, since the items may have been spent after the red dot was drawn.
    if (!canStudy(skill)) {
      TipMgr.langTip(1596 /* 研习所需的道具不足 */)
      return
    }
    // The handler reads progress and items from UserModel again and not from the reply; it is
    // skipped if the window has closed.
    Http.send(
      12542,
      { id: skill.id },
      this.whileOpen(() => {
        TipMgr.langTip(1603 /* 研习成功 */)
        this.showTree()
        this.showCurrency()
        this.showDetail()
      }),
    )
  }

  private showCurrency(): void {
    this.need('huobi/icon', Sprite).src = smallIconOf(ItemEnums.GONGHUIKEJI)
    this.need('huobi/lb', Label).text = UserModel.instance.getItemNumFormat(ItemEnums.GONGHUIKEJI)
  }
}

/**
 * Just the first pair of consume counts as the price, both for display and for the check.
 */
function costOf({ consume: [cost] }: Skill): [item: number, count: number] {
  return [int(cost?.[0]), int(cost?.[1])]
}

const canStudy = (skill: Skill) => TipMgr.checkItem(...costOf(skill), false)
