/*
 * Earns coins in penglai and spends them in its shop. It gets there through the ordinary shop, by
 * way of the hint on where the missing currency comes from. goOn then takes one step at a time
 * until the price is met.
 */
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { buy, enterShop, held } from '../belongings.ts'
import { fightFromEditor } from '../mainLine.ts'
import { returnTo, tap, tapIfShown, tapIn, waitFor } from '../player.ts'
import type { Routines } from '../Routine.ts'
import { isInReach, seen } from '../screen.ts'

const { SHOP, ITEMWAY, PENGLAIXIANJING: SCREEN } = UIEnums
const SHOP_TAB = 5
const [JADE_COIN, BREAK_PILL] = [28, 20500]
const PRICE = 80

/** The sign of a place that the piece can step onto. */
const sign = () =>
  seen(`${SCREEN}:map`)
    ?.children.filter(tile => tile.find('uiEft_penglai')?.activeInTree)
    .map(tile => tile.find('item'))
    .find(isInReach)

/**
 * The first entry must stay the challenge: goOn checks panels[0] to decide whether a fight
 * follows.
 */
const panels = ['lanluyaosou/info/btnChallange', 'fuhuo/info/pulic_btn_yellow', 'baoxiang/info/pulic_btn_yellow']

/** Takes one step, whatever it asks for. */
async function goOn(): Promise<void> {
  // Signs may take a moment to appear after the last step, so the tap waits for one in reach.
  await waitFor(sign)
  await tap(sign)
  const hire = `${SCREEN}:guyongdian/info/hero/hero1`
  const study = `${SCREEN}:qianghuadaoju/info/t1`
  const answers = [
    ...panels,
    'guyongdian/info/pulic_btn_yellow',
    'qianghuadaoju/info/pulic_btn_yellow',
    'shop/info/pulic_btn_yellow',
  ]
  // A step opens one of several panels, and which one isn't known beforehand, so any of their
  // buttons ends the wait.
  await waitFor(() => answers.some(path => seen(`${SCREEN}:${path}`)))
  // Hiring and upgrading ask for a choice before their button is pressed. On other panels both
  // taps are skipped.
  await tapIfShown(hire)
  await tapIfShown(study)
  if (seen(`${SCREEN}:${panels[0]}`)) {
    await tapIn(SCREEN, panels[0]!)
    await fightFromEditor(12006)
  } else await tapIn(SCREEN, answers.find(path => seen(`${SCREEN}:${path}`))!)
  await returnTo(SCREEN)
}

export default {
  penglai: {
    needs: [Feature.PENGLAI, Feature.PENGLAI_SHOP],
    sends: [12001, 11302],
    player: { checkpoint: 402, level: 25, heroLevel: 28 },
    async play() {
      await enterShop()
      await tapIn(SHOP, `btns/view/content/btn${SHOP_TAB}`, 'huobi/add1')
      await tap(() => seen(`${ITEMWAY}:group/info/scrollview/view/content`)?.children[0]?.find('btnGo'))
      // Coins already held count: with 79 he takes another step, with 80 he goes straight to the
      // shop.
      while (held(JADE_COIN) < PRICE) await goOn()
      await tapIn(SCREEN, 'btns/btn_plxj_shop')
      await buy(BREAK_PILL)
    },
  },
} satisfies Routines
