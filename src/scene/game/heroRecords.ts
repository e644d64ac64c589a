/*
 * Turns a hero's stored progress into the two halves a fighter is built from. `growth` is copied
 * onto the fighter's `vo` before `data` goes to its `init`, so whatever `init` needs to find there
 * belongs in `growth`. Heroes lent by the mode, hired for the expedition or owned by the player
 * are all brought to this one shape, and own heroes then get the team's auras, creature and
 * bonuses on top.
 */
import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ExpeditionHero } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Game } from '#src/Game.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import type { HeroDescription } from '../modes/BattleMode.ts'

// From the player's data to what a fighter's record is made of.

const LENT_HERO_POWER = 5000

/** Nothing for a hero of whom the player has no record. */
export function describeHero(game: Game, role: Row<'RoleDB'>, id: Num, isClone: boolean): HeroDescription | undefined {
  // The mode's lent team goes first. An id counts as hired only if no role has it, so a role's own
  // id leads to the player's records.
  const lent = game.mode.lentTeam?.describe(id)
  const hired = DBMgr.data.RoleDB[id] ? undefined : SceneModel.penglaiHerolist[id]
  const hero = lent ?? (hired ? describeExpeditionHero(hired, CampEnums.SELFCAMP, 0) : describeOwnHero(role, isClone))
  if (!hero) return undefined
  // Later entries win: the auras replace those in `growth`, and the mode's bonus, spread last, can
  // replace even camp or passives. The passive list is new for each hero, so that adding to one
  // does not reach another.
  return {
    growth: { ...hero.growth, xiaochuadd: game._xiaochuadd, zhongzuadd: game._zhongzuadd },
    data: {
      ...hero.data,
      camp: CampEnums.SELFCAMP,
      passives: [],
      creatur: game._pet?.record,
      ...game.mode.heroBonus?.(),
    },
  }
}

/** A hero whom the expedition describes in full: a hired one, or an opponent. */
export function describeExpeditionHero(hero: ExpeditionHero, camp: number, realmLv: number): HeroDescription {
  // The defaults stand in only for `undefined`. Without a skill id the talent stays 0 and its
  // level is not used.
  const { roleId, lv, starLv, weaponStarLv = 0, spSkillId = 0, spSkillLv = 1 } = hero
  return {
    growth: {
      weapon: { heroId: roleId, starLv: weaponStarLv, realmLv: 0, lv: 0 },
      talentskill: spSkillId > 0 ? SceneModel.realOccupationSkillid(spSkillId, spSkillLv) : 0,
    },
    data: { roleId, lv, star: starLv, realmLv, camp, heroAttmap: SceneModel.penglaiNpcAtt(hero) },
  }
}

function describeOwnHero({ id: roleId, racialType }: Row<'RoleDB'>, isClone: boolean): HeroDescription | undefined {
  const user = UserModel.instance
  const owned = user.heroMap[roleId]
  // A hero the player owns is preferred; the checkpoint's loan is used only when there is no such
  // record.
  const record = owned ?? lentHero()
  if (!record) return undefined
  // An owned hero's talent is looked up in the player's skill map, while a lent one brings its id
  // in the record. A clone gets 0 in either case.
  const talent = owned
    ? SceneModel.occupationSkill(roleId, user.heroMap, user.occupSkillMap)?.skillID
    : record.spSkillId
  return {
    growth: {
      weapon: user.weaponMap[roleId],
      weaponRefit: user.weaponRefitMap[roleId],
      heroEquip: user.heroEquipMap[roleId],
      pilldata: user.getRolePelletInfo(roleId),
      heroSoulMap: user.getHeroSoul(roleId),
      epicExploitLv: user.epicExploitLv,
      maxEpicExploitId: user.maxEpicExploitId,
      gubaoMap: user.gubaoMap,
      gubaoSkillMap: user.gubaoSkillMap,
      gubaoSuiteMap: user.gubaoSuiteMap,
      activeGubaoMap: user.activeGubaoMap,
      ornamentMap: user.ornamentMap,
      soulMap: user.soulMap,
      creaturMap: user.creaturMap,
      tianDaoId: user.maxTianDaoId,
      formationsMap: user.formationsMap,
      raceTotenLv: user.getRaceLv(racialType),
      sagePoint: user.sagePoint,
      atlas: SceneModel.atlas,
      talentskill: isClone ? 0 : (talent ?? 0),
      fight: record.clientfight ?? 0,
    },
    data: {
      roleId,
      lv: record.lv,
      star: record.starLv,
      realmLv: record.realmLv,
      soulSuite: SceneModel.mySoulSuite2Skill(roleId),
      camp: CampEnums.SELFCAMP,
    },
  }
}

/** The hero whom the checkpoint lends. */
function lentHero(): HeroRecord | undefined {
  // Only id, level and talent come from the checkpoint, converted to integers; star, realm and
  // power are fixed, so the player's progress does not change them.
  const lent = SceneModel.sphero
  if (!lent) return undefined
  const id = int(lent.id)
  return {
    heroId: id,
    roleId: id,
    lv: int(lent.lv),
    spSkillId: int(lent.sp),
    starLv: 1,
    realmLv: 0,
    expeditionHp: 0,
    clientfight: LENT_HERO_POWER,
  }
}
