/*
 * Plays the hero screens: equipment, atlas, skills, ornaments, artifacts, pills, formations and
 * totems. Each entry in the exported table pairs its play steps with the features it needs, the
 * ids it sends and, for some, an isDue test on the current user data. Steps reach a hero through
 * openHero, and the roster's tabs through openRosterTab. The two atlas entries share
 * activateAtlasPage, which turns one page per call. forgeGear and enhanceArtifact are exported for
 * use outside the table, where no isDue test guards them.
 */
import { Feature } from '#enums/Feature.ts'
import { GrowthTab } from '#enums/GrowthTab.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UserModel } from '#model/UserModel.ts'
import { HeroModel } from '#modules/hero/HeroModel.ts'
import { textsIn } from '#src/dev/nodes.ts'
import { held } from '../belongings.ts'
import { enter, findIn, returnTo, tap, tapIn } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn, seen } from '../screen.ts'
import { mainHeroes, openHero, tapSheet } from '../team.ts'

const { HERO, HEROLIST, HEROEQUIP, HEROORNAMENTS, HEROPILL, HEROSKILL, SETMAINHERO } = UIEnums
const { HEROATLAS, HEROATLASUPGRADE, WORKSHOPCOMPOSE, YIBAO, YIBAOQIANGHUA, ENHANCEMAIN, FORMATION } = UIEnums
/** The main tasks give this legend, and the fragments for his stars. */
export const HOUYI = 1001
const STRENGTH_PILL = 27011
const ONE_KEY_PAGES = 10
const user = UserModel.instance
/**
 * Reads the map on each call, so it sees the hero as he is now. The assertion holds only once
 * HOUYI is in heroMap, so callers must make sure of that first.
 */
const houyi = () => user.heroMap[HOUYI]!

export async function forgeGear(): Promise<void> {
  await openHero(mainHeroes()[0]!, GrowthTab.EQUIPMENT)
  await tapIn(HEROEQUIP, 'FuncBtns/btnCompose')
  await tapIn(WORKSHOPCOMPOSE, 'equip/btnOneKey', 'equip/oneKey/ok')
}

export async function enhanceArtifact(): Promise<void> {
  await openHero(houyi(), GrowthTab.ARTIFACT)
  // The screen shows one of two buttons, and the finder takes whichever is there, with up/btn
  // first.
  await tap(`${YIBAO}:btns/btnQh`, () => seen(`${YIBAOQIANGHUA}:up/btn`) ?? seen(`${YIBAOQIANGHUA}:up/btntp`))
}

async function openRosterTab(tab: number): Promise<void> {
  await enter('bottom/left/btn5')
  await tapIn(HEROLIST, `rankTab/btn${tab}`)
}

/** The atlas shows one race at a time, and a badge on those that have a page waiting. */
async function activateAtlasPage(): Promise<void> {
  // A finder, not a node: seen and tap below both resolve it again, so it notices a page that
  // appears after the race has changed.
  const page = firstIn(`${HEROATLAS}:scrollview`, 'btn_tujian_jihuo')
  await returnTo(HEROATLAS)
  // Stops switching races as soon as a page is in sight. Otherwise it taps the next race with an
  // active badge, and races without one are passed over.
  for (const race of seen(`${HEROATLAS}:shuaixuan`)?.children ?? [])
    if (!seen(page) && race.find('red')?.active) await tap(() => race)
  await tap(page, `${HEROATLASUPGRADE}:btn`)
  await returnTo(HEROATLAS)
}

export default {
  'a new main hero': {
    needs: [],
    // HOUYI must be owned already, and the first main hero must have reached level 19: at 18 this
    // is not due yet.
    isDue: () => HOUYI in user.heroMap && mainHeroes()[0]!.lv >= 19,
    sends: [10217],
    async play() {
      await openHero(mainHeroes()[2]!)
      await tapIn(HERO, 'FuncBtns/btnchange')
      // Picks the cell by its displayed text, so it doesn't depend on where the hero stands in the
      // list.
      await tap(await findIn(`${SETMAINHERO}:scrollview`, cell => textsIn(cell).includes('后羿')))
      await tapIn(SETMAINHERO, 'btn')
    },
  },
  atlas: {
    needs: [Feature.HERO_ATLAS],
    sends: [13102],
    async play() {
      await openRosterTab(3)
      await activateAtlasPage()
    },
  },
  'atlas by one key': {
    needs: [Feature.ATLAS_ONE_KEY],
    // Strictly more than ten heroes: with 10 it is not due, with 11 it is.
    isDue: () => Object.keys(user.heroMap).length > ONE_KEY_PAGES,
    sends: [13103],
    async play() {
      await openRosterTab(3)
      // The one-key button isn't there from the start. Pages are activated singly until it shows,
      // and if it is there at once the loop does nothing.
      while (!seen(`${HEROATLAS}:btnOneKey`)) await activateAtlasPage()
      await tapIn(HEROATLAS, 'btnOneKey')
    },
  },
  'secret skills': {
    needs: [Feature.OCCUPATION_SKILLS],
    sends: [11201],
    async play() {
      await openRosterTab(2)
      await tap(firstIn(`${HEROSKILL}:skill`))
    },
  },
  ornaments: {
    needs: [],
    isDue: () => Object.keys(user.ornamentMap).length > 0,
    sends: [11807],
    async play() {
      await openHero(mainHeroes()[0]!, GrowthTab.EQUIPMENT)
      // Opens the empty fifth slot first, so that the list tapped next offers ornaments for it.
      await tap(`${HEROEQUIP}:FuncBtns/btnOrnament`, `${HEROORNAMENTS}:slot5/empty`)
      await tap(firstIn(`${HEROORNAMENTS}:list/scrollview`, 'btn1'))
    },
  },
  artifacts: {
    needs: [Feature.ARTIFACTS],
    isDue: () => HeroModel.checkWeaponUnlock(HOUYI),
    sends: [10203],
    play: enhanceArtifact,
  },
  pills: {
    needs: [Feature.PILLS],
    // Needs both the unlocked pill tab and at least one pill in the bag, since the tap on the
    // sheet spends from there.
    isDue: () => HeroModel.checkPillUnlock(HOUYI) && held(STRENGTH_PILL) > 0,
    sends: [13922],
    async play() {
      await openHero(houyi(), GrowthTab.PILLS)
      await tapSheet(HEROPILL, 'pulic_btn_yellow')
    },
  },
  formations: {
    needs: [Feature.ENHANCEMENT_HUB, Feature.FORMATIONS],
    sends: [14052],
    async play() {
      await enter('bottom/left/btn1')
      await tap(`${ENHANCEMAIN}:scrollView/view/content/item1`, firstIn(`${FORMATION}:scrollView`))
      await tapIn(UIEnums.FORMATIONDETAILS, 'right/btnActive')
    },
  },
  totems: {
    needs: [Feature.RACE_TOTEMS],
    sends: [14210],
    async play() {
      await enter('bottom/left/btn1')
      await tap(`${ENHANCEMAIN}:scrollView/view/content/item2`, `${UIEnums.RACETOTEM}:panel/consume/btnup`)
    },
  },
} satisfies Routines
