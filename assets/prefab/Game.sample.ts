/*
 * Shows the fight screen without starting a fight, once with a strip of cards and once with damage
 * numbers. Both samples first call `showHud`, which wakes the root and sets up the HUD by hand,
 * and then add their own content.
 */
import { CardType } from '#common/conveyor/cards.ts'
import { HurtLabel } from '#common/HurtLabel.ts'
import type { Node } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'
import { Game } from '#src/Game.ts'

// The HUD without a fight, in states that a fight shows only for moments. Whole fights are played with scripts/play.mjs.

const HEROES = [1001, 1002, 1003]

function showHud(root: Node): Game {
  const game = root.need('', Game)
  root.active = true
  // Takes the waves of the first checkpoint, or an empty list if the table has no rows, before the
  // HUD is reset and prepared.
  game._waves = Object.values(DBMgr.data.ThreadCheckpointsDB)[0]?.monsterWaveID ?? []
  game.hud.reset()
  game.hud.prepare()
  game.hud.clock.show(20)
  // The layout parks the two blocks at y 700 and -280; here they go straight to their places.
  game.hud._topui.y = 330
  game.hud._ui.y = 0
  return game
}

async function cards(root: Node, wait: Wait): Promise<void> {
  const { _skillcell: conveyor, hud } = showHud(root)
  // `place` is an index into `HEROES`, not a position on the strip: 0 gives hero 1001 with type 1.
  // The order makes runs of three and two equal cards, then single ones.
  const dealt = [0, 0, 0, 1, 1, 2, 1, 2].map(place => {
    const hero = HEROES[place] ?? 0
    return conveyor.addCard({ skill: DBMgr.data.RoleDB[hero]?.activeSkillLvGroupId[0] ?? 0, type: place + 1 }, hero)
  })
  conveyor.addCard(
    { skill: Object.values(DBMgr.data.OccupationSkillsDB)[0]?.skillID[0] ?? 0, type: CardType.TALENT },
    1001,
  )
  conveyor.stop = true
  conveyor.update(1)
  if (dealt[6]) dealt[6].silent = true
  if (dealt[7]) dealt[7].gray = true
  hud.rage.bossAngry({ passtime: 3, interval: 10 })
  hud.update(0)
  await wait()
}

/** Every style of number, standing still. */
function numbers(root: Node): void {
  showHud(root)
  // A key has the form kind-damageType, and a part that is absent counts as 0. The second label
  // gets seven digits to show a long number.
  for (const [k, style] of Object.keys(SceneModel.hurtset).entries()) {
    const [kind = 0, damageType = 0] = style.split('-').map(Number)
    const label = HurtLabel.create(kind, damageType, k === 1 ? 1_234_567 : 1234, {
      camp: CampEnums.SELFCAMP,
      valid: true,
    })
    // Five labels to a line: index 7 lands at x 0, y 80.
    root.add(label).place(-480 + 240 * (k % 5), 180 - 100 * Math.floor(k / 5))
  }
}

export default [
  { name: 'cards', after: cards },
  { name: 'numbers', after: numbers },
] satisfies Sample[]
