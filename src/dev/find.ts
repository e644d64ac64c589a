import { Label, type Node, RichText, stage } from '#engine'
import type { Seen } from './contract.ts'

/** A node that can be seen, by its path from the scene's root. */
export function find(path: string): Seen | undefined {
  const node = stage.find(path)
  const canvas = document.querySelector('canvas')?.getBoundingClientRect()
  if (!node?.activeInTree || !canvas) return undefined
  const { x, y, width, height } = node.box
  const middle = node.toWorld(x + width / 2, y + height / 2)
  const scale = canvas.height / stage.height
  return { x: canvas.left + middle.x * scale, y: canvas.bottom - middle.y * scale, text: textOf(node) }
}

function textOf(node: Node): string {
  if (!node.active) return ''
  const own = node.get(Label)?.text ?? node.get(RichText)?.plain ?? ''
  return own + node.children.map(textOf).join('')
}
