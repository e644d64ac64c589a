/*
 * Joins a look to the function that draws it: the look's kind is the key into one table, and the
 * painter found there gets the context, the size and the look itself. A new kind needs an entry
 * here, under the very name that looks carry.
 */
import { artifact } from './artifact.ts'
import type { Canvas, PaintedLook, Painter } from './brush.ts'
import { button } from './buttons.ts'
import { city } from './city.ts'
import { item, medallion } from './emblems.ts'
import { limb } from './figure.ts'
import { bust, drawnLimb, fullLength, ground, likeness, treasure } from './figureDrawings.ts'
import { card, cell, hoop, medal, ribbon, seal, soul, stamp, word } from './frames.ts'
import { face, logo } from './letters.ts'
import { beast, portrait } from './portrait.ts'
import { room } from './rooms.ts'
import { house, scene } from './scene.ts'
import { seascape } from './seascape.ts'
import { badge, knob, mark, star } from './signs.ts'
import { sigil, skill } from './skill.ts'
import { bar, bubble, choice, divider, panel, plate, row, tab, veil } from './surfaces.ts'
import { voyage } from './voyage.ts'

/** Who draws which kind of look. */
const painters: Readonly<Record<string, Painter>> = {
  artifact,
  badge,
  bar,
  beast,
  // Draws nothing, yet has to be listed: a look that consists of its over alone would otherwise
  // end in the error for unknown kinds.
  blank() {},
  bubble,
  bust,
  button,
  card,
  cell,
  choice,
  city,
  divider,
  face,
  fullLength,
  ground,
  hoop,
  house,
  item,
  knob,
  drawnLimb,
  logo,
  likeness,
  limb,
  mark,
  medal,
  medallion,
  panel,
  plate,
  portrait,
  ribbon,
  room,
  row,
  scene,
  seal,
  seascape,
  sigil,
  skill,
  soul,
  stamp,
  star,
  tab,
  treasure,
  veil,
  voyage,
  word,
}

/**
 * Draws a look into a box whose upper left corner is 0, 0. Width and height are design units: scale the context for the
 * device before the call.
 */
export function paint(look: PaintedLook, width: number, height: number, ctx: Canvas): void {
  const painter = painters[look.kind]
  if (!painter) throw new Error(`no painter for the look "${look.kind}"`)
  painter(ctx, width, height, look)
  // Runs last so that it lies on top, in the same box and with the same look. It starts with
  // whatever context state the painter left.
  look.over?.(ctx, width, height, look)
}
