/*
 * Maps bird ids to their limbs: an entry spreads `birdBody` or a variant of it, then overrides
 * what differs and adds a head. Order matters, since later keys win. The single horn is drawn for
 * a beast's head, so gudiao shifts it by (-44, 8) to sit on a bird's.
 */
import type { Limbs } from '../outfits.ts'
import { placed } from '../pen.ts'
import { birdBody, fishTail, ringedTrunk, scaledTrunk, sting, sunDisc, thirdTalons, trainTail } from './birdBodies.ts'
import { crane, fishFace, manyHeaded, phoenix, raptor, raven } from './birdHeads.ts'
import { singleHorn } from './guardians.ts'
import { headAt, mythFaces } from './mythFaces.ts'

/**
 * Shares wings, trunk and legs with the plain bird; just the tail changes.
 */
const dragging = { ...birdBody, tail: trainTail }
/**
 * An empty list overrides the inherited far leg, and the near one remains.
 */
const oneLegged = { ...birdBody, farLeg: [] }
/**
 * A function because the iris differs by fish. Both legs are emptied, while the wings stay.
 */
const flyingFish = (iris: string) => ({
  ...birdBody,
  leg: [],
  farLeg: [],
  trunk: scaledTrunk,
  tail: fishTail,
  head: fishFace(iris),
})
/**
 * Sets the face where a bird's head belongs, left of where beasts carry theirs.
 */
const womanHead = (face: keyof typeof mythFaces) => headAt(166, 76, 1, mythFaces[face])

/** What the limbs of each bird consist of. */
export const birds: Readonly<Record<string, Limbs>> = {
  bifang: { ...oneLegged, head: crane('#e8b03a') },

  gudiao: { ...birdBody, head: [...raptor('#e8b03a'), placed(-44, 8, 1, 0, ...singleHorn)] },
  jinwu: { ...birdBody, aura: sunDisc, leg: thirdTalons, head: raven('#ffb43a') },
  qinyuan: { ...birdBody, trunk: ringedTrunk, tail: [...birdBody.tail, ...sting], head: phoenix('#3a2a1c') },
  dafeng: { ...birdBody, head: raptor('#8fd0e8') },
  luoyu: flyingFish('#e8a03a'),
  songsi: { ...birdBody, head: womanHead('pheasant') },
  guhuo: { ...birdBody, head: womanHead('nightbird') },
  guiche: { ...birdBody, head: manyHeaded(raptor('#8fe0c0'), '#8fe0c0') },

  danzhuo: { ...dragging, head: phoenix('#e8902a') },
  bifangniao: { ...oneLegged, head: crane('#ffb43a') },
  qingluan: { ...dragging, head: phoenix('#3a8a5a') },
  mingfeng: { ...dragging, head: phoenix('#8fe0f0') },
  wenyao: flyingFish('#d9482f'),
  beimingkun: flyingFish('#9dd8e8'),
  yuqiang: { ...birdBody, head: headAt(166, 74, 1.06, mythFaces.seaLord) },
  qingniao: { ...dragging, head: phoenix('#c8702a') },
  lizhu: { ...birdBody, head: manyHeaded(phoenix('#e8902a'), '#f2d38a') },
}
