import { across, crane, drift, living, sway } from './living.ts'

/** Cranes, mist and a boat before the sea of the login screen. */
export const denglu = living('effect/Denglu', [
  drift('mist1', 96, 0.1, [1, 1]),
  drift('mist2', 150, 0.62, [0.8, 0.7], -1),
  { name: 'flock', at: [0, 60], starts: 0.3, shift: { from: [-980, -90], to: [980, 90], course: across } },
  ...crane('first', 'flock', [0, 0], 0.62, 0),
  ...crane('second', 'flock', [-96, 36], 0.52, 1.7),
  ...crane('third', 'flock', [-120, -30], 0.56, 3.1),
  {
    name: 'loner',
    at: [0, 205],
    scale: [-1, 1],
    starts: 0.78,
    shift: { from: [940, 30], to: [-940, -20], course: across },
  },
  ...crane('fourth', 'loner', [0, 0], 0.36, 2.2),
  drift('mist3', -48, 0.35, [1.2, 0.8]),
  {
    name: 'boat',
    at: [-268, -96],
    look: ['boat', 150, 90, 0, 30],
    scale: [0.72, 0.72],
    shift: { from: [-26, 0], to: [26, 0], course: sway(1) },
  },
  drift('mist4', -120, 0.85, [1.3, 0.9], -1),
])
