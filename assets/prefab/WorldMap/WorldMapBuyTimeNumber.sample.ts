/*
 * Opens the purchase window for a player who can pay and for one who can't. The window shows world
 * data, so both ways in request that data and wait before they dispatch the offer.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const offer = { id: 4, price: 50, cb: () => {} }

async function open(wait: Wait): Promise<void> {
  WorldMapScene.instance.requestWorldData()
  await wait()
  showOffer()
}

/**
 * Buys two first, so that the window has to count from 3 left of 5 rather than from a full
 * allowance.
 */
async function openAfterBuyingTwo(wait: Wait): Promise<void> {
  WorldMapScene.instance.requestWorldData()
  await wait()
  Http.send(13507, { num: 2 })
  await wait()
  showOffer()
}

function showOffer(): void {
  UIMgr.dispatch(UIEnums.WORLDMAPBUYTIMENUMBER, 'WORLDMAPBUYTIMENUMBER', offer)
}

/**
 * The rich player taps the maximum: 3 purchases are left, and 3 × 50 = 150. The poor one holds 20
 * against a price of 50, yet the count stays at 1 and doesn't fall to 0.
 */
export default [
  {
    name: 'rich',
    player: { checkpoint: 208, items: { 4: 5000 } },
    open: openAfterBuyingTwo,
    after: tapping('max2'),
    reads: {
      lb_2: '当前剩余挑战次数：8',
      lb_4: '今日剩余购买次数：3/5',
      lb_3: '3',
      'btnBuy/num': '150',
    },
  },
  { name: 'poor', player: { checkpoint: 208, items: { 4: 20 } }, open, reads: { lb_3: '1', 'btnBuy/num': '50' } },
] satisfies Sample[]
