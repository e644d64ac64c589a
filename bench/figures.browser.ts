/*
 * Measures what walking figures add to the time of a frame. The scene is made once, with the
 * figures in a node that is not yet on the stage; each round times the empty stage, adds the node,
 * times again and reports the difference.
 */
import { Container } from 'pixi.js'
import { figureAt } from '#art/figures.ts'
import { Node, Skeleton, sources, stage } from '#engine'
import type { Bench } from '#src/dev/contract.ts'
import { picturesLoaded } from '#src/render/pictures.ts'
import { copyChanges, watch } from '#src/render/scene.ts'
import { smallRenderer, timeFrames } from './frames.ts'

const FIGURES = 30
/** Of ten heroes, three each, as in a large fight. */
const HEROES = 10

const army = new Node('army')
const scene = smallRenderer().then(renderer => {
  sources.spine = figureAt
  for (let i = 0; i < FIGURES; i++) {
    const node = army.add(new Node())
    node.place(40 * i, 200)
    // The sources run from role/1001 to role/1010 and then start over.
    node.use(Skeleton, { src: `role/${1001 + (i % HEROES)}`, animation: 'move', loop: true })
  }
  const root = new Container({ scale: 0.05 })
  root.addChild(watch(stage.root))
  return {
    renderer,
    root,
    move() {
      stage.step()
      copyChanges()
    },
  }
})

export default {
  name: `${FIGURES} walking figures`,
  rounds: 15,
  async run() {
    const still = timeFrames(await scene)
    stage.canvas.add(army)
    copyChanges()
    await picturesLoaded()
    const walking = timeFrames(await scene)
    // Without this the next round's empty stage would hold the figures.
    army.detach()
    return [{ what: 'time that they add', value: walking - still, unit: 'ms/frame' }]
  },
} satisfies Bench
