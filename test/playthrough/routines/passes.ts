/*
 * Claims battle pass rewards, with and without the paid upgrade, and buys and claims the week
 * card. The paid entries buy first, return to the activity's screen, and only then claim.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { enterHall } from '../hall.ts'
import { enter, returnTo, tap } from '../player.ts'
import type { Routines } from '../Routine.ts'

const { DAILY, WARORDERACTIVITY: PASS, WARORDERVIPBUY, WEEKLYCARDACTIVITY: CARD } = UIEnums
/**
 * Shared by both paid entries, so a change here alters the starting state of each.
 */
const player = { checkpoint: 210, level: 18, items: { 212: 100 } }

async function enterPass(): Promise<void> {
  await enter('bottom/left/btn6')
  await tap(`${DAILY}:richang/btnWarOrder`)
}

export default {
  'battle pass': {
    needs: [Feature.DAILY_TASKS],
    sends: [13604],
    async play() {
      await enterPass()
      await tap(`${PASS}:btnOneKey`)
    },
  },
  'paid battle pass': {
    needs: [Feature.DAILY_TASKS],
    sends: [13603, 12607, 13604],
    isPaid: true,
    player,
    async play() {
      await enterPass()
      await tap(`${PASS}:btnUpgrade`, `${WARORDERVIPBUY}:btnBuy`)
      // The purchase covers the pass, so its screen must be back in front before the claim.
      await returnTo(PASS)
      await tap(`${PASS}:btnOneKey`)
    },
  },
  'week card': {
    needs: [Feature.ACTIVITY_HALL],
    sends: [13622, 12607, 13621],
    isPaid: true,
    player,
    async play() {
      await enterHall('周卡')
      await tap(`${CARD}:btnRecharge`)
      await returnTo(CARD)
      await tap(`${CARD}:btnGet`)
    },
  },
} satisfies Routines
