/*
 * Collects what raises a hero from outside his own growth and adds it up by attribute. ownGains
 * fills a HeroGains from the player's data, while other callers may pass one with just a few
 * sources. sumGains then walks through the sources and adds each one that is present into a single
 * map. panelOf in panel.ts applies that map to the hero's grown values, and adds the artifact's
 * own attributes itself, after the same countsWeapon check.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import type { Attr } from '#model/db.ts'
import type { AtlasRecord, ById, EquipSlotRecord, GubaoRecord, WeaponRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { affixAttribute } from '#modules/yibao/rules.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { DBMgr } from '../DBMgr.ts'
import { equipSuit, pieces } from './equips.ts'
import { heroPillToAtt } from './pills.ts'
import { heroSoulMapAttr, type Soul, type SoulSlots } from './souls.ts'
import { type AttrMap, addMap, addPairs } from './sums.ts'
import { getActiveGuBaoAttr, getGuBaoSuiteAttr, gubaoBaseAtts, gubaoSkillAtts } from './treasures.ts'

/** What raises a hero beside his own growth. Whatever is absent adds nothing. */
export interface HeroGains {
  equips?: ById<Pick<EquipSlotRecord, 'itemId'>>
  /** Counts once artifacts are open. */
  weapon?: WeaponRecord
  refits?: ById<{ refitId: number; value: number }>
  gubaos?: ById<GubaoRecord>
  gubaoSkills?: ById<{ effectNum: number }>
  atlas?: ById<AtlasRecord>
  pills?: ById<ById<{ num: number }>>
  formations?: ById<{ stageId: number }>
  titleId?: number
  soulSlots?: SoulSlots
  souls?: ById<Soul>
  raceLv?: number
  /** The sage seat that the player holds. */
  sagePoint?: number
  /** The player's own active treasures count, at the level that they share. */
  activeGubaos?: ById<{ star: number }>
  gubaoSuites?: ById<{ star: number }>
}

/**
 * Has to stay ascending, because equipAtts stops at the first size that the worn pieces do not
 * reach.
 */
const SUIT_SIZES = [2, 3, 4, 5, 6] as const

/** All of the player's gains for one of his heroes. */
export function ownGains(hero: Num): HeroGains {
  const user = UserModel.instance
  return {
    equips: user.heroEquipMap[hero],
    weapon: user.weaponMap[hero],
    refits: user.weaponRefitMap[hero],
    gubaos: user.gubaoMap,
    gubaoSkills: user.gubaoSkillMap,
    atlas: SceneModel.atlas,
    pills: user.getRolePelletInfo(hero),
    formations: user.formationsMap,
    titleId: user.maxTianDaoId,
    soulSlots: user.heroSoulMap[hero],
    souls: user.soulMap,
    raceLv: user.getRaceLv(DBMgr.data.RoleDB[hero]?.racialType ?? 0),
    sagePoint: user.sagePoint,
    activeGubaos: user.activeGubaoMap,
    gubaoSuites: user.gubaoSuiteMap,
  }
}

/** Sums all gains by attribute, but for what an artifact gives by itself. */
export function sumGains(hero: Num, gains: HeroGains): AttrMap {
  const { equips, weapon, gubaos, gubaoSkills, titleId, raceLv, sagePoint } = gains
  // The later lines add into this object in place. equipAtts builds a new one on each call, so no
  // shared data is changed.
  const sums = equips ? equipAtts(equips) : {}
  // Recast lines count only while the artifact itself does: the hero has artifact forms, its level
  // is above 0 and the function is open.
  if (weapon && countsWeapon(hero, weapon)) addPairs(sums, refitLines(weapon, gains.refits ?? {}))
  if (gubaos) addMap(sums, gubaoBaseAtts(gubaos))
  if (gubaoSkills) addMap(sums, gubaoSkillAtts(hero, gubaos, gubaoSkills))
  if (gains.atlas) addMap(sums, atlasAtts(gains.atlas))
  if (gains.pills) addMap(sums, heroPillToAtt(gains.pills))
  if (titleId) addPairs(sums, DBMgr.data.TiandaoTaskDB[titleId]?.titleMarkup)
  if (gains.formations) addMap(sums, formationAtt(gains.formations))
  if (gains.soulSlots) addMap(sums, heroSoulMapAttr(gains.soulSlots, gains.souls))
  if (raceLv) addPairs(sums, raceAttrs(DBMgr.data.RoleDB[hero]?.racialType ?? 0, raceLv), num)
  if (sagePoint) addPairs(sums, DBMgr.data.SageInfoDB[sagePoint]?.titleMarkup, num)
  // Only the presence of `activeGubaos` matters here: its content is not passed on, so a caller
  // cannot preview other active treasures through this field.
  if (gains.activeGubaos) addMap(sums, getActiveGuBaoAttr())
  if (gains.gubaoSuites) addMap(sums, getGuBaoSuiteAttr(gains.gubaoSuites))
  return sums
}

