/*
 * Passes uncaught native errors on to the platform, and draws a tree of the canvas's nodes whose
 * values can be edited on screen. `show` builds the panel once and lists the rows; a tap on a row
 * goes through `select`, which folds or unfolds the node, frames it and fills the attribute box.
 * All state is static and made on first use with `??=`, so `hide` has to reset each reference
 * before the next `show` can build anew.
 */
import { make, type Node, type NodeProps, type Piece, stage } from '#engine'
import { native } from '#platform/native.ts'
import { Global } from '#src/Global.ts'
import type { Child } from '#src/prefab/jsx.ts'
import { Rect } from '../common/Rect.ts'
import { maskSecrets } from '../utils/secrets.ts'

type Property = 'x' | 'y' | 'angle' | 'scaleX' | 'scaleY' | 'anchorX' | 'anchorY' | 'width' | 'height' | 'opacity'
type Field = readonly [label: string, property: Property | 'active']

const WIDTH = 160
const INFO = { w: 400, h: 300 } as const
const GROUND = '#444444'

/** A filled rectangle. */
function Box({ fill, children, ...rest }: NodeProps & { w: number; h: number; fill: string; children?: Child }): Piece {
  // Both stay in `rest` too, so the node gets the same size as its shape.
  const { w, h } = rest
  return (
    <draw shapes={[{ kind: 'rect', x: -w / 2, y: -h / 2, width: w, height: h, fill }]} {...rest}>
      {children}
    </draw>
  )
}

/** The list at the left edge of the screen. */
const panel = (h: number) => (
  <Box name="test" w={WIDTH} h={h} fill={GROUND} z={999} blocks scroll>
    <node name="view" w={WIDTH} h={h} mask>
      <node name="content" w={WIDTH} ay={1} y={h / 2}>
        <node name="rows" />
      </node>
    </node>
  </Box>
)

/** Reports of uncaught errors, and an inspector of the scene's nodes for developers. */
export class DebugMgr {
  /** Height of a row. */
  static readonly _spacey = 25
  /** What the inspector shows of a node and lets its user change. */
  static readonly attPanelInfo: readonly (readonly [attribute: string, ...fields: Field[]])[] = [
    ['Active', ['', 'active']],
    ['Position', ['x', 'x'], ['y', 'y']],
    ['Rotation', ['', 'angle']],
    ['Scale', ['x', 'scaleX'], ['y', 'scaleY']],
    ['Anchor', ['x', 'anchorX'], ['y', 'anchorY']],
    ['Size', ['w', 'width'], ['h', 'height']],
    ['Opacity', ['', 'opacity']],
  ]

  /** The panel; the inspector is open while there is one. */
  static _canvas: Node | undefined
  static _content: Node | undefined
  /** Marks the row of the selected node. */
  static _selected: Rect | undefined
  /** The selected node's attributes, and the frame around it. */
  static _info: Node | undefined
  static _kuan: Rect | undefined
  /** Rows so far. */
  static _count = 0
  /**
   * Nodes whose children are listed. It outlives the rows, which `list` makes anew each time.
   */
  private static opened = new Set<Node>()

  /** Sends what nothing has caught to the channel. */
  static init(): void {
    if (!Global.isNative || Global.isLocal) return
    native.catchErrors((...values) => {
      // Masked before both the console and the report, so neither gets the raw text.
      const texts = values.map(value => maskSecrets(String(value)))
      console.log('游戏报错,原生系统', ...texts)
      if (Global.platform) {
        console.log('errorReport!')
        Global.platform.errorReport(texts.map(text => `${text}\n`).join(''))
      }
      console.log('--------------------------报错结束!')
    })
  }

  static show(): void {
    this._canvas ??= stage.canvas.add(make(panel(stage.height)))
    // Puts the panel's left edge on the screen's: with a stage 640 wide, x is -240 and the edge
    // -320.
    this._canvas.x = (WIDTH - stage.width) / 2
    this._content = this._canvas.need('view/content')
    this.list()
  }

  static hide(): void {
    // The frame hangs on the canvas beside the panel, so it needs a destroy of its own.
    this._canvas?.destroy()
    this._kuan?.destroy()
    this._canvas = undefined
    this._content = undefined
    this._selected = undefined
    this._info = undefined
    this._kuan = undefined
    this.opened.clear()
  }

