import { GrowthTab } from '#enums/GrowthTab.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import { EmbattleModel } from '#modules/embattle/EmbattleModel.ts'
import { breakthroughCost, isBreakthroughDue, levelUpCost, starCap } from '#modules/hero/levelRules.ts'
import { canPay, chooseFromChests, held } from './belongings.ts'
import { enter, persist, returnTo, tap, tapIn } from './player.ts'
import { firstIn } from './screen.ts'

// How the player looks after his three main heroes.

const { HERO, HEROLIST, HEROSTARUP, HEROEQUIP, NEWEMBATTLE, EMBATTLEACTIVEGUBAO, EMBATTLECREATUR } = UIEnums
const FRAGMENT_CHEST = 7030
const FRAGMENTS_IN_A_CHEST = 10
const user = UserModel.instance

export const mainHeroes = (): HeroRecord[] => user.mainHeroList.flatMap(id => user.heroMap[id] ?? [])
export const teamLevel = () => Math.min(...mainHeroes().map(({ lv }) => lv))
export const tapSheet = (window: string, ...paths: string[]) =>
  tapIn(window, ...paths.map(path => `rightpanel/infos/${path}`))

export async function openHero({ roleId }: HeroRecord, tab: GrowthTab = GrowthTab.LEVEL): Promise<void> {
  await enter('bottom/left/btn5')
  await tapIn(HEROLIST, `herolist/hero${mainHeroes().findIndex(hero => hero.roleId === roleId) + 1}`)
  if (tab !== GrowthTab.LEVEL) await tapIn(HERO, `rightpanel/btns/btn${tab}`)
}

function chestsForStar({ roleId, starLv }: HeroRecord): number {
  const missing = DBMgr.heroStarUp(roleId, starLv)!.requirDebris - held(DBMgr.data.RoleDB[roleId]!.debrisItemsID)
  return Math.max(0, Math.ceil(missing / FRAGMENTS_IN_A_CHEST))
}

export const canGainStar = (hero: HeroRecord) => chestsForStar(hero) <= held(FRAGMENT_CHEST)

export async function gainStar(hero: HeroRecord): Promise<void> {
  const chests = chestsForStar(hero)
  if (chests) await chooseFromChests(FRAGMENT_CHEST, DBMgr.data.RoleDB[hero.roleId]!.debrisItemsID, chests)
  await openHero(hero, GrowthTab.STARS)
  await tapSheet(HEROSTARUP, 'items/pulic_btn_yellow')
}

/** The button of the hero's sheet that takes him a step further, if he can pay for that. */
function nextStep(hero: HeroRecord): string | undefined {
  if (hero.lv >= starCap(hero)) return undefined
  if (!isBreakthroughDue(hero)) return canPay(levelUpCost(hero)) ? 'btnup' : undefined
  return canPay(breakthroughCost(hero)) && user.checkMainHeroMeetUpRealmLv(hero.realmLv) ? 'btntp' : undefined
}

/** Raises all three as near to a level as his means allow, with the breakthroughs and stars on the way. */
export async function raiseTeam(level: number): Promise<void> {
  for (;;) {
    const behind = mainHeroes().filter(({ lv }) => lv < level)
    const starless = behind.find(hero => hero.lv >= starCap(hero) && canGainStar(hero))
    const hero = behind.filter(nextStep).sort((a, b) => a.lv - b.lv)[0]
    if (starless) await gainStar(starless)
    else if (hero) await raise(hero, level)
    else return
  }
}

async function raise({ roleId }: HeroRecord, level: number): Promise<void> {
  const hero = () => user.heroMap[roleId]!
  const isDone = () => hero().lv >= level || !nextStep(hero())
  await openHero(hero())
  await persist(`raise hero ${roleId} to level ${level}`, isDone, () => tapSheet(HERO, nextStep(hero())!))
}

/** Puts the best gear on whoever has a badge for it. */
export async function dressTeam(): Promise<void> {
  for (const hero of mainHeroes()) {
    if (!RedMgr.heroBatterEquip(RedMgr.HEROEQUIP, hero.roleId)) continue
    await openHero(hero, GrowthTab.EQUIPMENT)
    await tapSheet(HEROEQUIP, 'pulic_btn_yellow')
  }
}

/** In the formation editor: his main heroes fight, with a treasure and a creature once he has them. */
export async function lineUp(): Promise<void> {
  const team = () => EmbattleModel.instance.getCurEmbattleTeam()
  await returnTo(NEWEMBATTLE)
  await placeHeroes(mainHeroes())
  if (!team().gubaoId && Object.keys(user.activeGubaoMap).length)
    await tap(`${NEWEMBATTLE}:right/btn_fb`, firstIn(`${EMBATTLEACTIVEGUBAO}:ScrollView`, 'btn_zhuangpei'))
  if (!team().creaturId && Object.keys(user.creaturMap).length)
    await tap(`${NEWEMBATTLE}:right/btnCreatur`, firstIn(`${EMBATTLECREATUR}:ScrollView`, 'btnUp'))
}

/** Puts these heroes into the team that the editor shows, in place of any others. */
export async function placeHeroes(heroes: readonly HeroRecord[]): Promise<void> {
  const card = (hero: number) => `${NEWEMBATTLE}:role_list/ScrollView/view/content/hero${hero}`
  const wanted = heroes.map(({ roleId }) => roleId)
  const placed = EmbattleModel.instance.getCurEmbattleTeam().teamHeroIdList.map(Number).filter(Boolean)
  await tap(...placed.filter(hero => !wanted.includes(hero)).map(card))
  await tap(...wanted.filter(hero => !placed.includes(hero)).map(card))
}

/** The strongest three beside the main heroes, for the second of two teams. */
export const otherHeroes = (): HeroRecord[] =>
  Object.values(user.heroMap)
    .filter(({ roleId }) => !user.mainHeroList.includes(roleId))
    .sort((one, other) => other.lv - one.lv)
    .slice(0, 3)
