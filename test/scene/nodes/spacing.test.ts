/*
 * Checks how fighters who crowd one place are shown apart. A row of them is put into the scene,
 * each given his place by stepAside, and spaceFighters then runs frame by frame for three seconds,
 * by when the shifts must have settled. The tests compare x plus shift, measured from the camera,
 * so they speak of what is seen and not of x alone.
 */
import { expect, test } from 'vitest'
import { stage } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { spaceFighters, stepAside } from '#scene/game/spacing.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import { FRAME, fighter, foe } from './staged.ts'

const EDGE = stage.width / 2

function row(make: (x: number) => RoleBase, places: readonly number[]): RoleBase[] {
  return places.map((x, place) => {
    const one = make(SceneModel.scene!.cameraX + x)
    stepAside(one, place)
    return one
  })
}

/** Where they show once all have made room, from the screen's middle. On the way nobody jumps. */
function shownAtRest(fighters: readonly RoleBase[]): number[] {
  const scene = SceneModel.scene!
  for (let seconds = 0; seconds < 3; seconds += FRAME) {
    const before = fighters.map(({ shift }) => shift)
    spaceFighters(scene, FRAME)
    for (const [i, { shift }] of fighters.entries()) expect(Math.abs(shift - before[i]!)).toBeLessThan(4)
  }
  return fighters.map(({ x, shift }) => x + shift - scene.cameraX)
}

// Neighbours end 55 pixels apart: of 200, 210 and 230 the first stays, the second shows at 255 and
// the third at 310. A gap of 60, as between 200 and 260, is left alone.
test.each([
  ['heroes on one spot queue up to the left', fighter, [0, 0, 0], [0, -55, -110]],
  ['monsters to the right', foe, [200, 210, 230], [200, 255, 310]],
  ['who has room stays', foe, [200, 260, 100], [200, 260, 100]],
  ['nobody is pushed off the screen', foe, [EDGE - 80, EDGE - 80, EDGE + 10], [EDGE - 80, EDGE - 70, EDGE + 10]],
])('%s', (_, make, places, shown) => {
  expect(shownAtRest(row(make, places))).toEqual(shown)
})

test('who stands stays: who walks up to him shows behind him, whatever their order', () => {
  const [first, second] = row(fighter, [0, 0]) as [RoleBase, RoleBase]
  // Walking costs the first his place, and standing still again does not win it back.
  first.doAction(ActEnums.MOVE)
  expect(shownAtRest([first, second])).toEqual([-55, 0])
  first.doAction(ActEnums.IDLE)
  expect(shownAtRest([first, second])).toEqual([-55, 0])
})

test('whoever stood behind a fallen one closes up as he walks on, and the fallen one lies where he fell', () => {
  const heroes = row(fighter, [0, 0, 0])
  shownAtRest(heroes)
  heroes[1]!.die()
  expect(shownAtRest(heroes)).toEqual([0, -55, -110])
  // The fallen one takes up no room now, so the walker shows at -55 too, on the same spot as the
  // body.
  heroes[2]!.doAction(ActEnums.MOVE)
  expect(shownAtRest(heroes)).toEqual([0, -55, -55])
})
