/*
 * Writes text and colour to a label; without an outline the old one stays.
 */
import type { Label } from '#engine'

interface Look {
  color: string
  outline?: string
}

export function writeLabel(label: Label, text: string | number, { color, outline }: Look): void {
  label.text = text
  label.node.color = color
  if (outline) label.outline = outline
}
