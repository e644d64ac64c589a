/*
 * Takes up a hero pass in the welfare hall, and in a second routine buys its paid upgrade. The
 * free one chooses a hero, confirms twice and then claims a task. It needs a hero of the right
 * quality, so it may become due long after the page has opened.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { enterWelfare } from '../hall.ts'
import { returnTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { firstIn } from '../screen.ts'

const { HEROWARORDERACTY: PASS, HEROWARORDERACTYCHOOSE: CHOICE, HEROWARORDERACTYCHOOSTIP: QUESTION } = UIEnums

/**
 * Only quality 5 counts. A hero without a row in the database does not, and an empty collection
 * gives false.
 */
const hasOrangeHero = () =>
  Object.values(UserModel.instance.heroMap).some(({ roleId }) => DBMgr.data.RoleDB[roleId]?.quality === 5)

export default {
  heroPass: {
    needs: [Feature.WELFARE, Feature.HERO_PASS],
    isDue: hasOrangeHero,
    sends: [14029, 14031],
    player: { checkpoint: 210, level: 18, heroes: [1001] },
    async play() {
      await enterWelfare('英雄战令')
      await tap(`${PASS}:stage/btnAdd`)
      await tap(firstIn(`${CHOICE}:scrollView`), `${CHOICE}:btnConfirm`, `${QUESTION}:btnConfirm`)
      // The side tabs belong to the pass itself, so the windows of the choice must be gone first.
      await returnTo(PASS)
      // the player is there today, which is a task
      await tap(`${PASS}:cebian/btn2`, firstIn(`${PASS}:task/scrollView`, 'btnGet'))
    },
  },
  'paid hero pass': {
    needs: [Feature.WELFARE, Feature.HERO_PASS],
    sends: [14028, 12607],
    isPaid: true,
    player: { checkpoint: 210, level: 18, heroes: [1001], items: { 212: 100 } },
    async play() {
      await enterWelfare('英雄战令')
      // Brings the pass to the front, because the upgrade button is on it.
      await returnTo(PASS)
      await tap(`${PASS}:btnUpgrade`, `${UIEnums.HEROWARORDERVIPBUY}:btnBuy`)
    },
  },
} satisfies Routines
