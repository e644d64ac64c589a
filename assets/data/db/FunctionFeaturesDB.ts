import type { Links, Pair, Rows } from '#model/db.ts'

/** A part of a feature. */
export interface FunctionFeaturesRow {
  id: number
  /** The whole and the part, as rows of `FunctionUnlockDB`. */
  primaryId: number
  functionId: number
  /** What the part pays; shown once it is open, like its introduction. */
  rewardPreview: Pair[]
  introduceTips: string
  /** Its picture and its title in "ui/XunxianEntrance". */
  functionBackground: string
  functionName: string
}

export const links: Links<FunctionFeaturesRow> = {
  primaryId: 'FunctionUnlockDB',
  functionId: 'FunctionUnlockDB',
  rewardPreview: 'pairs',
}

export const rows: Rows<FunctionFeaturesRow> = {
  1: {
    id: 1, primaryId: 122, functionId: 123, rewardPreview: [[213, 1], [4, 1], [5, 1]], introduceTips: '三位英雄轮番闯关，直上昆仑之巅',
    functionBackground: 'img_xxwl_kunlun', functionName: 'wz_xxwl_kunlun',
  },
  2: {
    id: 2, primaryId: 122, functionId: 20, rewardPreview: [[28, 1], [4, 1], [20500, 1]], introduceTips: '乘槎出海，在仙岛的雾里寻路',
    functionBackground: 'img_xxwl_penglai', functionName: 'wz_xxwl_penglai',
  },
}
