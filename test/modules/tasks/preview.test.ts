/*
 * Checks which feature previews a player sees and that their rewards are paid once. Tasks are
 * completed on the server before the window opens, and the payment is measured as the growth of
 * one item in the player's record. Where a claim must fail, the server is asked directly, so its
 * own refusal is tested and not just a hidden button.
 */
import { expect, test } from 'vitest'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { FunPreviewModel } from '#modules/funPreview/FunPreviewModel.ts'
import { Goal, progress } from '#server/kit.ts'
import { client } from '#test/client.ts'
import { game } from '#test/game.ts'

const jade = () => game.player.info.itemNumMap[ItemEnums.GOLD] ?? 0

test('a newcomer sees the previews up to the first above his level, and can claim nothing', async () => {
  await game.login()
  const root = await game.open(UIEnums.FUNPREVIEW)
  // The list stops at the first preview that is still closed to him, so 4 is included and nothing
  // after it.
  expect(FunPreviewModel.dataListArr.map(({ id }) => id)).toEqual([1, 2, 3, 4])
  expect(root.need('boxReward').active).toBe(false)
  await expect(game.ask(14102, { configId: 1 })).rejects.toThrow()
})

test('who has done the tasks is paid before the feature opens', async () => {
  await game.login({ checkpoint: 203, level: 5 })
  // Finishes the task of the fourth preview while its feature stays locked. The reward of 200 must
  // not depend on the opening.
  await game.edit(player => progress(player, Goal.SHOP_PURCHASE, 8))
  const root = await game.open(UIEnums.FUNPREVIEW)
  await game.tap(client.cells(`${UIEnums.FUNPREVIEW}:tabScrollView`)[3]!)
  const before = jade()
  await game.tap(root.need('btnGet'))
  expect([FunPreviewModel.isOpenFunPreview(4), jade() - before]).toEqual([false, 200])
})

test.each([
  ['btnGet', 'btnGeted'],
  ['boxReward', 'boxReward/boxImg2'],
])('%s pays once', async (button, mark) => {
  await game.login({ checkpoint: 105 })
  await game.edit(player => {
    for (const goal of [Goal.QUICK_BATTLE, Goal.IDLE_CLAIM, Goal.IDLE_CLAIM]) progress(player, goal)
  })
  // The window is opened first and the holdings are read second, so anything the opening changes
  // is not mistaken for the reward.
  const [root, before] = [await game.open(UIEnums.FUNPREVIEW), jade()]
  await game.tap(root.need(button))
  expect(jade()).toBe(before + 50)
  expect(root.need(mark).active).toBe(true)
  // Each button has its own message and its own name for the id, so the repeat must use the one
  // that matches.
  await expect(button === 'btnGet' ? game.ask(14101, { id: 1 }) : game.ask(14102, { configId: 1 })).rejects.toThrow()
})
