import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { playVoice, type Role } from '#modules/hero/heroLooks.ts'
import { Global } from '#src/Global.ts'
import { fightsLeft } from './fightLimits.ts'
import { HeroCard } from './HeroCard.ts'
import type { PoolHero } from './heroPool.ts'
import { type Lesson, refuseForcedHero } from './heroRules.ts'
import { type MultiType, teamsOfSet } from './teamSets.ts'
import { TEAM_SIZE, teamName } from './teamTypes.ts'

/** A copy of a hero's record, with the rules of the team that is being edited. */
export interface HeroCellData extends PoolHero {
  /** A hired hero of the expedition goes by `id`. */
  id?: number
  mercenaryId?: number
  typeTeam: number
  /** Occupations and races that may not be placed. */
  ban: readonly string[]
  raceBan: readonly number[]
  isMultiType: MultiType
  guide?: Lesson
}

/** A hero on the Kunlun team screen. A tap puts him into the player's battle list, or takes him out. */
export class newEmbattleItem extends HeroCard<HeroCellData> implements ListCell<HeroCellData> {
  showItem(hero: HeroCellData): void {
    this._data = hero
    const role = DBMgr.data.RoleDB[hero.roleId]
    if (!role) return
    const holder = holdingTeam(hero)
    this.showHero(hero, role, 'ui/HeroList')
    this.showState({
      health: healthOf(hero),
      fights: fightsLeft(hero.typeTeam, hero.roleId),
      banned: isBanned(hero, role),
      selected: holder > 0 || (isListed(hero) && !hasFallen(hero)),
      team: holder > 0 ? teamName(holder - 1) : undefined,
    })
  }

  protected onTap(hero: HeroCellData): void {
    const role = DBMgr.data.RoleDB[hero.roleId]
    const isUsedUp = (fightsLeft(hero.typeTeam, hero.roleId)?.left ?? 1) <= 0
    if (!role || (isUsedUp && !isListed(hero)) || refuseForcedHero(hero.guide, hero.roleId)) return
    if (![0, SceneModel.multiindex].includes(holdingTeam(hero)) || isBanned(hero, role) || hasFallen(hero)) return
    if (isListed(hero)) this.remove(hero)
    else this.add(hero, role)
  }

  private remove(hero: HeroCellData): void {
    const { battleList } = UserModel.instance
    battleList.splice(battleList.indexOf(keyOf(hero)), 1)
    Global.platform?.stopHeroSound()
    this.announceChange()
  }

  private add(hero: HeroCellData, role: Role): void {
    const { battleList } = UserModel.instance
    const hasRole = (key: string) => SceneModel.penglaiHerolist[key]?.roleId === hero.roleId
    if (battleList.length >= TEAM_SIZE) {
      if (UIMgr.isShow(UIEnums.KUNLUNASIMMORTAL)) TipMgr.langTip(2108 /* 登仙队伍最多上阵三名… */)
      else TipMgr.langTip(1012 /* 上阵英雄已满 */)
    } else if (hero.typeTeam === TeamEnums.PL_PVE && battleList.some(hasRole))
      TipMgr.langTip(1332 /* 不能上阵两名相同的英… */)
    else {
      battleList.push(keyOf(hero))
      playVoice(role)
      this.announceChange()
    }
  }
}

const keyOf = (hero: HeroCellData) => String(hero.mercenaryId ? hero.id : hero.roleId)
const isListed = (hero: HeroCellData) => UserModel.instance.battleList.includes(keyOf(hero))
const hasFallen = (hero: HeroCellData) => (healthOf(hero) ?? 1) <= 0

function healthOf({ typeTeam, currHp, expeditionHp }: HeroCellData): number | undefined {
  return typeTeam === TeamEnums.PL_PVE ? (currHp ?? expeditionHp ?? 0) : undefined
}

function isBanned({ ban, raceBan }: HeroCellData, { occupation, racialType }: Role): boolean {
  return ban.includes(String(occupation)) || raceBan.includes(racialType)
}

/** The number, from 1 on, of the last team of his set that holds him; 0 for none. */
function holdingTeam(hero: HeroCellData): number {
  const teams = teamsOfSet(hero.isMultiType)
  // of a pair, the second team is the edited one unless the first is
  const edited = teams.length === 2 && SceneModel.multiindex !== 1 ? 2 : SceneModel.multiindex
  const stored = (type: number) => UserModel.instance.getTeam(type)?.teamHeroIdList.split(',') ?? []
  const holds = (type: number, index: number) =>
    index + 1 === edited ? isListed(hero) : stored(type).includes(keyOf(hero))
  return teams.findLastIndex(holds) + 1
}