  private static list(): void {
    const content = this._content
    if (!content) return
    this._count = 0
    content.need('rows').clear()
    // The inspector's own panel and frame are left out of the tree.
    for (const node of stage.canvas.children) if (node !== this._canvas && node !== this._kuan) this.addRow(node)
    content.height = this._count * this._spacey
  }

  private static addRow(node: Node, indent = ''): void {
    const open = this.opened.has(node)
    const mark = node.children.length ? (open ? '▼' : '▶') : ''
    // Counts across all depths, so rows follow each other downwards: -20, -45, -70.
    const y = -20 - this._spacey * this._count++
    const row = make(<label text={indent + mark + node.name} size={20} ax={0} x={-WIDTH / 2} y={y} />)
    row.on('touchend', () => this.select(node, y))
    this._content?.need('rows').add(row)
    if (open) for (const child of node.children) this.addRow(child, `${indent}  `)
  }

  private static select(node: Node, y: number): void {
    if (node.children.length) {
      // `delete` answers false for a closed node, which is then opened. Only rows below this one
      // shift, so `y` still fits in an unchanged tree.
      if (!this.opened.delete(node)) this.opened.add(node)
      this.list()
    }
    // Added beside `rows`, not in it, so the clearing in `list` leaves the mark alone.
    this._selected ??= this._content?.add(new Rect(), 0)
    this._selected?.draw(WIDTH, 20, '#ffffff33')
    this._selected?.place(0, y)
    this.outline(node)
    this.inspect(node)
  }

  private static outline(node: Node): void {
    const { x, y, width, height } = node.worldBounds
    // `Rect` draws around its own place, so the middle is converted, not the corner.
    const middle = stage.canvas.toLocal({ x: x + width / 2, y: y + height / 2 })
    this._kuan ??= stage.canvas.add(new Rect())
    this._kuan.z = 99999
    this._kuan.place(middle.x, middle.y)
    this._kuan.drawLine(width, height, '#ff0000', 5)
  }

  private static inspect(node: Node): void {
    // Relative to the panel's middle: x is 280, so the box, 400 wide, begins at 80, the panel's
    // right edge.
    const place = { x: WIDTH / 2 + INFO.w / 2, y: stage.height / 2 - 180 }
    this._info ??= this._canvas?.add(make(<Box {...INFO} {...place} fill={GROUND} blocks />))
    this._info?.clear()
    this.attPanelInfo.forEach(([attribute, ...fields], line) => {
      const y = 130 - 40 * line
      this._info?.add(make(<label text={attribute} size={20} ax={0} x={-180} y={y} />))
      fields.forEach(([label, property], n) => {
        // Fields start at -80 and 60; their controls sit 72 further right, at -8 and 132.
        const x = 140 * n - 80
        if (label) this._info?.add(make(<label text={label} size={20} ax={0} x={x} y={y} />))
        const field = property === 'active' ? this.check(node) : this.edit(node, property)
        this._info?.add(field).place(x + 72, y)
      })
    })
  }

  private static check(node: Node): Node {
    const box = make(
      <Box w={25} h={25} fill="#000000" button={{ time: 0.1, zoom: 1.2 }}>
        <Box name="mark" w={15} h={15} fill="#05FF00" active={node.active} />
      </Box>,
    )
    box.on('touchend', () => {
      node.active = !node.active
      box.need('mark').active = node.active
    })
    return box
  }

  private static edit(node: Node, property: Property): Node {
    const box = make(
      <Box w={100} h={20} fill="#000000">
        <edit name="edit" w={100} h={20} size={20} maxLength={8} placeholder="请输入" text={String(node[property])} />
      </Box>,
    )
    box.need('edit').on('editend', ({ text }) => {
      // `Number('')` would be 0, so blank text is made NaN and refused like any other non-number.
      const value = text.trim() ? Number(text) : Number.NaN
      if (Number.isFinite(value)) {
        node[property] = value
        // The new value may move or resize the node, so the frame is drawn again.
        this.outline(node)
      } else console.warn('请输入正确数字')
    })
    return box
  }
}
