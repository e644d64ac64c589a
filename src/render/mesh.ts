import type { Point, Rect } from '#engine'

/** Corner points in the node's space, y downwards, and their places in the picture; three indices make a triangle. */
export interface Mesh {
  readonly positions: Float32Array
  readonly uvs: Float32Array
  /** Meshes of the same build share their list. */
  readonly indices: number[]
}

/** A piece of a texture: its upper left and lower right corner, from 0 to 1. */
export interface Piece {
  readonly u0: number
  readonly v0: number
  readonly u1: number
  readonly v1: number
}

export const whole: Piece = { u0: 0, v0: 0, u1: 1, v1: 1 }

const gridIndices = new Map<string, number[]>()
const fanIndices = new Map<number, number[]>()

export function indicesOfGrid(columns: number, rows: number): number[] {
  const key = `${columns}x${rows}`
  let list = gridIndices.get(key)
  if (!list) {
    list = []
    for (let row = 0; row < rows; row++) {
      for (let column = 0; column < columns; column++) {
        const a = row * (columns + 1) + column
        const b = a + columns + 1
        list.push(a, a + 1, b + 1, a, b + 1, b)
      }
    }
    gridIndices.set(key, list)
  }
  return list
}

/** Of a plain picture: upper left, upper right, lower left, lower right. */
export const corners = indicesOfGrid(1, 1)

function indicesOfFan(corners: number): number[] {
  let list = fanIndices.get(corners)
  if (!list) {
    list = []
    for (let i = 1; i < corners - 1; i++) list.push(0, i, i + 1)
    fanIndices.set(corners, list)
  }
  return list
}

/** Columns and rows that meet at the given lines. */
function grid(xs: readonly number[], ys: readonly number[], us: readonly number[], vs: readonly number[]): Mesh {
  const positions = new Float32Array(xs.length * ys.length * 2)
  const uvs = new Float32Array(positions.length)
  let at = 0
  ys.forEach((y, row) => {
    xs.forEach((x, column) => {
      positions[at] = x
      positions[at + 1] = y
      uvs[at] = us[column]!
      uvs[at + 1] = vs[row]!
      at += 2
    })
  })
  return { positions, uvs, indices: indicesOfGrid(xs.length - 1, ys.length - 1) }
}

const mix = (from: number, to: number, share: number) => from + (to - from) * share

/** The picture over the whole box. */
export function stretched(box: Rect, piece: Piece): Mesh {
  const { x, y, width, height } = box
  return grid([x, x + width], [-y - height, -y], [piece.u0, piece.u1], [piece.v0, piece.v1])
}

/** The part of the picture between two shares of its width and of its height, from the left and from below. */
export function cut(box: Rect, piece: Piece, left: number, right: number, bottom: number, top: number): Mesh {
  const shown = {
    x: box.x + box.width * left,
    y: box.y + box.height * bottom,
    width: box.width * (right - left),
    height: box.height * (top - bottom),
  }
  return stretched(shown, {
    u0: mix(piece.u0, piece.u1, left),
    u1: mix(piece.u0, piece.u1, right),
    v0: mix(piece.v1, piece.v0, top),
    v1: mix(piece.v1, piece.v0, bottom),
  })
}

/** What of the picture lies within a frame; `undefined` where nothing does. */
export function trimmed(box: Rect, piece: Piece, frame: Rect): Mesh | undefined {
  const left = Math.max(0, (frame.x - box.x) / box.width)
  const right = Math.min(1, (frame.x + frame.width - box.x) / box.width)
  const bottom = Math.max(0, (frame.y - box.y) / box.height)
  const top = Math.min(1, (frame.y + frame.height - box.y) / box.height)
  return left < right && bottom < top ? cut(box, piece, left, right, bottom, top) : undefined
}

/** Rims keep their width, the middle stretches; in a box that is too small for them they shrink together. */
export function sliced(
  box: Rect,
  piece: Piece,
  size: { readonly width: number; readonly height: number },
  borders: readonly [left: number, top: number, right: number, bottom: number],
): Mesh {
  const [left, top, right, bottom] = borders
  const fit = Math.min(1, box.width / (left + right || 1), box.height / (top + bottom || 1))
  const { x, y, width, height } = box
  return grid(
    [x, x + left * fit, x + width - right * fit, x + width],
    [-y - height, -y - height + top * fit, -y - bottom * fit, -y],
    [0, left / size.width, 1 - right / size.width, 1].map(u => mix(piece.u0, piece.u1, u)),
    [0, top / size.height, 1 - bottom / size.height, 1].map(v => mix(piece.v0, piece.v1, v)),
  )
}

