import type { ById, CreaturRecord, TeamRecord } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'

/** A seat, and who holds it. */
export interface SageSeat {
  point: number
  /** 0 or absent while it is vacant. */
  uId?: number
  userName?: string
  userModel?: Num
  /** Layers that its holder has climbed. */
  stageId?: number
}

/** A seat as the player has tapped it. */
export interface ChosenSeat extends SageSeat {
  /** The seat that he holds himself, 0 for none. */
  myPoint?: number
  isCrossServer?: boolean
}

/** A challenge of a seat; times are in milliseconds. */
export interface SageRecord {
  uId: number
  userPic: Num
  userLv: number
  userHeadsFrame: number
  userHeadsFrameExt: string
  userName: string
  contendTime: number
  /** Layers that it has climbed; 0 where the guards held. */
  stageNum: number
  fightInfo: {
    fightValue: number
    heroMap: ById<{ roleId: number; lv: number; starLv: number }>
    team: Pick<TeamRecord, 'teamHeroIdList' | 'gubaoId'>
    teamCreatur?: Pick<CreaturRecord, 'creaturNo' | 'quality'> | null
  }
}

interface Defence {
  /** Repelled challenges of this day, and since the seat was taken. */
  defendLocalNum?: number
  defendNum?: number
}

export interface LocalSeatDetail extends Defence {
  userId?: number
  userName?: string
  userModel?: Num
  stageId?: number
  /** The player's rank in the arena. */
  rankNum?: number
  defendDayNum?: number
  recordInfoList: SageRecord[] | null
}

export interface CrossSeatDetail extends Defence {
  sageInfo?: { uId: number; userName: string; userModel: Num; stageId: number; occupyTime: number } | null
  arenaRank?: number
  recordList: SageRecord[] | null
}

interface SeatRequest<Answer> {
  ask: { point: number }
  answer: Answer
}

declare module '#types' {
  interface Messages {
    /** The seats of this server, and those that several servers share. */
    14520: { ask: object; answer: { rankList: SageSeat[] | null } }
    14530111: { ask: object; answer: { rankList: SageSeat[] | null } }
    /** A seat, the beginning of a challenge, and the records; each for both kinds of seats. */
    14524: SeatRequest<LocalSeatDetail>
    14534: SeatRequest<CrossSeatDetail>
    14521: { ask: { point: number; upgradeNum: number; stageId: number }; answer: { rankNum: number } }
    14531: { ask: { point: number; stageNum: number; stageId: number }; answer: object }
    14523: SeatRequest<{ recordInfoList: SageRecord[] | null }>
    14533: SeatRequest<{ recordList: SageRecord[] | null }>
    /** The game servers that share a contest. */
    10151: { ask: { funId: number }; answer: { serverList: { name: string }[] | null } }
  }
  interface Events {
    SAGEINHERIT: [seat: ChosenSeat]
    SAGECHALLANGERECORD: [seat: ChosenSeat]
    SAGEREALFIGHTTIP: [needs: { parameter: number; rankNum: number }]
    SAGECROSSSERVER: [contest: { time: number; funId: number }]
    /** Somebody else holds a seat now. */
    SAGEREFRESH: []
  }
}
