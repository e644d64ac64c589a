/*
 * Lets the player put together the three heroes of one team in a draft and save it.
 * WORLDEXPLOREHERO brings the saved record, which is copied into the draft that all list entries
 * share. A change to the draft is announced with WORLDEXPLOREHEROSETING, upon which the list and
 * counters are redrawn. Confirming checks the draft, saves it, stores the fresh exploration data
 * and announces WORLDEXPLOREREFRESH.
 */
import { Label } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { heroesOf } from './exploreRules.ts'
import { keepExploration } from './keepExploration.ts'
import type { ExploreTeamRecord } from './messages.ts'
import type { ExploreHeroEntry, TeamDraft } from './WorldExploreHeroItem.ts'
import { WorldMapRefreshEnum, WorldMapScene } from './WorldMapScene.ts'

/**
 * Offsets that part the three groups as long as bonuses stay well below them: a member with bonus
 * 20 ranks 10020, a free hero with 35 ranks 35, and one from another team with 50 ranks -99950.
 */
const IN_TEAM = 10_000
const IN_OTHER_TEAM = -100_000

/** Chooses the three heroes of an exploration team. */
export class WorldExploreHero extends UIBase {
  private readonly model = WorldMapScene.instance
  private readonly heroes = this.need('scrollview', UIScrollView<ExploreHeroEntry>)
  /**
   * Set by showTeam, which has to run before the other methods read it.
   */
  private team!: TeamDraft

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WORLDEXPLOREHERO', this.showTeam)
    this.hear('WORLDEXPLOREHEROSETING', this.showChange)
    this.tap('pulic_btn_yellow', this.confirm)
  }

  private showTeam(record: ExploreTeamRecord): void {
    const [heroId1, heroId2, heroId3] = heroesOf(record)
    // A new object, so choosing heroes leaves the saved record alone until the server has
    // answered.
    this.team = { id: record.id, heroId1, heroId2, heroId3 }
    this.heroes.setDataList(this.sortedHeroes(heroesOf(record)))
    this.drawCounters()
  }

  /** Members first, then by bonus, and those of other teams last. The order stays while the team changes. */
  private sortedHeroes(members: readonly number[]): ExploreHeroEntry[] {
    const { model, team } = this
    const leastBonus = model.exploreTeamMinAdditionHero(team.id)
    // Members are tested first, because heroIdToIdMap lists them as well, under this very team.
    const rankOf = (heroId: number, bonus: number) => {
      if (members.includes(heroId)) return bonus + IN_TEAM
      return model.heroIdToIdMap[heroId] ? bonus + IN_OTHER_TEAM : bonus
    }
    return Object.keys(UserModel.instance.heroMap)
      .map(id => ({ team, heroId: Number(id), bonus: model.worldHeorIncome(Number(id)), leastBonus }))
      .sort((a, b) => rankOf(b.heroId, b.bonus) - rankOf(a.heroId, a.bonus) || a.heroId - b.heroId)
  }

  private showChange(): void {
    this.heroes.flush()
    this.drawCounters()
  }

  /**
   * Free places hold 0 and are dropped, so the length is the number of heroes picked.
   */
  private get chosen(): number[] {
    const { heroId1, heroId2, heroId3 } = this.team
    return [heroId1, heroId2, heroId3].filter(Boolean)
  }

  private drawCounters(): void {
    this.need('lb_3', Label).text = `${this.chosen.length}`
    this.need('lb_5', Label).text = `${this.chosen.reduce((sum, hero) => sum + this.model.worldHeorIncome(hero), 0)}%`
  }

  private confirm(): void {
    const save = () => this.lockDuring('pulic_btn_yellow', () => this.save())
    // A hero in no team falls back to this team's id and so does not count as being elsewhere.
    const isElsewhere = (hero: number) => (this.model.heroIdToIdMap[hero] ?? this.team.id) !== this.team.id
    if (this.chosen.length < 3) TipMgr.langTip(1677 /* 请先选满三名英雄 */)
    else if (this.chosen.some(isElsewhere)) {
      TipMgr.alert(DBMgr.getLang(1678 /* 所选英雄中有人在其他… */), ok => ok && save())
    } else save()
  }

  private save(): void {
    const close = this.whileOpen(this.hide)
    Http.mergeSend([13513, 13511], [{ ...this.team }, {}], ({ 3511: exploration }) => {
      // The model has to be updated before the event goes out, because the exploration window
      // redraws its cards from it.
      keepExploration(exploration, WorldMapRefreshEnum.REFRESH_TEAM)
      MsgMgr.emit('WORLDEXPLOREREFRESH')
      close()
    })
  }
}
