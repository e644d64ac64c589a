/*
 * Runs a tollgate as a chain of single duels that share one record. `plan` fields the first hero
 * in line against waves or a made-up team. `settleDuel` then sends a loser to the end of the line,
 * notes the enemies' health and either starts the next duel or sends the result. The line, the
 * fallen, the wounds and the health for the final request live in the gate record, since every
 * duel is a fight of its own.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { KunlunFight } from '#model/scene/modes.ts'
import type { EnterData } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import { stopAscent } from '#modules/xunxian/duel.ts'
import { KunlunModel } from '#modules/xunxian/KunlunModel.ts'
import type { Game } from '#src/Game.ts'
import type { Num } from '#types'
import { int, WHOLE } from '#utils/num.ts'
import { BOSS_THEME } from '../fighter/sounds.ts'
import { enemyFighters, heroNode, opponentNode } from '../game/fighters.ts'
import { fieldHeroes } from '../game/teams.ts'
import type { RoleBase } from '../RoleBase.ts'
import type { BattleMode } from './BattleMode.ts'
import { enterRequest, type ItemMap, sendResult } from './requests.ts'
import { playAutomatically, robotTeam } from './rivals.ts'
import { Suppression } from './suppression.ts'

declare module '#types' {
  interface Messages {
    /** A hero's duel begins; the tollgate is won or lost. */
    14106: { ask: { tollgateId: number; heroId: number }; answer: EnterData }
    14107: {
      ask: { tollgateId: number; isWin: boolean; heroHpMap: ById<number>; duration: number }
      answer: { rewardMap: ItemMap | null }
    }
  }
  interface Events {
    KUNLUNRESULT: [result: { isWin: boolean; reward: ItemMap | null }]
  }
}

const HEROES_IN_TURN = 3

/** The fallen hero goes to the end of the line, and the next one is first. */
function retire(gate: KunlunFight, hero: string): void {
  // With a, b and c in line, the fall of a gives b, c, a, and `plan` takes b next. The hero stays
  // in the list, and `dieList` counts the losses.
  gate.battleList = [...(gate.battleList ?? []).filter(id => id !== hero), hero]
  gate.dieList = [...(gate.dieList ?? []), hero]
}

/** The next hero meets the enemies as this one left them. */
function carryEnemyHealth(game: Game, gate: KunlunFight): void {
  const note = (id: Num, enemy: RoleBase | undefined) => {
    // In ten-thousandths, like the health that `enemyHealth` hands back: 1,500 of 6,000 is 2,500.
    // An enemy that isn't found keeps its earlier entry.
    if (enemy) gate.enemyMap = { ...gate.enemyMap, [id]: { per: (enemy.vo.curHp / enemy.vo.hp) * WHOLE } }
  }
  const [rival] = game.rivals?.ids ?? []
  if (rival) {
    note(rival, opponentNode(game, rival))
    // A made-up team is noted by its first fighter only, and the waves below don't concern it.
    return
  }
  // The round may have run past the last wave: 4 with three waves becomes 3, which reads the entry
  // at index 2.
  SceneModel.round = Math.min(SceneModel.round, game._waves.length)
  for (const id of DBMgr.data.MonsterWaveDB[game._waves[SceneModel.round - 1] ?? 0]?.monsterID ?? []) {
    note(
      id,
      enemyFighters(game).find(enemy => enemy.vo.roleId === id),
    )
  }
}

