/*
 * Shows the item cells as they are, or hides them and sends a copy flight from the `target`
 * sprite, whose speed is set to 250 before it plays.
 */
import { ItemFlyEff } from '#common/ItemFlyEff.ts'
import { Sprite } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'cells' },
  {
    name: 'a flight',
    after(root) {
      root.need('cells').active = false
      const target = root.need('target')
      target.active = true
      const flight = ItemFlyEff.create(target.need('', Sprite), root, target.toWorld())
      flight.speed = 250
      flight.play()
    },
  },
] satisfies Sample[]
