import type { Num } from '#types'
import type {
  ById,
  CreaturRecord,
  GubaoRecord,
  HeroRecord,
  LoginAdditionInfo,
  TeamRecord,
  WeaponRecord,
} from '../LoginSnapshot.ts'

/** A hero of an opponent. */
export interface RivalHero {
  roleId: number
  lv: number
  starLv: number
  realmLv: number
  /** Combat power as the server or the table has it. */
  currFightingValue?: number
  /** Talent: of players as a row of `OccupationSkillsDB`, of made-up opponents as one of `SkillDB`. */
  spSkillId: number
}

/** A hero of an opponent that the game makes up. */
export interface RobotHeroData extends RivalHero {
  heroId: number
  /** 0, that is nobody, for those whom a lesson lends: they stand in lists that mostly hold the player's own. */
  uId?: number
  Grade: number
  currFightingValue: number
  weaponLv: number
  weaponStarLv: number
}

/** An opponent's team. Maps go by hero; the server's teams hold more than those that the game makes up. */
export interface RivalTeamData {
  team: Pick<TeamRecord, 'teamHeroIdList'> &
    Partial<TeamRecord> & {
      /** Skill of a made-up team's treasure. */
      gubaoskill?: number
      /** The creature, as the duel of guilds names it. */
      creatur?: CreaturRecord
    }
  heroMap: ById<RivalHero>
  weaponMap: ById<WeaponRecord>
  weaponRefitMap: LoginAdditionInfo['weaponRefitMap']
  weaponRuneMap?: ById<object>
  itemEquipMap?: ById<object>
  /** Attributes that come on top. */
  extraAtt?: ById<ById<Num>>
  /** Heroes in the order of the line-up. */
  heroids?: number[]
  battlePower?: number
  name?: string
  fightValue?: number

  /** Treasures, by their id. */
  gubaoMap?: ById<GubaoRecord & { star?: number }>
  gubaoSkillMap?: ById<{ effectNum: number }>
  epicExploitLv?: number
  ornamentsMap?: ById<{ skillList: string }>
  occupationSkillMap?: ById<{ id: number; lv: number }>
  /** Skills of the heroes' soul suites. */
  soulSuiteListMap?: ById<number[]>
  heroAttrMap?: ById<ById<number>>
  /** In the competition: the combat power of each hero. */
  currFightingValue?: number
  /** The creature, as escorts and as the competition name it. */
  teamCreatur?: CreaturRecord
  creatur?: CreaturRecord
  /** Attributes of the creature. */
  creaturAttr?: ById<number>
}

/** A player's team as the server sends it. */
export interface PlayerTeam extends RivalTeamData {
  name: string
  fightValue: number
  team: TeamRecord
  heroids: number[]
  heroMap: ById<HeroRecord & { currFightingValue: number }>
  heroAttrMap: ById<ById<number>>
  occupationSkillMap: ById<{ id: number; lv: number }>
}

/** A hero of somebody else with his attributes beside his growth; the rarer attributes come along unnamed. */
export interface HeroSheet extends HeroRecord {
  spSkillLv: number
  weaponStarLv: number
  currFightingValue: number
  hp: number
  atk: number
  physicsDef: number
  magicDef: number
}
