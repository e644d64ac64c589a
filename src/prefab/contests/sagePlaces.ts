/** Where the sages' lotus seats float, from the middle of the screen, and how wide they are. The highest comes first. */
export const SAGE_PLACES = [
  [0, 84, 200],
  [-262, 36, 200],
  [262, 36, 200],
  [-490, -82, 210],
  [490, -82, 210],
  [0, -196, 230],
] as const
