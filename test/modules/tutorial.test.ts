import { expect, test } from 'vitest'
import { game } from '#test/game.ts'
import { followTutorial } from '#test/tutorial.ts'

test('a new account is led from the opening story through fight, summon, formation and level-up', async () => {
  await game.login({ guides: 'all' }, { main: true })
  await followTutorial()
  const { baseInfo, callTotalNum, mainLineInfoResult, heroMap } = game.player.info
  expect([baseInfo.guideNum, callTotalNum, mainLineInfoResult.maxCheckpointId, heroMap[1004]?.lv]).toEqual([
    4, 10, 102, 2,
  ])
  game.expectInSync()
}, 60_000)
