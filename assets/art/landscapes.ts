import { type Art, scene } from '#art/looks.ts'

/** Plain landscapes for any window. */
export default {
  imgs: { shan: scene('mountains'), hai: scene('sea'), huo: scene('fire'), ye: scene('night') },
} satisfies Art
