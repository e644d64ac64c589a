/*
 * Compares what a window shows before its first reply with what it shows a few seconds later. Each
 * window is opened for a grown player at a fixed time and drawn for a few frames, and its texts,
 * pictures and captions are noted. Whatever was shown early has to be there still; what appears
 * later is no mistake.
 */
import { expect, test } from 'vitest'
import { Button, Label, type Node, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { textsIn } from '#src/dev/nodes.ts'
import { client } from '#test/client.ts'
import { frame, game } from '#test/game.ts'
import { pathOf } from '#test/playthrough/screen.ts'

/** They all ask the server first. */
const windows: WindowId[] = [
  UIEnums.ACTICITYTREASUREHUNTING,
  UIEnums.ACTICITYTREASUREHUNTINGGIFT,
  UIEnums.ARENA,
  UIEnums.AUCTION,
  UIEnums.COMBATPOWERACTY,
  UIEnums.DAOYUN,
  UIEnums.ESCORTRANK,
  UIEnums.FIRSTCHARGE,
  UIEnums.GUILDBANQUET,
  UIEnums.GUILDBOSS,
  UIEnums.HEROCOLLECT,
  UIEnums.NEWHEROACTYTRIAL,
  UIEnums.RANK,
  'prefab/NewHeroActy/NewHeroActySignIn',
  'prefab/NewHeroActy/NewHeroActyWeeklyCard',
  'prefab/NewHeroActy/NewHeroActyWelfare',
  'prefab/welfare/DailyMustBuyActy',
  'prefab/welfare/TenThousandLotteryAct',
]
/** Countdowns read the same for the length of the test. */
const HALF_PAST = new Date(2027, 0, 13, 12, 30, 30)

/**
 * A node that is switched off or fully transparent ends the walk, so its children are left out
 * too, even if they are active themselves.
 */
const visible = (node: Node): Node[] => (node.active && node.opacity ? [node, ...node.children.flatMap(visible)] : [])

/**
 * A button that has no visible label at all is not counted, since it may consist of a picture
 * only.
 */
const isCaptionMissing = (node: Node) =>
  !!node.get(Button) && !textsIn(node).length && visible(node).some(child => child.get(Label))

test.each(windows)('while its first reply is on its way, %s claims nothing that proves wrong', async id => {
  await game.login({ grown: true }, { main: true, at: HALF_PAST })
  UIMgr.show(id)
  await client.loaded()
  // The frames let the window draw itself while the reply is still outstanding.
  for (let i = 0; i < 5; i++) frame()
  const root = client.window(id)
  const texts = textsIn(root)
  const pictures = visible(root).filter(node => node.get(Sprite)?.src)
  const blank = visible(root).filter(isCaptionMissing).map(pathOf)
  await game.pass(3)
  const late = textsIn(root)
  const wrong = {
    texts: texts.filter(text => !late.includes(text)),
    pictures: pictures.filter(node => !node.activeInTree).map(pathOf),
    blank,
  }
  expect(wrong).toEqual({ texts: [], pictures: [], blank: [] })
})
