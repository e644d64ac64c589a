import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import type { Links, Pair, Rows } from '#model/db.ts'
import { rows as unlocks } from './FunctionUnlockDB.ts'

/** A feature announced before it opens. */
export interface FunctionPreviewRow {
  id: number
  functionID: number
  name: string
  /** From this level on its tab can be chosen. */
  level: number
  conditions: string
  /** Under "others/". */
  picture: string
  description: string
  /** The tasks that teach it, and the reward for them all. */
  task: number[]
  reward: Pair[]
  /** 1: the main screen's button may announce it, with this frame of "ui/funPreview", this text and this effect, if any. */
  functionDisplay: number
  entrance: string
  entryConditions: string
  entranceDx: string
}

export const links: Links<FunctionPreviewRow> = { functionID: 'FunctionUnlockDB', task: 'TaskDB', reward: 'pairs' }

function preview(id: number, functionID: number, key: string, level: number, task: number[], description: string): FunctionPreviewRow {
  const { name = '', clew = '' } = unlocks[functionID] ?? {}
  return {
    id, functionID, name, level, task, description, conditions: clew, picture: `yugao_${key}`, reward: [[ItemEnums.GOLD, 50 * id], [ItemEnums.CHOUKA, 1]],
    functionDisplay: 1, entrance: `icon_yugao_${key}`, entryConditions: clew, entranceDx: '',
  }
}

export const rows: Rows<FunctionPreviewRow> = {
  1: preview(1, Feature.QUICK_BATTLE, 'kuaisu', 1, [6001, 6002], '立刻获得两小时的挂机收益。每天都有免费次数，通关越多，收益越高。'),
  2: preview(2, Feature.SHOP, 'fangshi', 1, [6011, 6012], '丹药、装备与奇珍每日上新，还有一份免费的礼物等你来取。'),
  3: preview(3, Feature.DISPATCH, 'paiqian', 1, [6021, 6022], '让英雄出门游历，带回铜钱、仙玉和求仙令。派遣中的英雄照常上阵。'),
  4: preview(4, Feature.TRADER, 'shangren', 5, [6041], '云游商人每次只带六件货物，常有折扣。看不中，就请他换一批。'),
  5: preview(5, Feature.ARTIFACT_SUMMON, 'shenbing', 8, [6031], '每位橙色英雄都有一件本命神兵。请来神兵，英雄便能领悟新的技能。'),
  6: preview(6, Feature.TREASURES, 'gubao', 12, [6051, 6052], '凭寻宝图寻访上古遗珍。每得一件，全队的属性便添一分。'),
  7: preview(7, Feature.CREATURES, 'lingshou', 18, [6061, 6062], '在仙山孵化异兽，喂养它们成长，带上战场助阵。'),
  8: preview(8, Feature.CHAOS_LABYRINTH, 'migong', 22, [6071, 6072], '四凶之魂盘踞迷宫深处。降伏它们，便能夺得成套的神魂。'),
  9: preview(9, Feature.COMPETITION, 'qunxian', 26, [6081, 6082], '三支队伍轮番登场，三局两胜。每周都有新的名次与彩头。'),
  10: preview(10, Feature.SECRET_REALM, 'yishou', 30, [6091], '异兽每周来袭。两支队伍一同出战，伤害越高，奖励越丰厚。'),
}
