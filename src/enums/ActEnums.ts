/** Animations that the skeletons of fighters play. */
export const ActEnums = {
  MOVE: 'move',
  DIE: 'death',
  IDLE: 'wait',
  ATK: 'atk',
  STUN: 'stun',
  DADUN: 'dadun',
  QISHEN: 'qishen',
} as const

export type ActEnums = (typeof ActEnums)[keyof typeof ActEnums]
