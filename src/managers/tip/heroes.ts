import { GrowthTab } from '#enums/GrowthTab.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import type { EquipSlotRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { HeroModel } from '#modules/hero/HeroModel.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { AttMgr } from '../AttMgr.ts'
import { DBMgr } from '../DBMgr.ts'
import type { HeroInfo } from './events.ts'

/** Only heroes above this quality are welcomed with a window of their own. */
const PURPLE = 4
/** An ornament's item id is this and its row's id. */
export const ORNAMENTS = 12_000

/** Tells about any hero, whosever he is. */
export function heroInfoTip(hero?: HeroInfo): void {
  if (hero) UIMgr.dispatch(UIEnums.HEROINFOTIP, 'HEROINFOTIP', hero)
}

/**
 * Tells about a hero of a list from which the player picks. The records of his own heroes name no owner; those of lent
 * ones name nobody, with a 0.
 */
export function listedHeroInfoTip(hero?: HeroInfo): void {
  if (hero) heroInfoTip({ uId: UserModel.instance.uId, ...hero })
}

export function MonsterInfoTip(monster: HeroInfo): void {
  UIMgr.dispatch(UIEnums.MONSTERINFOTIP, 'MONSTERINFOTIP', monster)
}

export function heroTip(id: Num, skillId?: Num, isShowBottom = false): void {
  UIMgr.dispatch(UIEnums.HEROTIP, 'HEROTIP', { id, skillId, isShowBottom })
}

const goOnWithResults = () => MsgMgr.emit('SUMMONRESULTCONTINUES')

/** Results go on behind the popup, and also where it can't be loaded. */
export function newheroTip(id: Num, cb?: () => void): void {
  const quality = DBMgr.row('RoleDB', id)?.quality ?? 0
  if (quality <= PURPLE) return
  UIMgr.dispatch(UIEnums.NEWHEROTIP, 'NEWHEROTIP', { id, cb })
  UIMgr.ifLoadFails(UIEnums.NEWHEROTIP, cb ?? goOnWithResults)
}

/** What the hero's pills gave him. */
export function heroPillAttTip(hero: Num): void {
  UIMgr.dispatch(UIEnums.HEROPIllATTTIP, 'HEROPIllATTTIP', AttMgr.getHeroPillAtt(hero))
}

export function heroBiography(hero: Num): void {
  UIMgr.dispatch(UIEnums.HEROBIOGRAPHY, 'HEROBIOGRAPHY', hero)
}

/** With its `hero`, a skill names the stars that raise it. */
export function showSkillTip(skillid: Num, lv: Num = 1, extra: Num = '', hero?: Num): void {
  UIMgr.dispatch(UIEnums.SKILLTIP, 'SKILLTIP', { skillid, lv, extra, hero })
}

/** A hero's occupation skill; `isActiveBth` offers to change it. */
export function occupationTip(heroId: Num, spSkillId: Num, spSkillLv: Num, isActiveBth = false): void {
  UIMgr.dispatch(UIEnums.OCCUPATIONTIP, 'OCCUPATIONSKILLTIP', { heroId, spSkillId, spSkillLv, isActiveBth })
}

/** The occupation skills that a hero can take. */
export function occupationFitoutTip(heroId: Num): void {
  UIMgr.dispatch(UIEnums.OCCUPATIONSKILLFITOUTTIP, 'OCCUPATIONSKILLFITOUTTIP', { heroId })
}

export function equipTip(id: Num, data?: EquipSlotRecord, type = 0): void {
  UIMgr.dispatch(UIEnums.EQUIPTIP, 'EQUIPTIP', { id, data, type })
}

/** By the ornament's row or by its item. */
export function ornamentPreviewTip(id: Num): void {
  const ornament = num(id)
  const row = ornament > ORNAMENTS ? ornament - ORNAMENTS : ornament
  UIMgr.dispatch(UIEnums.ORNAMENTPREVIEWTIP, 'ORNAMENTPREVIEWTIP', row)
}

export function soulTIp(id: Num, bgEnable = true): void {
  UIMgr.dispatch(UIEnums.SOULTIP, 'SOULTIP', { soul: UserModel.instance.soulMap[id], bgEnable })
}

/** A weapon that the player has for the first time. */
export function newWeaponTip(itemId: Num, cb?: () => void): void {
  UIMgr.dispatch(UIEnums.NEWWEAPONTIP, 'NEWWEAPONTIP', { itemId, cb })
  UIMgr.ifLoadFails(UIEnums.NEWWEAPONTIP, cb ?? goOnWithResults)
}

export function embattleReplaceTip(des: string, cb?: () => void): void {
  UIMgr.dispatch(UIEnums.EMBATTLEREPLACETIP, 'EMBATTLEREPLACETIP', { des, cb })
}

/** The windows in which heroes grow, and what keeps them shut. */
const growth: Readonly<Partial<Record<number, readonly [window: WindowId, opens?: (hero: Num) => boolean]>>> = {
  [GrowthTab.LEVEL]: [UIEnums.HERO],
  [GrowthTab.EQUIPMENT]: [UIEnums.HEROEQUIP],
  [GrowthTab.STARS]: [UIEnums.HEROEQUIP],
  [GrowthTab.ARTIFACT]: [UIEnums.YIBAO, hero => HeroModel.checkWeaponUnlock(hero, true)],
  [GrowthTab.SOULS]: [UIEnums.HEROSOUL],
  [GrowthTab.PILLS]: [UIEnums.HEROPILL, hero => HeroModel.checkPillUnlock(hero, true)],
}

/** Which heroes are left out, and the order of the others; see `updateHaveHeroList`. */
const choices: Readonly<Partial<Record<number, readonly [without: number[], order?: number]>>> = {
  [GrowthTab.STARS]: [[3]],
  [GrowthTab.ARTIFACT]: [[4], 4],
  [GrowthTab.PILLS]: [[5], 6],
}

/** Opens a window in which heroes grow, for the first who can. */
export function showHeroCultivate(kind: number): void {
  const [without, order] = choices[kind] ?? []
  const [first] = SceneModel.updateHaveHeroList(without, order)
  showHeroCultivateToToRole(kind, first?.id)
}

export function showHeroCultivateToToRole(kind: number, hero?: Num): void {
  const [window, opens] = growth[kind] ?? []
  if (!hero || !window) return
  SceneModel.panelheroid = num(hero)
  if (opens?.(hero) ?? true) UIMgr.show(window)
}
