/*
 * Shows a card for each exploration team, the income rates and a clock of idle time. Opening the
 * window requests the world data; the reply draws everything from the shared WorldMapScene model
 * and starts a one-second tick, which moves the clock and asks the server for new figures until
 * the idle time reaches the limit of the highest team. Tapping a card hands its record to the hero
 * window, whose save comes back as WORLDEXPLOREREFRESH and redraws the cards. Collecting sends the
 * claim and a fresh query together.
 */
import { SktBase } from '#common/SktBase.ts'
import { Label, type Node, RichText, Skeleton, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { MINUTE, MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { heroesOf, highestTeam, incomeRates, isExploring, totalBonus } from './exploreRules.ts'
import { keepExploration } from './keepExploration.ts'
import { WorldMapRefreshEnum, WorldMapScene } from './WorldMapScene.ts'

type Team = Row<'WorldTeamDB'>

const RATE_COLOR = '#417400'
/** Value of `unlock`: nothing is said about how to get the team. */
const UNANNOUNCED = 0

/** The exploration teams and the income that they bring. */
export class WorldExplore extends UIBase {
  private readonly model = WorldMapScene.instance
  /**
   * team() is called at the tap and not when the card is bound, so the handler gets the row that
   * the card stands for at that moment.
   */
  private readonly cards = new BoundRows<Team>(this.need('ScrollView/view/content'), (card, team) =>
    this.tap(card, () => this.chooseTeam(team())),
  )
  /**
   * Set by chooseTeam and read by showTeams, which plays the saved effect on this team's card; 0
   * until a card is tapped.
   */
  private chosenTeam = 0
  /** Events on the map that the window knows of. */
  private eventCount = 0
  /** When the income is asked for next, in milliseconds. */
  private nextPoll = 0
  /**
   * Cleared by tick when the idle time reaches the limit; drawTeams works it out anew, so a newly
   * manned team can start the clock again.
   */
  private isClockRunning = true

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('WORLDEXPLOREREFRESH', this.showTeams)
    this.tapRequest('btn1', this.collect)
  }

  override start(): void {
    // Called without teams just for the items and their order. The icons are numbered by the same
    // index as the labels in drawIncome, so both must go through incomeRates.
    for (const [index, [item]] of incomeRates({}).entries()) {
      const icon = `icon/${DBMgr.row('itemsDB', item)?.icon}_xiao`
      for (const name of [`icon${index + 1}`, `icon_${index + 1}`]) this.need(name, Sprite).src = icon
    }
    // Counted before the request goes out, so that countEvents can tell after the reply whether
    // the number has changed.
    this.eventCount = Object.keys(this.model.exploreEventMap).length
    RedMgr.bindRed(RedMgr.WORLDEXPLORE_ONHOOK, this.need('btn1/red'), UIEnums.WORLDEXPLORE)
    this.flushData()
  }

  override flushData(): void {
    this.model.requestWorldData(this.showExploration, this)
  }

  private showExploration(): void {
    this.nextPoll = UserModel.instance.servertime + (this.idleSeconds % MINUTE) * SECOND_MS
    this.drawTeams()
    this.countEvents()
    this.drawClock()
    // Runs after each world data reply, so the earlier timer is dropped first and the clock keeps
    // a single tick per second.
    this.unschedule(this.tick)
    this.schedule(this.tick, 1)
  }

  /**
   * Seconds stored by the server plus those since its last calculation. With onHookTime 600,
   * lastCalculateTime 1000 and a server time of 1030 s the result is 630; a lastCalculateTime of 0
   * adds nothing.
   */
  private get idleSeconds(): number {
    const { onHookTime, lastCalculateTime } = this.model
    const now = Math.floor(UserModel.instance.servertime / SECOND_MS)
    return onHookTime + (lastCalculateTime ? now - lastCalculateTime : 0)
  }

  /** A team was saved. */
  private showTeams(): void {
    this.drawTeams()
    // Without a matching card the empty array leaves saved undefined, and the effect is skipped.
    const [saved] = this.cards.shown.find(([, { id }]) => id === this.chosenTeam) ?? []
    saved?.add(SktBase.create('effect/uiEft_tansuo', false, 'animation'))
    MsgMgr.emit('WORLDMAPREFRESH', WorldMapRefreshEnum.REFRESH_TEAM)
    this.countEvents()
  }

  private drawTeams(): void {
    this.cards.fill(Object.values(DBMgr.data.WorldTeamDB), (card, team) => this.drawCard(card, team))
    this.drawIncome()
    this.isClockRunning = isExploring(this.model.exploreTeamMap) && this.idleSeconds < this.idleLimit
  }

  /**
   * Comes to 0 while there is no team, which keeps the clock at zero and stopped.
   */
  private get idleLimit(): number {
    return highestTeam(this.model.exploreTeamMap)?.time ?? 0
  }

  private drawCard(card: Node, team: Team): void {
    const record = this.model.exploreTeamMap[team.id]
    const heroes = record ? heroesOf(record) : []
    // A card has three states: no record means locked, a record with only zeros shows the plus
    // button, and a record with at least one hero shows its figures.
    const isEmpty = !heroes.some(Boolean)
    const picture = card.need('picture', Sprite)
    picture.src = `ui/WorldExplore#${team.picture}`
    picture.grey = !record
    card.need('lab_team', Label).text = team.name
    card.need('dk_tansuo_xiaodi').active = !record
    card.need('btn_ghyh_jia').active = !!record && isEmpty
    card.need('team').active = !!record
    for (const [index, hero] of heroes.entries()) {
      this.drawHero(card.need(`team/hero${index + 1}`, Skeleton), hero, !!record?.dispatch)
    }
    card.need('reward').active = !!record && record.addition > 0
    const bonus = heroes.reduce((sum, hero) => sum + this.model.worldHeorIncome(hero), 0)
    card.need('reward/reward_lab_2', Label).text = `+${bonus}%`
    card.need('red').active = !!record && this.canImprove(team.id)
    if (!record) this.drawLock(card, team)
  }

  private drawHero(figure: Skeleton, hero: number, isMoving: boolean): void {
    figure.node.active = hero > 0
    const path = `role/${DBMgr.data.RoleDB[hero]?.actorID}`
    const animation = isMoving ? 'move' : 'wait'
    // Hero 0 is a free place: its figure is hidden and nothing is loaded. The animation can be set
    // only once the skeleton has arrived, hence the callback.
    if (hero) ResMgr.loadSpine(path, figure, () => figure.setAnimation(0, animation, true))
  }

  private drawLock(card: Node, { id, unlock, parameter, Ceiling }: Team): void {
    const overlay = card.need('dk_tansuo_xiaodi')
    const isAnnounced = unlock !== UNANNOUNCED
    overlay.need('icon_tansuo_wenhao').active = !isAnnounced
    overlay.need('dk_common_lock3').active = isAnnounced
    overlay.need('lb_tip', Label).text = isAnnounced
      ? DBMgr.getLang(1227 /* 通关{0}后开启 */, DBMgr.data.strongholdDB[parameter]?.name ?? '')
      : DBMgr.getLang(1502 /* 敬请期待 */)
    // Ceiling is a running total, so the gain is the difference from the team with the id before.
    // Ceilings of 5 and 8 give +3; a team with no predecessor counts from 0.
    const more = Ceiling - (DBMgr.data.WorldTeamDB[id - 1]?.Ceiling ?? 0)
    overlay.need('lb_tip2', Label).text = isAnnounced ? DBMgr.getLang(1680 /* 奇遇上限+{0} */, more) : ''
  }

  /** Somebody who is in no team would do better than one of its members. */
  private canImprove(team: number): boolean {
    const { model } = this
    // The comparison below is strict, so a free hero who merely equals the weakest member does not
    // light the red dot.
    const least = model.exploreTeamMinAdditionHero(team)
    return Object.keys(UserModel.instance.heroMap).some(
      hero => !model.heroIdToIdMap[hero] && model.worldHeorIncome(Number(hero)) > least,
    )
  }

  private drawIncome(): void {
    const teams = this.model.exploreTeamMap
    this.need('lb_2', Label).text = `+${totalBonus(teams)}%`
    for (const [index, [item, rate]] of incomeRates(teams).entries()) {
      const unit = DBMgr.getLang(1106 /* 分钟 */)
      this.need(`lab_add_val${index + 1}`, RichText).text = `<color=${RATE_COLOR}>${rate}</color>/${unit}`
      this.need(`lb_num${index + 1}`, Label).text = this.model.earningeItemMap[item] ?? 0
    }
  }

  /** The map behind the window learns of new events too. */
  private countEvents(): void {
    const count = Object.keys(this.model.exploreEventMap).length
    if (count !== this.eventCount) MsgMgr.emit('WORLDMAPREFRESH', WorldMapRefreshEnum.REFRESH_ALL_EVENT)
    this.eventCount = count
    this.need('lb_4', Label).text = `${count}/${highestTeam(this.model.exploreTeamMap)?.Ceiling ?? 0}`
  }

  /**
   * An arrow function in a field, so that schedule and unschedule get the same function and it
   * keeps its this.
   */
  private readonly tick = (): void => {
    if (!this.isClockRunning) return
    // Worked out before drawing: the tick that reaches the limit still draws the final time, and
    // later ones return at once.
    this.isClockRunning = this.idleSeconds < this.idleLimit
    this.drawClock()
    const now = UserModel.instance.servertime
    if (now < this.nextPoll) return
    this.nextPoll = now + MINUTE_MS
    this.poll()
  }

  private drawClock(): void {
    this.need('lab_timer', Label).text = DateUtil.secondsFormat(Math.min(this.idleSeconds, this.idleLimit))
  }

  private poll(): void {
    // Only the redraw is tied to the open window. The reply itself is stored in the model in
    // either case, since other windows read it too.
    const draw = this.whileOpen(() => {
      this.drawIncome()
      this.countEvents()
    })
    Http.send(13511, {}, exploration => {
      WorldMapScene.instance.mapExploreData = exploration
      draw()
    })
  }

  private chooseTeam({ id }: Team): void {
    this.chosenTeam = id
    const record = this.model.exploreTeamMap[id]
    // A team without a record is still locked, so no hero window opens for it.
    if (record) UIMgr.dispatch(UIEnums.WORLDEXPLOREHERO, 'WORLDEXPLOREHERO', record)
  }

  private collect(): void {
    const close = this.whileOpen(this.hide)
    // Replies are keyed by the request number less 10000: 3512 brings the awards and 3511 the
    // exploration data. The award map may be missing or empty, and then no tip is shown.
    Http.mergeSend([13512, 13511], [{}, {}], ({ 3512: { awardItemMap, shareResult }, 3511: exploration }) => {
      if (Object.keys(awardItemMap ?? {}).length) {
        TipMgr.modifyRewardDataTip(awardItemMap ?? {}, shareResult, 1, SceneModel.gubaoMarkupType.WORLDMAP_ON_HOOK)
      }
      keepExploration(exploration, WorldMapRefreshEnum.REFRESH_ALL_EVENT)
      close()
    })
  }
}
