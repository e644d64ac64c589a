import { type Node, Skeleton } from '#engine'
import { playOnce } from '#utils/playOnce.ts'

// The lights of a new star: over the treasure, then over its bonus, and last on the star itself.

const PER_COLOUR = 6
const LIGHTS = {
  treasure: 'uiEft_gubao_lhzl',
  cost: 'right/upStarGroup/uiEft_gubao_lhzl3',
  bonus: 'right/uiEft_gubao_lhzl2',
  goldStar: 'right/upStarGroup/uiEft_gubao_lhzl4',
  redStar: 'right/upStarGroup/uiEft_gubao_lhzl5',
}

export function playStarEffect(window: Node, star: number): void {
  const lightStar = () => {
    const [path, animation] = star > PER_COLOUR ? [LIGHTS.redStar, '3'] : [LIGHTS.goldStar, '1']
    const stars = window.need('right/upStarGroup/stars1')
    const slot = stars.children[(star - 1) % PER_COLOUR]
    window.need(path).place(stars.x + (slot?.x ?? 0), stars.y)
    flash(window.need(path), animation)
  }
  flash(window.need(LIGHTS.cost), '1')
  flash(window.need(LIGHTS.treasure), '1', () => flash(window.need(LIGHTS.bonus), '1', lightStar))
}

export function stopStarEffect(window: Node): void {
  for (const path of Object.values(LIGHTS)) window.need(path).active = false
}

/** A light shows only while it plays. */
function flash(light: Node, animation: string, done?: () => void): void {
  playOnce(light.need('', Skeleton), animation, () => {
    light.active = false
    done?.()
  })
}
