import type { Num } from '#types'
import type { LoginSnapshot } from './LoginSnapshot.ts'

/** New heroes are looked for, and the shared level is worked out anew, this long after the first reason to do so. */
const DELAY = 100

/** The client's copy of the player: the login snapshot and the replies that belong to it, kept current by patches. */
export class UserModel {
  static readonly instance = new UserModel()

  logindata: LoginSnapshot | undefined
  comActivityInfoMap: object | undefined
  dailyDB: object | undefined
  guildSkillMap: object | undefined

  // These two are no timers of the fight: its end must not swallow a new hero.
  private heroCheck: ReturnType<typeof setTimeout> | undefined
  private heroUpdate: ReturnType<typeof setTimeout> | undefined

  /** How many of an item the player has. */
  getItemNum(id: Num): number {
    return this.logindata?.loginAdditionInfo.itemNumMap[id] ?? 0
  }

  /** Milliseconds by which the server's clock is ahead of this machine's. */
  private clockLead = 0

  /** The server's clock, in milliseconds. */
  get servertime(): number {
    return Date.now() + this.clockLead
  }
  set servertime(time: number) {
    this.clockLead = time - Date.now()
  }

  /** To be called before the heroes change: soon after, those that were not there yet are taken in. */
  checkNewHero(): void {
    if (this.heroCheck !== undefined) return
    const known = new Set(this.heroIds())
    this.heroCheck = setTimeout(() => {
      this.heroCheck = undefined
      for (const id of this.heroIds()) if (!known.has(id)) this.addHero(id)
    }, DELAY)
  }

  addHero(_id: string): void {
    this.heroUpdate ??= setTimeout(() => this.updateHeroList(), DELAY)
  }

  /** Heroes outside the three main ones share the lowest level and realm of these. */
  updateHeroList(): void {
    clearTimeout(this.heroUpdate)
    this.heroUpdate = undefined
    const { heroMap = {}, mainHeroList = [] } = this.logindata?.loginAdditionInfo ?? {}
    const main = mainHeroList.flatMap(id => heroMap[id] ?? [])
    if (mainHeroList.length < 3 || !main.length) return
    const lv = Math.min(...main.map(hero => hero.lv))
    const realmLv = Math.min(...main.map(hero => hero.realmLv))
    for (const [id, hero] of Object.entries(heroMap)) {
      if (!mainHeroList.includes(Number(id))) Object.assign(hero, { lv, realmLv })
    }
  }

  private heroIds(): string[] {
    return Object.keys(this.logindata?.loginAdditionInfo.heroMap ?? {})
  }
}
