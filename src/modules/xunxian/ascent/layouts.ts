import { type Node, stopTweens, tween } from '#engine'
import type { KunlunAsImmortal } from '../KunlunAsImmortal.ts'
import { KunlunModel } from '../KunlunModel.ts'

// Two layouts share the screen: the path, and the list from which the heroes are chosen.

const SLIDE_SECONDS = 0.5

/** Where each part goes while it is hidden, seen from its place. */
const onPath = { btns: [0, 240], strip: [0, -240], first: [460, 0], go: [460, 0], tip: [0, -240] } as const
/** These are about the way on, so they are gone at the summit. */
const WAY_ON = ['go', 'tip']
const onLineUp = { role_list: [-900, 0], skills: [460, 0] } as const

interface Home {
  node: Node
  x: number
  y: number
  away: readonly [x: number, y: number]
  isPath: boolean
}

const homes = new WeakMap<KunlunAsImmortal, Home[]>()

export function noteHomes(screen: KunlunAsImmortal): void {
  const home = (isPath: boolean, [name, away]: [string, readonly [number, number]]) => {
    const node = screen.need(name)
    return { node, x: node.x, y: node.y, away, isPath }
  }
  const all = [
    ...Object.entries(onPath).map(entry => home(true, entry)),
    ...Object.entries(onLineUp).map(entry => home(false, entry)),
  ]
  homes.set(screen, all)
  for (const { node, isPath, x, y, away } of all) {
    node.active = isPath
    if (!isPath) node.place(x + away[0], y + away[1])
  }
}

/** True shows the path, false the list of heroes. */
export function moveNode(screen: KunlunAsImmortal, path: boolean): void {
  screen.showsHeroList = !path
  for (const { node, x, y, away, isPath } of homes.get(screen) ?? []) {
    const isShown = isPath === path && !(KunlunModel.isMax && WAY_ON.includes(node.name))
    stopTweens(node)
    if (isShown) node.active = true
    else if (!node.active) continue
    const goal = isShown ? { x, y } : { x: x + away[0], y: y + away[1] }
    tween(node)
      .to(SLIDE_SECONDS, goal, 'sineOut')
      .call(() => {
        node.active = isShown
      })
      .start()
  }
}
