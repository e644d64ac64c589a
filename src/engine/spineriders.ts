import { Node } from './node.ts'
import type { Bone, Pose } from './spinepose.ts'

/**
 * Nodes that ride on bones lie in a child "ATTACHED_NODE_TREE" of the skeleton's node, each in a seat that is named
 * after its bone, "ATTACHED_NODE:hand". A prefab may write the seats itself, one in the other as the bones are. A seat
 * whose bone the figure does not have stays where it was put.
 */
const TREE = 'ATTACHED_NODE_TREE'
const SEAT = 'ATTACHED_NODE:'

export function seat(figure: Node, bone: string): Node {
  const tree = figure.find(TREE) ?? figure.add(new Node(TREE))
  return find(tree, SEAT + bone) ?? tree.add(new Node(SEAT + bone))
}

function find(node: Node, name: string): Node | undefined {
  for (const child of node.children) {
    const found = child.name === name ? child : find(child, name)
    if (found) return found
  }
  return undefined
}

/** Brings all seats to their bones. */
export function carry(figure: Node, pose: Pose): void {
  const tree = figure.find(TREE)
  if (tree) follow(tree, pose, undefined)
}

function follow(node: Node, pose: Pose, below: Bone | undefined): void {
  for (const child of node.children) {
    if (!child.name.startsWith(SEAT)) continue
    const bone = pose.bone(child.name.slice(SEAT.length))
    if (bone) place(child, bone, below)
    follow(child, pose, bone ?? below)
  }
}

const ground = { worldX: 0, worldY: 0, a: 1, b: 0, c: 0, d: 1 }

function place(node: Node, bone: Bone, below: Omit<Bone, 'name'> = ground): void {
  const det = below.a * below.d - below.b * below.c
  if (Math.abs(det) < 1e-9) return
  const x = bone.worldX - below.worldX
  const y = bone.worldY - below.worldY
  node.place((below.d * x - below.c * y) / det, (below.a * y - below.b * x) / det)
  const a = (below.d * bone.a - below.c * bone.b) / det
  const b = (below.a * bone.b - below.b * bone.a) / det
  const c = (below.d * bone.c - below.c * bone.d) / det
  const d = (below.a * bone.d - below.b * bone.c) / det
  const scale = Math.hypot(a, b)
  node.angle = (Math.atan2(b, a) * 180) / Math.PI
  node.scaleX = scale
  node.scaleY = scale ? (a * d - b * c) / scale : 0
}
