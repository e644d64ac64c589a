import { expect, test } from 'vitest'
import { Button, Label, type Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { textsIn } from '#src/dev/nodes.ts'
import { client } from '#test/client.ts'
import { frame, game } from '#test/game.ts'
import { pathOf } from '#test/playthrough/screen.ts'

/** They all ask the server first. */
const windows: WindowId[] = [
  UIEnums.ACTICITYTREASUREHUNTINGGIFT,
  UIEnums.AUCTION,
  UIEnums.FIRSTCHARGE,
  UIEnums.GUILDBANQUET,
  UIEnums.GUILDBOSS,
  UIEnums.RANK,
  'prefab/NewHeroActy/NewHeroActyWeeklyCard',
  'prefab/welfare/DailyMustBuyActy',
  'prefab/welfare/TenThousandLotteryAct',
]

const visible = (node: Node): Node[] => (node.active && node.opacity ? [node, ...node.children.flatMap(visible)] : [])

const isCaptionMissing = (node: Node) =>
  !!node.get(Button) && !textsIn(node).length && visible(node).some(child => child.get(Label))

test.each(windows)('while its first reply is on its way, %s claims nothing that proves wrong', async id => {
  await game.login({ grown: true }, { main: true })
  UIMgr.show(id)
  await client.loaded()
  for (let i = 0; i < 5; i++) frame()
  const root = client.window(id)
  const early = textsIn(root)
  const blank = visible(root).filter(isCaptionMissing).map(pathOf)
  await game.pass(3)
  const late = textsIn(root)
  expect([early.filter(text => !late.includes(text)), blank]).toEqual([[], []])
})
