import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { onOtherPlayer } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { AreaStageRecord, SecretAreaInfo } from './messages.ts'
import { type AreaStage, isAreaStageOpen } from './rules.ts'

type Boss = Row<'SecretareaMonsterDB'>

/** The secret area as the server last told it, and what the player has chosen there. */
export class HunDunModel {
  static secretareaId = 1
  static secretareaType = 1
  static secretareaMap: ById<AreaStageRecord> = {}
  static randomBossMap: SecretAreaInfo['sTypeMap'] = {}
  /** Claimed rewards; the area window names them too. */
  static rewardIdList: number[] = []
  static freeChallengeNum = 0
  static extFreeNum = 0
  static ciTiaoList: number[] = []
  static isFirst = false
  /** Set while the windows open again after a fight. */
  static backState: '' | 'fightEnd' = ''
  /** The records as the last fight found them. */
  static saveOldSecretareaMap: ById<AreaStageRecord> = {}
  /** Place of the chosen stage in its list. */
  static difficultySelectMap = 0
  /** Place of the chosen entry in a list of types. */
  static typeSelectIndex = 0
  static #monsters: Map<number, Boss[]> | undefined
  static #types: AreaStage[] | undefined

  static rqstInfoData(done: (info: SecretAreaInfo) => void): void {
    Http.send(12301, {}, info => {
      this.secretareaMap = info.secretareaMap
      this.rewardIdList = info.rewardIdList
      this.freeChallengeNum = info.freeChallengeNum
      this.extFreeNum = info.extFreeNum
      done(info)
    })
  }

  /** Free attempts that are left. */
  static get freeNum(): number {
    return this.extFreeNum - this.freeChallengeNum
  }

  static isUnlockGuanKa(stageId: number): boolean {
    const stage = DBMgr.row('SecretareaCheckpointsDB', stageId)
    return stage !== undefined && isAreaStageOpen(stage, this.secretareaMap)
  }

  static get getMonsterGroup(): ReadonlyMap<number, readonly Boss[]> {
    if (this.#monsters) return this.#monsters
    const groups = new Map<number, Boss[]>()
    for (const boss of Object.values(DBMgr.data.SecretareaMonsterDB)) {
      groups.set(boss.group, [...(groups.get(boss.group) ?? []), boss])
    }
    this.#monsters = groups
    return groups
  }

  static getMonsterDataTable(group: number, stageId: number): Boss | undefined {
    return this.getMonsterGroup.get(group)?.find(({ scID }) => scID === stageId)
  }

  static getCiTiaoTable(): Row<'SecretareaGlossaryDB'>[] {
    return Object.values(DBMgr.data.SecretareaGlossaryDB)
  }

  /** The last stage of each type. */
  static getTypeGroup(): AreaStage[] {
    this.#types ??= Object.values(DBMgr.secretareaGroup[this.secretareaId] ?? {}).flatMap(stages => stages.at(-1) ?? [])
    return this.#types
  }

  static forget(): void {
    Object.assign(this, {
      secretareaMap: {},
      randomBossMap: {},
      rewardIdList: [],
      freeChallengeNum: 0,
      extFreeNum: 0,
      ciTiaoList: [],
      saveOldSecretareaMap: {},
      backState: '',
      isFirst: false,
    })
  }
}

onOtherPlayer(() => HunDunModel.forget())
