/*
 * Builds the mode object for a boss fight that is scored by health taken from the boss. Each
 * health change updates fight.hp, while SceneModel.worldbossharm holds what an earlier team did,
 * and their sum feeds both the ranking and the final request. For a boss of the multi type, the
 * end of the first fight starts a second one instead of sending a result. The fight object
 * outlives both runs and carries the index and damage between them.
 */
import { TeamEnumMulti, TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { fightTimers } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { WorldBossFight } from '#model/scene/modes.ts'
import type { EnterData } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { WORLD_BOSS_TEMPLATE } from '#modules/activityworldboss/rules.ts'
import type { Game } from '#src/Game.ts'
import type { Answer, Events } from '#types'
import { updateWorldBoss } from '../game/entrances.ts'
import { useSavedTeam } from '../game/teams.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { BattleMode } from './BattleMode.ts'
import { DungeonType, reportFight } from './reports.ts'
import { conclude, enterRequest, type ItemMap, returnsTo, sendResult } from './requests.ts'
import { healthLost, survivors } from './summary.ts'

declare module '#types' {
  interface Messages {
    /** The fight against the world boss begins; the damage done to it. */
    13652: { ask: { bossId: number }; answer: EnterData }
    13653: {
      ask: { bossId: number; harm: number; extraHeroNum: number }
      answer: { rewardMap: ItemMap | null; validState?: number }
    }
  }
}

const SECOND_STAGE = 2
const EFFECT_RETRY_MS = 1000

/** The second team takes over at once, on the assets that are loaded. */
function startSecondFight(game: Game, fight: WorldBossFight): void {
  // The first team's damage is put aside before hp is zeroed below; the other order would lose it.
  SceneModel.worldbossharm = fight.hp ?? 0
  game._norelease = true
  game.endGame()
  // worldBoss reads the index once, when it is called, so it must be set before the start event
  // for the second team to be chosen.
  fight.index = 1
  fight.hp = 0
  SceneModel.ActivityWorldBoss = fight
  MsgMgr.emit('STARTGAME')
}

/** The bar's window hears of the effects by itself, once it is there. */
function announceEffect(...change: Events['HPBARBUFF']): void {
  const [, , boss] = change
  if (UIMgr.isShow(UIEnums.ACTIVITYWORLDBOSSBAR)) return
  // The wait may outlast the fight or the boss, so both are checked again before the event is
  // sent.
  const again = () => SceneModel.running && boss.valid && MsgMgr.emit('HPBARBUFF', ...change)
  fightTimers.setTimeout(again, EFFECT_RETRY_MS)
}

async function loadRanking() {
  // Without a current activity the lookup falls back to key 0, and if no row is found the term
  // asked for is 0.
  const activity = DBMgr.data.activityDB[ActivityModel.getTemplateCurActivity(WORLD_BOSS_TEMPLATE) ?? 0]
  const { recordFightValueList, sortNum = 0 } = await new Promise<Answer<13651>>(resolve =>
    Http.send(13651, { term: activity?.stage ?? 0 }, resolve),
  )
  // Only the first element of each list is used; if it is missing, the entry gets an empty name
  // and 0 damage.
  const entries = (recordFightValueList ?? []).map(([best]) => {
    const damage = best?.damage ?? 0
    return { name: best?.userName ?? '', damage, score: DBMgr.formatNum(damage) }
  })
  return { entries, target: ActivityModel.getTargetRank(sortNum) }
}

/** The world boss of the activity. Only the damage counts; some bosses are fought twice, by two teams in turn. */
export function worldBoss(fight: WorldBossFight): BattleMode {
  const { base, isBossMultiType } = fight
  const isSecondFight = fight.index === 1
  const dungeon = { type: DungeonType.worldBoss, id: base.id }
  const daysBonus = (side: 'skillid' | 'skillid1') => {
    // A missing row or a skill of 0 means no bonus and gives an empty list, so no skill id of 0 is
    // passed on.
    const skill = DBMgr.data.WorldBossBuffDB[fight.buffId]?.[side] ?? 0
    return skill > 0 ? [skill] : []
  }
  const noteDamage = (boss: RoleBase) => {
    // Once the result is in, fight.hp holds the total of both teams. A late health change would
    // overwrite it with this boss's loss alone.
    if (fight.isEnd) return
    fight.hp = healthLost(boss)
    updateWorldBoss()
  }
  return {
    team: () => useSavedTeam(isSecondFight ? TeamEnums.PVE_ACT_BOSS2 : TeamEnums.PVE_ACT_BOSS1),
    plan(game) {
      // What an earlier run left here when it was broken off doesn't count.
      if (!isSecondFight) SceneModel.worldbossharm = 0
      game._worldbosssecond = DBMgr.activityToStageValue(base.act_id) === SECOND_STAGE
      game._lockcamera = game._worldbosssecond
      return { waves: base.monsterWaveID, time: base.time, backHangUp: true }
    },
    entrance: () => ({
      scene: base.sceneImage,
      request: isSecondFight ? undefined : enterRequest(13652, { bossId: base.id }),
    }),
    music: () => base.sceneSoundID,
    keepsMusic: true,
    hugeEnemies: true,
    bossEntrance: { pan: 300, opensSky: true, holdsBoss: true },
    mayBeFollowed: true,
    continues: isSecondFight,
    bossWindow: {
      id: UIEnums.ACTIVITYWORLDBOSSBAR,
      comesWithHud: true,
      bossCame: noteDamage,
      healthChanged: noteDamage,
      effectChanged: announceEffect,
    },
    ranking: {
      load: loadRanking,
      // The running total of both teams: 5000 put aside from the first and 3000 so far from the
      // second show as 8000.
      damage: () => (fight.hp ?? 0) + SceneModel.worldbossharm,
      format: DBMgr.formatNum,
      isOpen: true,
    },
    heroBonus() {
      // Picks the first bracket whose level is at least the player's. With brackets 30, 60 and 90,
      // level 45 gives index 1 and so the second buff. Above the last bracket the index is -1 and
      // the buff is undefined.
      const bracket = base.CompesitionLv.findIndex(level => level >= UserModel.instance.userLv)
      return { worldBossBuff: base.CompesitionBuff[bracket] }
    },
    heroPassives: () => daysBonus('skillid'),
    monsterPassives: () => daysBonus('skillid1'),
    dungeon: () => dungeon,
    report(game, win) {
      const teams = isBossMultiType ? TeamEnumMulti.actBossMulti : [TeamEnums.PVE_ACT_BOSS1]
      reportFight(game, dungeon, win, { teams, damage: fight.hp })
    },

    result(game) {
      // The first of two fights sends no result; its damage goes out with the second team's.
      if (isBossMultiType && !isSecondFight) return startSecondFight(game, fight)
      // The sum must be taken before the fields below are reset.
      const harm = (fight.hp ?? 0) + SceneModel.worldbossharm
      fight.index = undefined
      fight.isEnd = true
      // With the total in hp and worldbossharm at 0, the ranking's sum stays the same after the
      // end. Clearing the index makes a later call with this object begin with the first team.
      fight.hp = harm
      SceneModel.worldbossharm = 0
      sendResult(
        game,
        13653,
        { bossId: base.id, harm, extraHeroNum: survivors(game) },
        {
          show: ({ rewardMap, validState }) => conclude(game, true, { dropItem: rewardMap ?? {}, validState }),
        },
      )
    },
    ...returnsTo(UIEnums.ACTIVITYWORLDBOSS),
  }
}
