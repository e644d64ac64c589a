import { log } from '#engine'

/** The end of a fight clears these. */
export const singleFightModes = [
  'pvp',
  'sage',
  'escort',
  'guixu',
  'raceTower',
  'penglaixianjing',
  'ActivityWorldBoss',
  'chaosLabyrinth',
  'hundun',
  'copy',
  'guildBoss',
  'worldSrongHold',
  'WorldUnlockFunc',
  'guide',
] as const

/** These outlive a fight, for the next of a series or for the window that follows; their features clear them. */
export const lastingModes = ['multipvp', 'kunlun', 'daoyun', 'guildDuel', 'trial', 'preface'] as const

const modeFields = [...singleFightModes, ...lastingModes, 'testModel'] as const

/** The fields of `SceneModel` that say what kind of fight it is. */
export type ModeField = (typeof modeFields)[number]

/** The field that is set, none in the main line. Two at once are a fault: the older one was not cleared after its fight. */
export function modeField(scene: Record<ModeField, unknown>): ModeField | undefined {
  const set = modeFields.filter(field => scene[field])
  if (set.length > 1) log.error(`A fight can't be of several modes: ${set.join(', ')}`)
  return set[0]
}

let lastOrdered: ModeField | 'checkpoint' | undefined

/** The field that was filled last; "checkpoint" stands for the main line. */
export const lastOrderedMode = () => lastOrdered

/** Features order a fight by assigning to its field. This turns the fields into accessors that note which one came last. */
export function watchModeFields(scene: Record<ModeField | 'checkpoint', unknown>): void {
  for (const field of [...modeFields, 'checkpoint'] as const) {
    let value = scene[field]
    Object.defineProperty(scene, field, {
      enumerable: true,
      get: () => value,
      set(order: unknown) {
        value = order
        if (order) lastOrdered = field
      },
    })
  }
}
