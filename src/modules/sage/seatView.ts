import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import type { ChosenSeat, SageRecord } from './messages.ts'
import { SageModel } from './SageModel.ts'

/** A seat as its window shows it. The server names the same things in two ways, by the kind of seat. */
export interface SeatView {
  /** 0 while it is vacant. */
  holder: number
  name: string
  model: Num
  layer: number
  rank: number
  daysHeld: number
  records: readonly SageRecord[]
}

export function viewSeat({ isCrossServer, stageId = 0 }: ChosenSeat): SeatView {
  const detail = SageModel.pointrqsd ?? {}
  const vacant = DBMgr.getLang(1469 /* 虚位以待 */)
  const rank = detail.rankNum ?? 0
  if (!isCrossServer) {
    return {
      ...{ holder: detail.userId ?? 0, name: detail.userName || vacant, model: detail.userModel ?? 0 },
      ...{ layer: detail.stageId ?? 0, rank, daysHeld: detail.defendDayNum ?? 0 },
      records: detail.recordInfoList ?? [],
    }
  }
  const { sageInfo } = detail
  return {
    ...{ holder: sageInfo?.uId ?? 0, name: sageInfo?.userName ?? vacant, model: sageInfo?.userModel ?? 0 },
    ...{
      layer: sageInfo?.stageId ?? stageId,
      rank,
      daysHeld: sageInfo ? SageModel.getSageDay(sageInfo.occupyTime) : 0,
    },
    records: detail.recordList ?? [],
  }
}
