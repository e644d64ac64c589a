/*
 * Runs a fight for a node in which wounds last beyond the fight. `plan` fields the team under role
 * ids and the guards with the health they have left. `result` measures three groups, own heroes,
 * hired heroes and guards, and sends their shares. Once the answer is there, `carryHealth` writes
 * the shares of the player's side into the hero records, where `heroHealth` finds them for the
 * next fight. The guards' health is fetched anew by `retry`.
 */
import { CampEnums } from '#enums/CampEnums.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ExpeditionFight, ExpeditionHero, ExpeditionResult } from '#model/scene/modes.ts'
import type { EnterData } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, WHOLE } from '#utils/num.ts'
import { BOSS_THEME } from '../fighter/sounds.ts'
import { heroNode, opponentNode, roleOf } from '../game/fighters.ts'
import { describeExpeditionHero } from '../game/heroRecords.ts'
import { treasureSkill } from '../game/teams.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { BattleMode, Rivals } from './BattleMode.ts'
import { DungeonType, reportedAs } from './reports.ts'
import { enterRequest, keepItems, openResult, sendResult } from './requests.ts'
import { arenaTime } from './rivals.ts'
import { Suppression } from './suppression.ts'

/** Hero -> health left, in ten-thousandths. */
type HealthMap = ById<number>

declare module '#types' {
  interface Messages {
    /** The guards of a node as they stand now. */
    12004: { ask: { nodeId: number }; answer: { monsterMap: ById<ExpeditionHero> } }
    /** The fight for a node begins, and ends. */
    12009: { ask: { nodeId: number }; answer: EnterData }
    12006: {
      ask: {
        nodeId: number
        fightRes: boolean
        mIdToHpMap: HealthMap
        heroIdToHpMap: HealthMap
        monsterIdToHpMap: HealthMap
      }
      answer: ExpeditionResult
    }
  }
}

const FIRST_HIRED_ID = 100_000
/**
 * The id alone decides which health field of a hero counts: 99,999 is an own hero with
 * `expeditionHp`, 100,000 a hired one with `currHp`.
 */
const isHired = (id: Num) => int(id) >= FIRST_HIRED_ID

function healthMap(ids: readonly string[], fighterOf: (id: string) => RoleBase | undefined): HealthMap {
  /** Whoever still lives has at least the smallest share, so that he isn't taken for fallen. */
  const share = (fighter?: RoleBase) =>
    fighter && fighter.vo.curHp > 0 ? Math.max(1, Math.floor((fighter.vo.curHp / fighter.vo.hp) * WHOLE)) : 0
  // Half of the health gives 5,000. With 1 point of 20,000 the share is 0.5, which rounds down to
  // 0 and is raised to 1. A fighter that isn't found gets 0, the same as a fallen one.
  return Object.fromEntries(ids.map(id => [id, share(fighterOf(id))]))
}

function carryHealth(own: HealthMap, hired: HealthMap): void {
  for (const [id, health] of Object.entries(own)) {
    // An own hero may be recorded in both places, and both must agree, since `heroHealth` reads
    // only the expedition's list.
    for (const hero of [UserModel.instance.heroMap[id], SceneModel.penglaiHerolist[id]])
      if (hero) hero.expeditionHp = health
  }
  for (const [id, health] of Object.entries(hired)) {
    const hero = SceneModel.penglaiHerolist[id]
    if (hero) hero.currHp = health
  }
}

function guards({ data: { monsterMap }, gubao }: ExpeditionFight): Rivals {
  const ids = Object.keys(monsterMap)
  return {
    ids,
    captain: ids[0] ?? 0,
    heroMap: monsterMap,
    treasureSkill: treasureSkill(gubao),
    describe: id => monsterMap[id] && describeExpeditionHero(monsterMap[id], CampEnums.ENEMYCAMP, 1),
    health: id => monsterMap[id]?.currHp,
    // Only an exact 0 means fallen. A guard without a noted health isn't fallen, and `health`
    // gives undefined for him.
    hasFallen: id => monsterMap[id]?.currHp === 0,
  }
}