function settleDuel(game: Game, gate: KunlunFight, survived: boolean): void {
  const [id = ''] = game._battleList
  let isWin = survived || game._enemyalldie
  if (!isWin) retire(gate, id)
  const carried = gate.kunLunHeroMap?.[id]
  // Marks the hero as used up whether he won or lost, as `hasFallen` takes 0 for fallen. A hero
  // without an entry never counts as fallen there.
  if (carried) carried.extraHp = 0
  carryEnemyHealth(game, gate)

  // When time is up between two heroes, the one with more health left has won.
  const health = heroNode(game, id)?.vo.curHp ?? 0
  const rivalHealth = opponentNode(game, game.rivals?.ids[0])?.vo.curHp ?? 0
  // Needs a strict lead: 3,000 against 2,500 wins, equal health loses. If either has no health
  // left, the verdict from above stands.
  if (health > 0 && rivalHealth > 0) isWin = health > rivalHealth
  // Adds to the notes of the earlier duels, so that the one request at the end covers the heroes
  // who fought. Here it is health in points, not a share.
  gate.resultData = { ...gate.resultData, [id]: isWin ? health : 0 }
  // After the first or second loss nothing is sent and the next duel starts. A win or the third
  // loss goes on to the request.
  if (!isWin && (gate.dieList?.length ?? 0) < HEROES_IN_TURN) {
    MsgMgr.emit('STARTGAME')
    return
  }

  // With a `time` of 60 and a `_gametime` of 20 the duration is 40.
  const duration = gate.time - game._gametime
  sendResult(
    game,
    14107,
    { tollgateId: gate.id, isWin, heroHpMap: gate.resultData, duration },
    {
      keep() {
        // Kept until the answer is there; left in place, the notes would be mixed into the next
        // try of this gate.
        gate.resultData = undefined
      },
      show: ({ rewardMap }) => UIMgr.dispatch(UIEnums.KUNLUNRESULT, 'KUNLUNRESULT', { isWin, reward: rewardMap }),
    },
  )
}

/** A tollgate of the ascent of Kunlun: three heroes try it one after the other, each alone. */
export function kunlun(gate: KunlunFight): BattleMode {
  const enemyHealth = (id: Num) => gate.enemyMap?.[id]?.per
  return {
    team: () => TeamEnums.PVE_KUNLUN,
    plan(game) {
      // An order of its own: meanwhile the player may put another team together.
      gate.battleList ??= [...UserModel.instance.battleList]
      // The hero fields alone and is his own captain. He must be fielded here, since `entrance`
      // and `settleDuel` take him from the battle list.
      const [hero = ''] = gate.battleList
      fieldHeroes(game, [hero], hero)
      playAutomatically(game)
      // Not by `curFight`: the player may be choosing the team of another fight meanwhile.
      const supress = SceneModel.powerSuppress(Suppression.kunlun, gate.BattlePower, 0, AttMgr.myHeroFight(hero))
      const plan = { time: gate.time, supress }
      // Waves take their wounds from `monsterHealth`, a made-up team from the `health` in its
      // line-up. Both read the same notes.
      if (gate.monsterWaveID.length > 0) return { ...plan, waves: gate.monsterWaveID }
      gate.robotdata = KunlunModel.formatRobotData(gate.RobotID)
      return { ...plan, rivals: { ...robotTeam(gate.robotdata), treasureSkill: 0, health: enemyHealth } }
    },
    entrance: ({ _battleList: [hero] }) => ({
      scene: gate.sceneImage,
      request: enterRequest(14106, { tollgateId: gate.id, heroId: int(hero) }),
      waits: true,
    }),
    music: () => BOSS_THEME,
    mayBeFollowed: true,
    autoOnly: [2242, '昆仑登仙'],
    duel: {
      isHeld: () => gate.isStop === true,
      heroes: () => gate.battleList ?? [],
      hasFallen(id) {
        const left = gate.kunLunHeroMap?.[id]
        return left !== undefined && !left.extraHp
      },
      lentSkills() {
        // Goes by the present order, so the lent skills change hands as the line moves: once the
        // first hero has fallen, the former third is second.
        const [, second, third] = gate.battleList ?? []
        return [
          { hero: second, byRun: KunlunModel.skill1 },
          { hero: third, byRun: KunlunModel.skill2 },
        ]
      },
    },
    heroHealth(id) {
      const carried = gate.kunLunHeroMap?.[id]
      // 2,000 of 8,000 gives 2,500. Without an entry the result is undefined rather than 0, which
      // would mean a fallen hero.
      return carried && (carried.extraHp / carried.totalHp) * WHOLE
    },
    monsterHealth: enemyHealth,

    result: (game, win) => settleDuel(game, gate, win),
    abandoned: stopAscent,
    leave() {
      // Drops the record with its line and wounds, so it must not be cleared between the duels of
      // one try.
      SceneModel.kunlun = undefined
      UIMgr.dispatch(UIEnums.KUNLUNASIMMORTAL, 'KUNLUNASIMMORTAL', { hideAuto: true })
    },
  }
}
