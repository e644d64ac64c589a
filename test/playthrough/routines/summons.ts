/*
 * Summons heroes and artifacts, sets wishes and plays the heavenly gate. Apart from its own
 * buttons, each entry begins in the pavilion, entered from the city by enterPavilion. Summons end
 * in watch, which taps past popups until the result can be left. The two wishes are built by one
 * function, from a slot and a feature id.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { held } from '../belongings.ts'
import { goTo, returnTo, tap, tapIfShown, tapIn, tapPastPopups } from '../player.ts'
import type { Routine, Routines } from '../Routine.ts'
import { cellsOf, main } from '../screen.ts'

const { SUMMON, SUMMONRESULT, SUMMONWISH, CONFIRMTIP, WEAPONSUMMON, WEAPONSUMMONRESULT, RECOMMENDTEAM } = UIEnums
const { HEAVENLYGATESUMMON: GATE, HEAVENLYGATEWISHLIST: GATE_WISHES, HEAVENLYGATERESULT: GATE_RESULT } = UIEnums
const [FIRST_WISH, SECOND_WISH] = [62, 63]
const TEN = 10

/**
 * The summon must be open and ten tickets held: 10 will do, while 9 leaves summonHeroes with the
 * single summon.
 */
export const canSummonTen = () => SceneModel.funOpen(Feature.HERO_SUMMON) && held(ItemEnums.CHOUKA) >= TEN

async function enterPavilion(): Promise<void> {
  await goTo('city')
  await tap(main('bg/zhong/btn_soushen'))
}

/** Ten at once where he has the tickets. He goes on past the question about an empty wish. */
export async function summonHeroes(): Promise<void> {
  await enterPavilion()
  await tapIn(SUMMON, canSummonTen() ? 'btn2' : 'btn1')
  // The question comes up only in some cases, so an absent one is passed over.
  await tapIfShown(`${CONFIRMTIP}:pulic_btn_yellow`)
  await watch(SUMMONRESULT, 'btn1')
}

export async function summonArtifact(): Promise<void> {
  await enterPavilion()
  await tap(`${SUMMON}:menuScrv/view/content/item3`, `${WEAPONSUMMON}:info/btnOne`)
  await tapIfShown(`${CONFIRMTIP}:pulic_btn_yellow`)
  await watch(WEAPONSUMMONRESULT, 'btnConfirm')
}

/** Greets whatever is new, until the result offers its way out. */
const watch = (result: string, exit: string) => tapPastPopups(`${result}:${exit}`, [SUMMON, WEAPONSUMMON, GATE, result])

/**
 * Builds the routine for one wish. The slot serves twice, as the number of the wish and as an
 * index into the hero list: slot 1 takes the second hero, slot 2 the third, so the two wishes
 * never ask for the same cell. It has to stand above the table, which calls it while the module
 * loads.
 */
const wish = (slot: number, feature: number): Routine => ({
  needs: [feature],
  sends: [10609],
  async play() {
    await enterPavilion()
    await tap(`${SUMMON}:wish/item${slot}`, `${SUMMONWISH}:menuBtns/btn2`, () => cellsOf(`${SUMMONWISH}:heroSv`)[slot])
    await tapIn(SUMMONWISH, 'btnConfirm')
  },
})

export default {
  'hero summon': { needs: [Feature.HERO_SUMMON], isDue: canSummonTen, sends: [10605], play: summonHeroes },
  'first wish': wish(1, FIRST_WISH),
  'second wish': wish(2, SECOND_WISH),
  'recommended teams': {
    needs: [Feature.RECOMMENDED_TEAMS],
    // Due only while the game itself shows a badge for the recommended teams.
    isDue: () => RedMgr.isRed(RedMgr.RECOMMENDTEAM),
    sends: [14071],
    async play() {
      await enterPavilion()
      await tap(`${SUMMON}:btnRecommend`, `${RECOMMENDTEAM}:reward/track/box1/ItemView`)
    },
  },
  'artifact summon': { needs: [Feature.ARTIFACT_SUMMON], sends: [14402], play: summonArtifact },
  'heavenly gate': {
    needs: [Feature.HEAVENLY_GATE],
    sends: [14453, 14451],
    async play() {
      await enterPavilion()
      // The first press on the summon button leads to the wish list instead of a summon.
      await tap(`${SUMMON}:menuScrv/view/content/item2`, `${GATE}:controls/info/btnOne`)
      // Spreads three finders into one call, so the first three heroes are tapped in turn, each
      // looked up when its turn comes.
      await tap(...[0, 1, 2].map(place => () => cellsOf(`${GATE_WISHES}:heroSv`)[place]))
      await tapIn(GATE_WISHES, 'btnConfirm')
      await returnTo(GATE)
      // With the wishes confirmed, the same button now summons.
      await tapIn(GATE, 'controls/info/btnOne')
      await watch(GATE_RESULT, 'btnConfirm')
    },
  },
} satisfies Routines