/** A node of the expedition to Penglai. Both sides carry their wounds from fight to fight. */
export function expedition(node: ExpeditionFight): BattleMode {
  const { nodeId, monsterMap } = node.data
  return {
    team: () => TeamEnums.PL_PVE,
    plan(game) {
      // Cards know roles; hired heroes are listed by ids of their own.
      const conveyor = game._skillcell
      // `changePenglaiIds` yields the ids that the cards use, and `listedId` below leads from such
      // a role back to the listed hero.
      conveyor.battleList = SceneModel.changePenglaiIds(game._battleList).map(String)
      conveyor.heroMap = SceneModel.penglaiBattleTeamData
      // Turned into a role as well, to match the converted list. An id for which no role is found
      // stays as it is.
      SceneModel.captainid = roleOf(SceneModel.captainid)?.id ?? SceneModel.captainid
      conveyor.captainid = SceneModel.captainid
      const supress = SceneModel.powerSuppress(Suppression.expedition, SceneModel.enemyFight)
      return { time: arenaTime(), rivals: guards(node), supress }
    },
    entrance: () => ({ scene: node.sceneImage, request: enterRequest(12009, { nodeId }) }),
    music: () => BOSS_THEME,
    listedId: role => SceneModel.penglaiBattleTeamData[role]?.id,
    heroHealth: id => SceneModel.penglaiHerolist[id]?.[isHired(id) ? 'currHp' : 'expeditionHp'],
    heroBonus: () => ({ passives: SceneModel.penglaiStrengthenIdList }),
    ...reportedAs({ type: DungeonType.expedition, id: nodeId }),

    result(game, win) {
      // Clearing out the enemies counts as a win even if the fight was reported as lost.
      const fightRes = win || game._enemyalldie
      const hero = (id: string) => heroNode(game, id)
      // Own and hired heroes are sent in separate maps, because their shares end up in different
      // fields. Together the two filters cover the whole battle list, with no hero in both.
      const heroIdToHpMap = healthMap(
        game._battleList.filter(id => !isHired(id)),
        hero,
      )
      const mIdToHpMap = healthMap(game._battleList.filter(isHired), hero)
      const monsterIdToHpMap = healthMap(Object.keys(monsterMap), id => opponentNode(game, id))
      sendResult(
        game,
        12006,
        { nodeId, fightRes, mIdToHpMap, heroIdToHpMap, monsterIdToHpMap },
        {
          keep(reply) {
            keepItems(reply)
            // Waits for the answer, so a result that was never answered leaves the heroes' noted
            // health untouched.
            carryHealth(heroIdToHpMap, mIdToHpMap)
          },
          show(reply) {
            game.sendPointData(reply.win)
            const gubaoMarkupType = SceneModel.gubaoMarkupType.PENGLAIFIGHT
            openResult(fightRes, { dropItem: reply.dropItemMap, data: reply, gubaoMarkupType })
          },
        },
      )
    },

    retry(openFormation) {
      // Missing data counts as no stamina, so the retry is refused then too.
      if ((SceneModel.enterdata?.data?.expedition?.stamina ?? 0) < 1) {
        TipMgr.langTip(2050 /* 仙露不足，无法再战 */)
        return false
      }
      Http.send(12004, { nodeId }, reply => {
        // The line-up opens only after this, so that it shows the guards as the last fight left
        // them. `retry` itself has returned true by then, before the answer.
        if (SceneModel.prevdata) SceneModel.prevdata.monsterMap = reply.monsterMap
        openFormation()
      })
      return true
    },
    back(_win, close) {
      UIMgr.show(UIEnums.PENGLAIXIANJING, close)
      // `retry` reads the stamina from this data, so another try is possible only before going
      // back.
      if (SceneModel.enterdata) SceneModel.enterdata.data = undefined
    },
    leave: () => UIMgr.show(UIEnums.PENGLAIXIANJING),
  }
}
