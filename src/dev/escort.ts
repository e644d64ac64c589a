import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { UserModel } from '#model/UserModel.ts'
import { Escort } from '#modules/escort/Escort.ts'
import type { EscortData, ShipRecord } from '#modules/escort/messages.ts'

// For the sample cases of the escort's windows, which have to look the same at any hour.

const NO_SHIPS: EscortData = {
  ...{ robNum: 0, escortNum: 1, totalEscortNum: 1 },
  shipBaseInfoMap: null,
  shipRobotMap: null,
}

/** The player's ship: drawn, or so many minutes under way. */
export function keepSampleShip(id?: number, minutes?: number, counts?: Partial<EscortData>): void {
  const [now, uId] = [UserModel.instance.servertime, UserModel.instance.uId]
  const startTime = now - (minutes ?? 0) * MINUTE_MS
  const voyage = { startTime, endTime: startTime + 30 * MINUTE_MS, fairway: 2, rewardsType: 4 }
  const sailing = { ...voyage, reward: '3:51000&40001:5100&20500:26&78:34&4:26', rob: true, robUIdList: [19_001] }
  const escort: ShipRecord | null = id ? { id, uId, refreshNum: 1, ...(minutes !== undefined && sailing) } : null
  Escort.serverDataMap = { ...(Escort.serverDataMap ?? NO_SHIPS), ...counts, escort }
  MsgMgr.emit('ESCORTSHIPSELECTDEPARTHANDLE')
}
