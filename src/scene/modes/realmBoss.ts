/*
 * Pits two of the player's teams against one boss and scores them by damage instead of victory.
 * The plan fields both teams and, under the new operation, gives each its own conveyor strip.
 * While the fight runs, the ranking turns damage into a share of the boss's life; at the end the
 * total goes out with the fight data of both teams. The outcome is left on the realm's record for
 * the window that opens next.
 */
import { daoyunTeams } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RealmBossFight } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import { DaoyunModel } from '#modules/Daoyun/DaoyunModel.ts'
import { ENDLESS, lifeOf } from '#modules/Daoyun/rules.ts'
import { lastRealmResult } from '#modules/result/realmRecord.ts'
import type { Num } from '#types'
import { int, sameId } from '#utils/num.ts'
import { fieldHeroes, heroIdsOf, setUpSecondTeam } from '../game/teams.ts'
import { bossDamage } from '../hud/DamageCounter.ts'
import type { BattleMode } from './BattleMode.ts'
import { DungeonType, reportFight } from './reports.ts'
import { conclude, type ItemMap, sendResult } from './requests.ts'
import { playAutomatically } from './rivals.ts'
import { bossesOnStage, type FightData, fightData, healthLost } from './summary.ts'
import { Suppression } from './suppression.ts'

declare module '#types' {
  interface Messages {
    /** The damage done to the secret realm's boss. */
    14302: {
      ask: { copyId: number; damage: number; fightData: FightData; fightDataTwo: FightData }
      answer: { rank: number; rewardItemMap: ItemMap | null }
    }
  }
}

/** Where the first card rests when two conveyors share the screen. */
const SHORT_STRIP_X = 348

/**
 * The percentage is followed by the name of the difficulty, whose text id is 2176 plus `hard`:
 * difficulty 2 reads text 2178.
 */
const score = (damage: number, life: number, hard: Num) =>
  `${DaoyunModel.getPercent(damage, life, hard, true)}%(${DBMgr.getLang(2176 + int(hard))})`

/** The boss of the Daoyun secret realm, against two teams at once; in its second stage they come from both sides. */
export function realmBoss(realm: RealmBossFight): BattleMode {
  const { copyId } = realm
  // A copy without an entry gives team type 0 for both teams.
  const [first = 0, second = 0] = daoyunTeams[copyId] ?? []
  return {
    team: () => first,
    plan(game) {
      const user = UserModel.instance
      const team = user.getTeam(first)
      // A player without a saved team of this type gets leader 0.
      fieldHeroes(game, heroIdsOf(team), team?.leaderHeroId ?? 0)
      const conveyor2 = setUpSecondTeam(game, user.getTeam(second))
      game._allplayer2.dir = SceneModel.isNewOperation ? -1 : 1
      if (SceneModel.isNewOperation) {
        // Each conveyor moves to its own strip before both get the same x, as they now share the
        // width of the screen. Only this variant switches to automatic play; in the other one the
        // player's setting stays.
        game._skillcell.node = game.hud.strip1
        conveyor2.node = game.hud.strip2
        for (const conveyor of game.ownConveyors) conveyor.sx = SHORT_STRIP_X
        playAutomatically(game)
      }
      // The realm's window starts the fight without the formation editor, which would have measured the team.
      const ownPower = AttMgr.teamFight(game._battleList, user.heroMap, team?.creaturId)
      const { BattlePower, BattlePowerSuppress } = realm
      const supress = SceneModel.powerSuppress(Suppression.realmBoss, BattlePower, BattlePowerSuppress, ownPower)
      return { waves: realm.monsterWaveID, time: realm.time, supress }
    },
    entrance: () => ({ scene: realm.sceneImage }),
    music: () => realm.sceneSoundID,
    bossEntrance: { pan: 780, delayMs: 1000, endsGround: true },
    damageCounter: { record: lastRealmResult().damage, showsShare: !sameId(realm.hard, ENDLESS) },
    ranking: {
      async load() {
        const { rankList, userRank } = await DaoyunModel.sendDaoyunRank(copyId)
        // In each row `value1` is the difficulty and `value2` the damage. The life is looked up
        // for that row's difficulty, so equal damage can show as different shares. A missing list
        // gives an empty ranking.
        const entries = (rankList ?? []).map(({ name, value1: hard, value2: damage }) => {
          return { name, damage, score: score(damage, lifeOf(copyId, hard), hard) }
        })
        return { entries, target: DaoyunModel.getTargetRank(userRank) }
      },
      damage: game => bossDamage(game).damage,
      // The player's own running score is measured against this realm's life and difficulty, in
      // the same format as the rows above.
      format: damage => score(damage, realm.hp, realm.hard),
    },
    report: (game, win) => reportFight(game, { type: DungeonType.realmBoss, id: copyId }, win),

    // Takes no `win`, because the damage alone counts: the result window opens as a victory
    // however the fight ended.
    result(game) {
      // A boss that is gone has lost all its health.
      const boss = bossesOnStage(game).at(-1)
      // With 1000 health, a boss that has lost 300 sends 300, and no boss on stage sends the full
      // 1000.
      const damage = boss ? healthLost(boss) : realm.hp
      sendResult(
        game,
        14302,
        { copyId, damage, fightData: fightData(game), fightDataTwo: fightData(game, 2) },
        {
          show(reply) {
            // Stored before the result window opens. The reply has the rank and the items but not
            // the damage, so that is added here.
            realm.data = { ...reply, damage }
            conclude(game, true)
          },
        },
      )
    },

    // The realm's window reads the outcome from the mode field, and clears it.
    back: (_win, close) => UIMgr.show(UIEnums.DAOYUN, close),
    // Without a result there is no outcome to read, so the mode field is cleared here, before the
    // window opens.
    leave() {
      SceneModel.daoyun = undefined
      UIMgr.show(UIEnums.DAOYUN)
    },
  }
}
