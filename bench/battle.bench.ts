/*
 * Measures how much faster than real time a fight of three waves, with three monsters each, runs
 * without drawing. The battle is shown once on load.
 */
import { stage } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Bench } from '#src/dev/contract.ts'
import { useSources } from '#src/sources.ts'
import { usePlayer } from '#test/player.ts'
import { packDb } from '../scripts/packDb.ts'
import { playFight, showBattle } from './fights.ts'
import { stepFrame } from './wallClock.ts'

ResMgr.init()
useSources()
DBMgr.parse(packDb())
usePlayer()
await showBattle()

export default {
  name: 'three waves without a screen',
  rounds: 31,
  async run() {
    let frames = 0
    let time = 0
    // Only the step is timed, not the waiting between frames.
    await playFight(3, 3, () => {
      const began = performance.now()
      stepFrame()
      time += performance.now() - began
      frames++
    })
    const seconds = frames / stage.rate
    // A fight of 60 seconds computed in 2000 ms gives 30.
    return [
      { what: 'length of the fight', value: seconds, unit: 's' },
      { what: 'faster than real time', value: (seconds * 1000) / time, unit: 'times' },
    ]
  },
} satisfies Bench