function equipAtts(equips: NonNullable<HeroGains['equips']>): AttrMap {
  const sums: AttrMap = {}
  for (const piece of pieces(equips)) addPairs(sums, piece.baseAttribute)
  for (const size of SUIT_SIZES) {
    // The pieces are sorted by falling SuitId and the one at `size - 1` decides. With suits 30,
    // 30, 20 and 20, size 2 takes its bonus from suit 30, sizes 3 and 4 take theirs from suit 20,
    // and size 5 finds no piece and ends the loop.
    const piece = equipSuit(size, equips)
    if (!piece) break
    // Only the first pair of a suit's bonus is added to the sums.
    addPairs(sums, DBMgr.data.EquipSuitDB[piece.SuitId]?.[`suiteAttribute${size}`].slice(0, 1))
  }
  return sums
}

export function weaponsOpen(): boolean {
  return SceneModel.checkFunction(UIEnums.YIBAO, false)
}

/** Whether a hero has an artifact that counts. */
export function countsWeapon(hero: Num, weapon: WeaponRecord): boolean {
  return (DBMgr.data.RoleDB[hero]?.weaponID.length ?? 0) > 0 && weapon.lv > 0 && weaponsOpen()
}

/** The recast lines that an artifact has at its star. */
function refitLines({ heroId, starLv }: WeaponRecord, refits: NonNullable<HeroGains['refits']>): Attr[] {
  // The star is the index into the hero's list of artifact forms, and the form decides how many
  // recast lines count.
  const form = DBMgr.data.WeaponDB[DBMgr.data.RoleDB[heroId]?.weaponID[starLv] ?? 0]
  const lines = Array.from({ length: form?.refitAttributeRows ?? 0 }, (_, i) => refits[i + 1])
  return lines.flatMap(line => {
    const affix = DBMgr.data.WeaponRefitDB[line?.refitId ?? 0]
    return line && affix ? [affixAttribute(affix, line.value)] : []
  })
}

export function atlasAtts(atlas: HeroGains['atlas'] = {}): AttrMap {
  // Rows are keyed by hero and level together, so level 3 of hero 12 is found under `12-3`.
  const rows = Object.values(atlas).map(({ aHeroId, aLv }) => DBMgr.atlasHero[`${aHeroId}-${aLv}`])
  return addPairs(
    {},
    rows.flatMap(row => row?.atlasAddition ?? []),
  )
}

/** Stage 0 of a formation is the one that was not begun. */
export function formationAtt(formations: HeroGains['formations'] = {}): AttrMap {
  const sums: AttrMap = {}
  for (const { id } of Object.values(DBMgr.data.FormationsDB)) {
    const stage = DBMgr.data.FormationsStageDB[formations[id]?.stageId ?? '']
    if (stage && stage.stage > 0) addPairs(sums, stage.attribute)
  }
  return sums
}

/** The last level of a totem holds for all above it. */
export function raceAttrs(race: Num, level: number): Attr[] {
  const levels = DBMgr.raceTotemAttrMap[race] ?? []
  // If the rows end at index 10, level 12 gets the row at 10. A race without rows gives an empty
  // list.
  return (levels[level] ?? levels.at(-1))?.attribute ?? []
}
