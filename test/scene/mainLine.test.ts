import { expect, test } from 'vitest'
import { SceneModel } from '#model/SceneModel.ts'
import { game } from '#test/game.ts'
import { fight } from './fight.ts'

test('plays', async () => {
  await game.login({}, { main: true })
  await fight.start({ auto: true })
  for (let i = 0; i < 40 && !fight.game._showresult; i++) {
    await fight.pass(2)
    console.log(i, SceneModel.round, fight.game._gametime, Math.round(fight.game._scene.cameraX), [...fight.heroes, ...fight.enemies].map(f => `${f.name}@${Math.round(f.x)}:${f.vo.curHp}:${f.animationName}`).join(' '))
  }
  await fight.untilResult()
  expect(game.player.info.mainLineInfoResult.maxCheckpointId).toBe(101)
})
