/*
 * Hatches, feeds, breeds and sends out creatures, mostly from the one screen that visit opens. Two
 * pairs of routines belong together: breeding starts the wait that hatching depends on, and
 * gathering the one that harvest depends on. Each pair shares an errand held by the module, which
 * remembers in game time when the first half was done. The second half is not due until that time
 * has run out.
 */
import { EGG } from '#assets/data/creatures.ts'
import type { Node } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MINUTE_MS } from '#koru/utils/time.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { game } from '#test/game.ts'
import { BagTab, openInBag } from '../belongings.ts'
import { enter, findIn, persist, tap, tapIn, tapWhileShown, waitFor } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { cellsOf, firstIn, seen } from '../screen.ts'

const { NEWBAG, CREATURMAINUI, CREATURLVUP, BREEDINGHOUSE: HOUSE, CREATURSELECT, CREATURIDLESELECT } = UIEnums
const { CREATURGATHERMAP: MAP, CREATURGATHERCAMP: CAMP, CREATURGATHERINFOS: POINT } = UIEnums
const creatures = () => SceneModel.haveScreaturList()

async function visit(place: string): Promise<void> {
  await enter('bottom/left/btn3')
  await tapIn(CREATURMAINUI, place)
}

export async function hatchEggs(): Promise<void> {
  await openInBag(EGG, BagTab.CREATURES)
  await tapIn(NEWBAG, 'use/btnOpen')
}

export async function feedCreatures(): Promise<void> {
  await visit('btnPeiYu')
  await tapIn(CREATURLVUP, 'feedGroup/btnLvUp')
}

/** Something that he has started and comes back for, after the most minutes that it may take. */
function errand(minutes: number) {
  // Undefined until the first half has been played, which keeps isOver false however late it is.
  // After errand(8) starts, it turns true once more than 480,000 ms of game time have gone by. A
  // new start sets the wait back to its full length.
  let startedAt: number | undefined
  return {
    start: () => {
      startedAt = game.now
    },
    isOver: () => startedAt !== undefined && game.now > startedAt + minutes * MINUTE_MS,
  }
}

/** The button that takes a creature as a parent, or asks for it. */
const choiceIn = (cell: Node | undefined) =>
  ['btnSelect', 'btnApply'].map(name => cell?.need(name)).find(button => button?.active)

/**
 * Created once for the module, so that the routine that starts an errand and the one that asks
 * about it see the same start time.
 */
const [incubation, gathering] = [errand(8), errand(5)]
const needs = [Feature.CREATURES]

export default {
  eggs: { needs, sends: [13471], play: hatchEggs },
  feeding: { needs, sends: [13460], play: feedCreatures },
  breeding: {
    needs,
    sends: [13456],
    async play() {
      await visit('btnFanYu')
      // One parent for each slot. The search hands back a function, and the button is looked up
      // again at the moment of the tap.
      for (const slot of ['btnSelf', 'btnOther']) {
        await tapIn(HOUSE, slot)
        const parent = await findIn(`${CREATURSELECT}:scrollView`, choiceIn)
        await tap(() => choiceIn(parent()))
      }
      // the owner of a better one has to be asked, and answers after a while
      const waitForOwner = async () => {
        await game.pass(5)
        await visit('btnFanYu')
      }
      // The button to confirm may be missing until an owner has agreed. Each round lets time pass
      // and enters the house again before looking.
      await persist('find a partner', () => seen(`${HOUSE}:btnDetermine`), waitForOwner)
      await tapIn(HOUSE, 'btnDetermine')
      // Started after the confirming tap, so the incubation is not counted from before it.
      incubation.start()
    },
  },
  hatching: {
    needs,
    isDue: incubation.isOver,
    sends: [13457],
    async play() {
      await visit('btnFanYu')
      // One tap need not be enough, so it goes on for as long as the egg is there.
      await tapWhileShown(`${HOUSE}:egg`)
    },
  },
  gathering: {
    needs,
    // Due from the third creature on.
    isDue: () => creatures().length > 2,
    sends: [13703, 13706],
    async play() {
      await visit('btnGather')
      // A creature is first put into the camp. Only then is there one to send to a gathering
      // point, which the next taps do.
      await tap(
        `${MAP}:own/btnCamp`,
        `${CAMP}:slots/slot0/btnAdd`,
        firstIn(`${CREATURIDLESELECT}:scrollView`, 'btnSelect'),
      )
      await tap(`${MAP}:lane1/point`, `${POINT}:creatures/creature0`, `${POINT}:btnGather`)
      gathering.start()
    },
  },
  harvest: {
    needs,
    isDue: gathering.isOver,
    sends: [13711],
    async play() {
      await visit('btnGather')
      await tapIn(MAP, 'own/btnRecord')
      // An empty record has length 0, which counts as not yet there, so the wait lasts until the
      // first entry appears.
      await waitFor(() => cellsOf(`${UIEnums.CREATURGATHERRECORD}:scrollView`).length)
    },
  },
} satisfies Routines
