/*
 * Asks for the guild's data each time the panel is enabled and draws from the last reply, kept in
 * `data`. A row's claim arrives as an event and redraws everything; a tapped milestone is claimed
 * by its id and redraws only the slots. Disabling the panel drops `data`, and a claim's reply that
 * finds none is ignored.
 */
import { type Tier, TierTrack } from '#common/TierTrack.ts'
import { Component, Label, RichText } from '#engine'
import { TaskKind } from '#enums/TaskKind.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { GuildTasks } from './messages.ts'
import { currentOfGroups, type Standing, standingOf, tasksOfKind } from './standing.ts'

type Milestone = Standing & Tier

export const WEEK_BAR_WIDTH = 808
/** A full bar reaches under its last slot. */
const FULL_BAR_EXTRA = 5
const BONUS_UNIT = 10_000

/** The guild's tasks and the week's milestones; it asks for them whenever it shows. */
export class GuildTask extends Component {
  private readonly list = this.need('scrollView', UIScrollView)
  private readonly slots = this.need('reward/content')
  private readonly milestones = tasksOfKind(TaskKind.GUILD_MILESTONE)
  private readonly track = new TierTrack<Milestone>(this.slots, {
    cell: 'reward',
    // Until the first reply there is no `data`, and a tap claims nothing.
    claim: ({ task }) => this.data && this.claim({ taskId: task.id }),
    draw: (slot, { task, need }) => {
      slot.name = `${task.id}`
      // Slots share the bar's scale: if the last milestone needs 1000, one that needs 300 stands
      // at 808 * 300 / 1000 = 242.4.
      slot.x = (WEEK_BAR_WIDTH * need) / DBMgr.getTaskProNeed(this.milestones.at(-1) ?? task)
      slot.need('lb_1', Label).text = need
    },
  })
  private data: GuildTasks | undefined

  override onLoad(): void {
    // Puts the slots in place before any reply, with no records yet.
    this.showSlots()
    this.need('info/dk_dymj_ckxq').on('touchend', () => UIMgr.show(UIEnums.GUILDCONTRIBUTERANK))
  }

  override onEnable(): void {
    MsgMgr.on('GUILDTASKGET', this.claim, this)
    this.list.moveToBigen()
    this.load()
  }

  load(): void {
    // A reply that comes after the panel was hidden is dropped; otherwise it would fill `data`
    // again after `onDisable` had cleared it.
    Http.send(14221, {}, reply => this.valid && this.node.activeInTree && this.updateView(reply))
  }

  override onDisable(): void {
    MsgMgr.off('GUILDTASKGET', this.claim, this)
    this.data = undefined
  }

  updateView(data: GuildTasks): void {
    const { taskGuildMap, weekPoints, totalPoints, guildMember } = data
    const last = this.milestones.at(-1)
    const { progress = 0, need = 1 } = last ? standingOf(last, taskGuildMap) : {}
    const post = DBMgr.row('GuildPostDB', guildMember.position)
    this.data = data
    // Half the points give 404; from the full need on it is 808 + 5 = 813, however many points
    // there are.
    this.need('reward/progressBar').width =
      progress >= need ? WEEK_BAR_WIDTH + FULL_BAR_EXTRA : (WEEK_BAR_WIDTH * progress) / need
    this.showSlots(data)
    for (const label of ['reward/lb_1', 'info/lb_yue']) this.need(label, Label).text = weekPoints
    this.need('info/lb_jab', Label).text = post?.name ?? ''
    // The bonus is kept in ten-thousandths: 15000 reads as 1.5. A position without a row shows 0.
    this.need('info/lb_add', Label).text = (post?.wagesBonus ?? 0) / BONUS_UNIT + DBMgr.getLang(2204 /* 倍 */)
    this.need('info/reward/lb_1', Label).text = totalPoints
    this.need('info/rt1', RichText).text = DBMgr.getLang(2168 /* 每周一按本周活跃与职… */)
    this.list.setDataList(currentOfGroups(DBMgr.guildTask, taskGuildMap))
  }

  private showSlots(data?: GuildTasks): void {
    const records = data?.taskGuildMap
    // A slot has room for one prize, the first of the task's rewards.
    this.track.show(this.milestones.map(task => ({ ...standingOf(task, records), prize: task.rewardItemsId[0] })))
  }

  /**
   * The rows' event carries no argument, so `which` falls back to `{}`, which claims the due tasks
   * rather than a milestone.
   */
  private claim(which: { taskId?: number } = {}): void {
    Http.send(14222, which, ({ itemNumMap, shareResult, ...changed }) => {
      if (!this.data) return
      TipMgr.modifyRewardDataTip(itemNumMap, shareResult)
      // The reply may hold only some of the fields; those it lacks keep their former values.
      this.data = { ...this.data, ...changed }
      // The list and its scroll position stay as they are after a milestone.
      if (which.taskId) return void this.showSlots(this.data)
      this.updateView(this.data)
      this.list.moveToBigen()
    })
  }
}