/** Repeats a whole texture from the lower left corner on; the texture itself has to be one that repeats. */
export function tiled(box: Rect, size: { readonly width: number; readonly height: number }): Mesh {
  return stretched(box, { u0: 0, u1: box.width / size.width, v0: 1 - box.height / size.height, v1: 1 })
}

/** A sector around the middle: a share of a full turn, counter-clockwise from `start`, a share of a turn from the right. */
export function sector(box: Rect, piece: Piece, start: number, share: number): Mesh {
  if (share >= 1) return stretched(box, piece)
  const edge = (turn: number): Point => {
    const x = Math.cos(turn * 2 * Math.PI)
    const y = Math.sin(turn * 2 * Math.PI)
    const reach = 0.5 / Math.max(Math.abs(x), Math.abs(y))
    return { x: 0.5 + x * reach, y: 0.5 + y * reach }
  }
  const points: Point[] = [{ x: 0.5, y: 0.5 }, edge(start)]
  // the box's corners lie at odd eighths of a turn
  for (let corner = Math.ceil(start * 4 - 0.5 + 1e-6); (corner + 0.5) / 4 < start + share - 1e-6; corner++) {
    points.push(edge((corner + 0.5) / 4))
  }
  points.push(edge(start + share))
  return fan(
    points.map(p => ({ x: box.x + p.x * box.width, y: box.y + p.y * box.height })),
    points.map(p => ({ x: mix(piece.u0, piece.u1, p.x), y: mix(piece.v1, piece.v0, p.y) })),
  )
}

/** A shape without dents, y upwards. */
export function fan(points: readonly Point[], uvs?: readonly Point[]): Mesh {
  return {
    positions: flat(points, -1),
    uvs: uvs ? flat(uvs, 1) : new Float32Array(points.length * 2),
    indices: indicesOfFan(points.length),
  }
}

export function flat(points: readonly Point[], up: 1 | -1): Float32Array {
  const numbers = new Float32Array(points.length * 2)
  points.forEach((point, i) => {
    numbers[i * 2] = point.x
    numbers[i * 2 + 1] = point.y * up
  })
  return numbers
}

const ROUND = 64

export function ellipse(x: number, y: number, rx: number, ry: number): Point[] {
  return Array.from({ length: ROUND }, (_, i) => {
    const turn = (i / ROUND) * 2 * Math.PI
    return { x: x + rx * Math.cos(turn), y: y + ry * Math.sin(turn) }
  })
}

export function rectangle({ x, y, width, height }: Rect, radius = 0): Point[] {
  const r = Math.min(radius, width / 2, height / 2)
  const corners: readonly (readonly [number, number, number])[] = [
    [x + width - r, y + height - r, 0],
    [x + r, y + height - r, 1],
    [x + r, y + r, 2],
    [x + width - r, y + r, 3],
  ]
  if (r <= 0) return corners.map(([px, py]) => ({ x: px, y: py }))
  return corners.flatMap(([px, py, quarter]) =>
    Array.from({ length: 9 }, (_, i) => {
      const turn = ((quarter + i / 8) * Math.PI) / 2
      return { x: px + r * Math.cos(turn), y: py + r * Math.sin(turn) }
    }),
  )
}

/** A band of the given width along the points; sharp bends are not drawn out to a spike. */
export function line(points: readonly Point[], closed: boolean, width: number): Mesh | undefined {
  const way = points.filter((p, i) => i === 0 || p.x !== points[i - 1]!.x || p.y !== points[i - 1]!.y)
  const first = way[0]
  const last = way.at(-1)
  const rings = closed && way.length > 2
  if (rings && first!.x === last!.x && first!.y === last!.y) way.pop()
  const count = way.length
  if (count < 2) return undefined
  const side = (from: Point, to: Point): Point => {
    const length = Math.hypot(to.x - from.x, to.y - from.y)
    return { x: (from.y - to.y) / length, y: (to.x - from.x) / length }
  }
  const edges: Point[] = []
  for (let i = 0; i < count; i++) {
    const point = way[i]!
    const before = way[i - 1] ?? (rings ? way[count - 1] : undefined)
    const after = way[i + 1] ?? (rings ? way[0] : undefined)
    const a = before ? side(before, point) : side(point, after!)
    const b = after ? side(point, after) : a
    const sum = { x: a.x + b.x, y: a.y + b.y }
    const reach = width / Math.max(0.5, sum.x * sum.x + sum.y * sum.y)
    edges.push(
      { x: point.x + sum.x * reach, y: point.y + sum.y * reach },
      { x: point.x - sum.x * reach, y: point.y - sum.y * reach },
    )
  }
  if (rings) edges.push(edges[0]!, edges[1]!)
  return {
    positions: flat(edges, -1),
    uvs: new Float32Array(edges.length * 2),
    indices: indicesOfGrid(1, edges.length / 2 - 1),
  }
}
