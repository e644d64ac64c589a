import type { StoryScene } from '#db/DramaplotDB.ts'
import { Component, Label, type Node, Skeleton, tween } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { num } from '#utils/num.ts'
import { Typewriter } from './Typewriter.ts'

const PORTRAIT_Y = -75
const ZOOM_UNIT = 10_000
const DIMMED = '#666666'
const ARROW_BOB = { seconds: 0.5, height: 20 }
/** Value of `dustLaying` that also hides the name plate. */
const SILENT = 1

/** The first "{name}" becomes the player's name, whatever letters that has. */
export function withPlayerName(line = ''): string {
  return line.replace('{name}', () => UserModel.instance.userName ?? '')
}

/** Two portraits, and the box in which a line is typed. Its node is "talk". */
export class Dialogue extends Component {
  private readonly typewriter = this.need('talk/words', Typewriter)
  /** The skeleton that each portrait shows. */
  private readonly figures = new Map<Node, string>()

  /** Starts the arrow's bobbing, upwards or downwards. */
  bobArrow(direction: 1 | -1): void {
    const { seconds, height } = ARROW_BOB
    tween(this.need('talk/arrow'))
      .repeat(bob => bob.by(seconds, { y: direction * height }).by(seconds, { y: -direction * height }))
      .start()
  }

  showPortraits(scene: StoryScene): void {
    const first = this.showPortrait(
      this.need('role1'),
      scene.verticalDrawing1,
      scene.Position1,
      scene.zoomIn1,
      scene.dustLaying1,
    )
    const second = this.showPortrait(
      this.need('role2'),
      scene.verticalDrawing2,
      scene.Position2,
      scene.zoomIn2,
      scene.dustLaying2,
    )
    first.scaleX = Math.abs(first.scaleX) * (scene.Towards1 === 1 ? -1 : 1)
    second.scaleX = -Math.abs(second.scaleX)
  }

  private showPortrait(
    node: Node,
    figure = '',
    [x, y]: readonly (number | string)[] = [],
    zoom = 0,
    dimming = 0,
  ): Node {
    node.active = figure !== ''
    if (!figure) return node
    const [folder, animation] = figure.includes('Hero_') ? ['roleBig', 'animation'] : ['role', 'wait']
    if (this.figures.get(node) !== figure) {
      ResMgr.loadSpine(`${folder}/${figure}`, node.need('', Skeleton), skeleton =>
        skeleton.setAnimation(0, animation, true),
      )
    }
    this.figures.set(node, figure)
    node.place(num(x), PORTRAIT_Y + num(y))
    node.scale = zoom > 0 ? zoom / ZOOM_UNIT : 1
    node.color = dimming > 0 ? DIMMED : '#ffffff'
    return node
  }

  say({ Content: [line], Name, dustLaying1, dustLaying2 }: StoryScene): void {
    for (const [plate, dimming] of [
      ['name1', dustLaying1],
      ['name2', dustLaying2],
    ] as const) {
      this.need(`talk/${plate}`).active = dimming !== SILENT && Name !== ''
      this.need(`talk/${plate}/name`, Label).text = withPlayerName(Name)
    }
    this.typewriter.type(withPlayerName(line))
  }

  /** Shows the whole line; false if it was there already. */
  finishLine(): boolean {
    return this.typewriter.finish()
  }

  stopTyping(): void {
    this.typewriter.stop()
  }
}
