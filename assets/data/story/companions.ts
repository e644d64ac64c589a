import { left, right } from './script.ts'

// The three heroes with whom every player sets out, and who do most of the talking.

export const jingwei = left('精卫', 'Hero_jingwei')
export const kuafu = left('夸父', 'Hero_kuafu')
export const nvjiao = left('女娇', 'Hero_nvjiao')

/** A boss is drawn half as large again as a hero, so it needs less zoom than other figures. */
const BOSS_ZOOM = 1.45

export const boss = (name: string, figure: string, zoom = BOSS_ZOOM) => right(name, figure, zoom)
