import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'

/** "二阶段" */
export const stageName = (stage: number): string => `${Tool.numberToChinese(stage)}${DBMgr.getLang(1984 /* 阶段 */)}`
