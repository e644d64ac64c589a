/*
 * Sets up the fight against the guild's boss, which is measured by damage. The guild's active
 * skills are added to the heroes, the boss's window is told of changed effects, and `result` sends
 * the `hurt` gathered in the boss record. The answer decides what is shown, together with a record
 * flag worked out here.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { GuildBossFight } from '#model/scene/modes.ts'
import type { EnterData } from '#model/scene/records.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import type { BattleMode } from './BattleMode.ts'
import { DungeonType, reportedAs } from './reports.ts'
import { conclude, enterRequest, type Gains, type ItemMap, keepLevel, returnsTo, sendResult } from './requests.ts'

declare module '#types' {
  interface Messages {
    /** The fight against the guild's boss begins; the damage done to it. */
    12525: { ask: { copyId: number }; answer: EnterData }
    12526: {
      ask: { copyEndInfo: { copyId: number; damage: number } }
      answer: Gains & { win: boolean; rewardItemMap: ItemMap | null }
    }
  }
}

/** `effectType` of the guild skills that are passives against the guild's boss. */
const BOSS_PASSIVE = 6

function guildSkills(): Num[] {
  return Object.entries(UserModel.instance.guildSkillMap ?? {}).flatMap(([id, { activate }]) => {
    const row = DBMgr.data.GuildSkillDB[id]
    // Gives the first entry of `parameter`, or nothing for a skill that is inactive, unknown or of
    // another type. `flatMap` drops the empty lists, and `slice` copes with an empty `parameter`,
    // where an index would yield undefined.
    return activate && row?.effectType === BOSS_PASSIVE ? row.parameter.slice(0, 1) : []
  })
}

/** The guild's boss. Its bar's window counts the damage. */
export function guildBoss(boss: GuildBossFight): BattleMode {
  const copyId = boss.id
  return {
    team: () => TeamEnums.GUILDBOSS,
    plan: () => ({ waves: boss.monsterWaveID, time: boss.time, backHangUp: true }),
    entrance: () => ({ scene: boss.sceneImage, request: enterRequest(12525, { copyId }), waits: true }),
    music: () => boss.sceneSoundID,
    bossWindow: {
      id: UIEnums.GUILDBOSSBAR,
      isAnnounced: true,
      // Passes the arguments on unchanged, so the listeners of `GUILDBOSSBUFF` depend on their
      // order.
      effectChanged: (...change) => MsgMgr.emit('GUILDBOSSBUFF', ...change),
    },
    heroBonus: () => ({ skills: guildSkills() }),
    ...reportedAs({ type: DungeonType.guildBoss, id: copyId }, { teams: [TeamEnums.PVE] }),

    result(game) {
      // A fight in which no damage was noted is still sent, with 0.
      const damage = boss.hurt ?? 0
      sendResult(
        game,
        12526,
        { copyEndInfo: { copyId, damage } },
        {
          keep: keepLevel,
          show(reply) {
            // The field holds the earlier best until now and becomes a flag: 5,000 before and
            // 6,000 now gives true, an equal score false. A missing value turns into NaN, and the
            // comparison is false.
            boss.isNewRocord = Number(boss.isNewRocord) < damage
            conclude(game, reply.win, { dropItem: reply.rewardItemMap })
          },
        },
      )
    },
    ...returnsTo(UIEnums.GUILDBOSS),
  }
}
