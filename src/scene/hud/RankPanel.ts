import { Label, type Node, platform } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RealmBossFight } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import { DaoyunModel } from '#modules/Daoyun/DaoyunModel.ts'
import { lifeOf } from '#modules/Daoyun/rules.ts'
import type { Game } from '#src/Game.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'
import { bossDamage } from './RealmDamage.ts'

/** A line of the ranking: its figure among the first three, and as the player's next target. */
interface Entry {
  name: string
  score: string
  damage: number
}

const WORLD_BOSS_TEMPLATE = 11
/** A player who once did this much damage sees the ranking first. */
const RANKED_DAMAGE = 1_000_000
const OWN_COLOR = '#2BCB30'

export const isRankedFight = (): boolean => Boolean(SceneModel.daoyun ?? SceneModel.ActivityWorldBoss)
const damageKey = () => `rankHurt${UserModel.instance.uId}`
const difficulty = (hard: Num) => `(${DBMgr.getLang(2176 + int(hard))})`
const realmScore = (damage: number, life: number, hard: Num) =>
  `${DaoyunModel.getPercent(damage, life, hard, true)}%${difficulty(hard)}`

/** The best three against a ranked boss, the player's next target, and his own damage so far. */
export class RankPanel {
  readonly node: Node
  readonly #game: Game
  readonly _rankUIMyHurt: Label
  /** This fight's damage has been stored. */
  _isStorage = false

  constructor(game: Game) {
    this.#game = game
    this.node = game.need('topui/rankUI')
    this._rankUIMyHurt = this.#label('hurt5')
  }

  #label(name: string): Label {
    return this.node.need(`mainNode/${name}`, Label)
  }

  get isPreferred(): boolean {
    return num(platform.storage.get(damageKey()) ?? 0) >= RANKED_DAMAGE
  }

  load(): void {
    const { daoyun } = SceneModel
    this._isStorage = false
    this.#show([], -1)
    this._rankUIMyHurt.text = daoyun ? `0${difficulty(daoyun.hard)}` : '0'
    if (daoyun) this.#loadRealm(daoyun)
    else this.#loadWorldBoss()
  }

  #loadRealm({ copyId }: RealmBossFight): void {
    DaoyunModel.sendDaoyunRank(copyId).then(({ rankList, userRank }) => {
      const entries = (rankList ?? []).map(({ name, value1: hard, value2: damage }) => {
        return { name, damage, score: realmScore(damage, lifeOf(copyId, hard), hard) }
      })
      this.#show(entries, DaoyunModel.getTargetRank(userRank))
    })
  }

  #loadWorldBoss(): void {
    const activity = DBMgr.data.activityDB[ActivityModel.getTemplateCurActivity(WORLD_BOSS_TEMPLATE) ?? 0]
    Http.send(13651, { term: activity?.stage ?? 0 }, ({ recordFightValueList, sortNum }) => {
      const entries = (recordFightValueList ?? []).map(([best]) => {
        const damage = best?.damage ?? 0
        return { name: best?.userName ?? '', damage, score: DBMgr.formatNum(damage) }
      })
      this.#show(entries, ActivityModel.getTargetRank(sortNum ?? 0))
    })
  }

  #show(entries: readonly Entry[], targetIndex: number): void {
    if (!this.node.valid) return
    for (const place of [1, 2, 3]) {
      const entry = entries[place - 1]
      const [name, score] = [this.#label(`name${place}`), this.#label(`hurt${place}`)]
      name.text = entry?.name ?? DBMgr.getLang(1469 /* 虚位以待 */)
      score.text = entry?.score ?? ''
      for (const { node } of [name, score]) node.color = entry?.name === UserModel.instance.name ? OWN_COLOR : '#FFFFFF'
    }
    const target = entries[targetIndex]
    this.#label('name4').text = target?.name ?? ''
    this.#label('hurt4').text = target ? DBMgr.formatNum(target.damage) : ''
    this.#label('rank4').text = targetIndex > 0 ? targetIndex + 1 : ''
  }

  updateMyRankHurt(): void {
    const { daoyun, ActivityWorldBoss, worldbossharm } = SceneModel
    if (!isRankedFight()) return
    const damage = daoyun ? bossDamage(this.#game).damage : (ActivityWorldBoss?.hp ?? 0) + worldbossharm
    this._rankUIMyHurt.text = daoyun ? realmScore(damage, daoyun.hp, daoyun.hard) : DBMgr.formatNum(damage)
    if (this._isStorage || damage < RANKED_DAMAGE) return
    this._isStorage = true
    platform.storage.set(damageKey(), String(damage))
  }
}
