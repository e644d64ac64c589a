import { Texture } from 'pixi.js'
import {
  Drawing,
  EditBox,
  Graphics,
  Label,
  log,
  Mask,
  type Node,
  Particles,
  RenderTexture,
  Ribbon,
  RichText,
  Skeleton,
  Sprite,
} from '#engine'
import { Change, changed, own } from '../engine/own.ts'
import { wear } from './effects.ts'
import { drawFigure } from './figures.ts'
import { drawRenderTexture } from './films.ts'
import { ellipse, fan, rectangle } from './mesh.ts'
import { drawParticles } from './particles.ts'
import { drawRibbon } from './ribbons.ts'
import { drawShapes } from './shapes.ts'
import { drawSprite } from './sprites.ts'
import { drawEditBox, drawLabel, drawRichText } from './texts.ts'
import { View } from './View.ts'

/** Starts drawing a node with all that is in it; `copyChanges` keeps the view up to date. */
export function watch(node: Node): View {
  changed.watched = true
  return viewOf(node)
}

/** Brings what changed on the nodes since the last frame to their views. Answers whether there was anything. */
export function copyChanges(): boolean {
  const { nodes } = changed
  const any = nodes.length > 0
  // drawing a text may settle its size, which is a change again
  for (let i = 0; i < nodes.length; i++) {
    const node = nodes[i]!
    const state = node[own]
    const changes = state.changes
    state.changes = 0
    if (state.peer instanceof View) update(node, state.peer, changes)
    else if (changes & Change.look && node.active) appear(node)
  }
  nodes.length = 0
  return any
}

/** Draws everything anew, for another size of the device's pixels. */
export function redrawAll(node: Node): void {
  const { peer } = node[own]
  if (peer instanceof View) redraw(node, peer)
  for (const child of node.children) redrawAll(child)
}

/** What a node and all that is in it lack until it is loaded or painted. */
export function comingIn(node: Node): Promise<void>[] {
  const { peer } = node[own]
  return [...(peer instanceof View ? peer.coming : []), ...node.children.flatMap(comingIn)]
}

/** Views are made when their node first shows; what is never opened costs nothing. */
function appear(node: Node): void {
  const above = node.parent?.[own].peer
  if (node.parent && above instanceof View) link(node.parent, above)
}

function viewOf(node: Node): View {
  const state = node[own]
  if (state.peer instanceof View) return state.peer
  const view = new View(node)
  state.peer = view
  state.changes = 0
  update(node, view, Change.place | Change.look | Change.content | Change.children)
  return view
}

function update(node: Node, view: View, changes: number): void {
  if (changes & Change.gone) {
    node[own].peer = undefined
    view.destroy()
    return
  }
  if (changes & Change.place) place(node, view)
  if (changes & Change.look) {
    view.visible = node.active && node.opacity > 0
    view.alpha = node.opacity / 255
  }
  if (changes & (Change.content | Change.box) || node.color !== view.shownColor) redraw(node, view)
  if (changes & Change.children) link(node, view)
}

function place(node: Node, view: View): void {
  view.position.set(node.x + node.shift, -node.y - node.lift)
  const { scaleX, scaleY, angle } = node
  if (scaleX !== 1 || scaleY !== 1 || view.scaled) {
    view.scaled = true
    view.scale.set(scaleX, scaleY)
  }
  view.rotation = (-angle * Math.PI) / 180
}

function redraw(node: Node, view: View): void {
  view.shownColor = node.color
  const { components } = node
  if (!components.length && !view.parts.length) return
  const drawing = components.find((c): c is Drawing => c instanceof Drawing && c.enabled)
  if (drawing || view.parts.length) {
    view.draw(() => {
      try {
        if (drawing) draw(view, drawing)
      } catch (cause) {
        log.error(`${node} could not be drawn`, cause)
      }
    })
    wear(view, drawing?.effect)
  }
  clip(node, view)
}

function draw(view: View, drawing: Drawing): void {
  if (drawing instanceof Ribbon) drawRibbon(view, drawing)
  else if (drawing instanceof Sprite) drawSprite(view, drawing)
  else if (drawing instanceof Label) drawLabel(view, drawing)
  else if (drawing instanceof Skeleton) drawFigure(view, drawing)
  else if (drawing instanceof Particles) drawParticles(view, drawing)
  else if (drawing instanceof RichText) drawRichText(view, drawing)
  else if (drawing instanceof EditBox) drawEditBox(view, drawing)
  else if (drawing instanceof Graphics) drawShapes(view, drawing)
  else if (drawing instanceof RenderTexture) drawRenderTexture(view, drawing)
}

/** The shape of a mask lies, unseen, before the children. */
function clip(node: Node, view: View): void {
  const mask = node.get(Mask)
  if (!mask?.enabled) {
    if (!view.clip) return
    view.mask = null
    view.clip.destroy()
    view.clip = undefined
    return
  }
  const shape = view.clip ?? new View(node)
  if (!view.clip) {
    view.clip = shape
    view.addChildAt(shape, 0)
    view.mask = shape
  }
  const { x, y, width, height } = node.box
  const outline =
    mask.shape === 'rect' ? rectangle(node.box) : ellipse(x + width / 2, y + height / 2, width / 2, height / 2)
  shape.draw(() => {
    shape.put(Texture.WHITE, fan(outline)).snaps = mask.shape === 'rect'
  })
}

/** The views of the children, from back to front. */
function link(node: Node, view: View): void {
  const { children } = view
  const first = view.clip ? 1 : 0
  for (let i = children.length - 1; i >= first; i--) {
    const child = children[i]
    if (child instanceof View && child.node.parent !== node) view.removeChild(child)
  }
  let at = first
  for (const child of node.drawOrder) {
    if (!child.active && !child[own].peer) continue
    const shown = viewOf(child)
    if (children[at] !== shown) view.addChildAt(shown, at)
    at++
  }
}
