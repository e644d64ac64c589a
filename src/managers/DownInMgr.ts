import { Node, Sprite, tween } from '#engine'
import type { GameScene } from '#scene/GameScene.ts'
import type { RoleBase } from '#scene/RoleBase.ts'

const DROP_HEIGHT = 1000
const DROP_SECONDS = 0.8
/** Seconds between the drops of two monsters. */
const DROP_GAP = 0.1

/** Lets the monsters of a wave fall from the sky onto warning marks. */
export class DownInMgr {
  private static enemies: readonly RoleBase[] = []
  private static marks: Node[] = []
  private static landed = 0

  static init(enemies: readonly RoleBase[], scene: GameScene): void {
    this.clearImgs()
    this.enemies = enemies
    this.landed = 0
    for (const [i, enemy] of enemies.entries()) {
      enemy.locked = true
      enemy.hidehpbar = true
      enemy.updateHp()
      const mark = scene.node.add(new Node('warning'))
      mark.place(enemy.x + scene.right.x, enemy.y + scene.content.y)
      mark.showLike(enemy)
      mark.use(Sprite, { src: 'ui/game#dk_lilian_yujing' })
      this.marks.push(mark)
      enemy.y = DROP_HEIGHT
      // On the mark, so that the others are released even if this monster is gone before it lands.
      tween(mark)
        .delay(DROP_GAP * i)
        .custom(DROP_SECONDS, () => share => {
          enemy.y = DROP_HEIGHT * (1 - share ** 3)
          mark.x = enemy.x + scene.right.x
          mark.showLike(enemy)
        })
        .call(() => this.land())
        .start()
    }
  }

  /** Ends the drop-in where it is. Monsters that have not landed yet are put on the ground and released. */
  static clearImgs(): void {
    const { enemies, marks } = this
    this.enemies = []
    this.marks = []
    for (const mark of marks) mark.destroy()
    for (const enemy of enemies) {
      if (!enemy.valid) continue
      enemy.y = enemy.minY
      enemy.locked = false
      enemy.hidehpbar = false
      enemy.idle()
    }
  }

  private static land(): void {
    this.marks[this.landed++]?.destroy()
    if (this.landed === this.marks.length) this.clearImgs()
  }
}
