import { TeamEnums } from '#enums/TeamEnums.ts'
import { UserModel } from '#model/UserModel.ts'
import { EmbattleModel } from './EmbattleModel.ts'
import { TEAM_SIZE } from './teamTypes.ts'

const model = () => EmbattleModel.instance

/** One team while it is edited: at most three heroes, no two of one role, and a leader among them. */
export class EmbattleTeam {
  readonly teamId: number
  leaderHeroId = 0
  gubaoId = 0
  creaturId = 0
  #heroes: number[] = []

  /** Begins as the stored team of its type, in the stored order and without those who can't fight now. */
  constructor(teamId: number, fallBackToMainLine = false) {
    this.teamId = teamId
    const user = UserModel.instance
    const stored = user.getTeam(teamId) ?? (fallBackToMainLine ? user.getTeam(TeamEnums.PVE) : undefined)
    if (!stored) return
    this.gubaoId = stored.gubaoId
    this.creaturId = stored.creaturId
    this.#heroes = model().teamToNumberArray(stored.teamHeroIdList)
    this.chooseLeader(stored.leaderHeroId)
  }

  get teamHeroIdList(): readonly number[] {
    return this.#heroes
  }

  set teamHeroIdList(heroes: readonly number[]) {
    this.#heroes = model().teamHeroSort([...heroes])
  }

  get teamLength(): number {
    return this.#heroes.length
  }

  get isFull(): boolean {
    return this.teamLength >= TEAM_SIZE
  }

  has(hero: number): boolean {
    return this.#heroes.includes(hero)
  }

  addHero(hero: number): boolean {
    const roleOf = (id: number) => model().heroMap[id]?.roleId ?? id
    if (!hero || this.isFull || this.#heroes.some(member => roleOf(member) === roleOf(hero))) return false
    if (!this.teamLength) this.leaderHeroId = hero
    this.teamHeroIdList = [...this.#heroes, hero]
    return true
  }

  removeHero(hero: number): boolean {
    if (!model().isCanTeamHeroRemove(hero) || !this.has(hero)) return false
    this.#heroes = this.#heroes.filter(member => member !== hero)
    if (hero === this.leaderHeroId) this.leaderHeroId = this.#heroes[0] ?? hero
    return true
  }

  getHeroIndex(hero: number): number {
    return this.#heroes.indexOf(hero)
  }

  replaceHero(index: number, hero: number): void {
    if (index >= 0 && index < this.teamLength) this.#heroes = this.#heroes.with(index, hero)
  }

  /** A lent hero stands last, in a full team in place of the third, and leads. */
  takeGuest(hero: number): void {
    if (!this.has(hero)) this.#heroes = [...this.#heroes.slice(0, TEAM_SIZE - 1), hero]
    this.leaderHeroId = hero
  }

  /** The wanted hero leads if he is in the team, else the first one. */
  chooseLeader(wanted = 0): void {
    this.leaderHeroId = this.has(wanted) ? wanted : (this.#heroes[0] ?? 0)
  }

  setLeader(hero: number): boolean {
    return this.#change('leaderHeroId', hero)
  }

  setGubao(treasure: number): boolean {
    return this.#change('gubaoId', treasure)
  }

  setCreatur(creature: number): boolean {
    return this.#change('creaturId', creature)
  }

  #change(member: 'leaderHeroId' | 'gubaoId' | 'creaturId', id: number): boolean {
    if (this[member] === id) return false
    this[member] = id
    return true
  }
}
