/*
 * Maps sound ids to a file name, a channel kind and a volume, as plain data with no logic. Other
 * tables refer to a sound by its id, as `sceneSoundID` of the checkpoints does, so an id has to
 * stay stable while the file behind it may change. Several ids can share one file, which lets the
 * same recording play at different volumes or be replaced for one use alone.
 */
import type { Rows } from '#model/db.ts'
import type { Num } from '#types'

/** A sound or a piece of music; a voice is named `actorID_animation`. */
export interface SoundRow {
  /**
   * Repeats the key that the row is stored under; the two are written by hand and must be kept
   * equal.
   */
  id: Num
  /** File under "sound/". */
  soundName: string
  /** 0 music, 1 effect. */
  soundType: number
  /** Volume in ten-thousandths. */
  size: number
}

/**
 * Two rows may name the same file on purpose: 1007 plays 'battle_2' at 6000, which is 60 percent,
 * while 2003 plays it at 10000, its full volume. 'boss' is split in the same way between 1006 and
 * 2101. Renaming a file therefore means changing each row that names it. The kind can't be told
 * from the id range, since 1104 is an effect among music rows, so `soundType` has to be set for
 * each new row. The order of the lines doesn't matter: 3026 stands before 3024 here, but
 * JavaScript goes through whole-number keys in ascending order.
 */
export const rows: Rows<SoundRow> = {
  1001: { id: 1001, soundName: 'city', soundType: 0, size: 10000 },
  1002: { id: 1002, soundName: 'road', soundType: 0, size: 10000 },
  1006: { id: 1006, soundName: 'boss', soundType: 0, size: 6000 },
  1007: { id: 1007, soundName: 'battle_2', soundType: 0, size: 6000 },
  1102: { id: 1102, soundName: 'workshop', soundType: 0, size: 10000 },
  1104: { id: 1104, soundName: 'incense', soundType: 1, size: 10000 },
  2002: { id: 2002, soundName: 'battle_1', soundType: 0, size: 10000 },
  2003: { id: 2003, soundName: 'battle_2', soundType: 0, size: 10000 },
  2101: { id: 2101, soundName: 'boss', soundType: 0, size: 10000 },
  3001: { id: 3001, soundName: 'click', soundType: 1, size: 10000 },
  3002: { id: 3002, soundName: 'tab', soundType: 1, size: 10000 },
  3004: { id: 3004, soundName: 'link', soundType: 1, size: 10000 },
  3006: { id: 3006, soundName: 'victory', soundType: 1, size: 10000 },
  3007: { id: 3007, soundName: 'defeat', soundType: 1, size: 10000 },
  3008: { id: 3008, soundName: 'levelup', soundType: 1, size: 10000 },
  3009: { id: 3009, soundName: 'claim', soundType: 1, size: 10000 },
  3010: { id: 3010, soundName: 'rush', soundType: 1, size: 10000 },
  3011: { id: 3011, soundName: 'knock', soundType: 1, size: 10000 },
  3013: { id: 3013, soundName: 'herolevel', soundType: 1, size: 10000 },
  3014: { id: 3014, soundName: 'breakthrough', soundType: 1, size: 10000 },
  3015: { id: 3015, soundName: 'chime', soundType: 1, size: 10000 },
  3016: { id: 3016, soundName: 'starup', soundType: 1, size: 10000 },
  3018: { id: 3018, soundName: 'skillgained', soundType: 1, size: 10000 },
  3019: { id: 3019, soundName: 'walk', soundType: 1, size: 10000 },
  3020: { id: 3020, soundName: 'scroll', soundType: 1, size: 10000 },
  3021: { id: 3021, soundName: 'open', soundType: 1, size: 10000 },
  3022: { id: 3022, soundName: 'summon', soundType: 1, size: 10000 },
  3026: { id: 3026, soundName: 'deal', soundType: 1, size: 10000 },
  3024: { id: 3024, soundName: 'newhero', soundType: 1, size: 10000 },
  3027: { id: 3027, soundName: 'unlock', soundType: 1, size: 10000 },
  3029: { id: 3029, soundName: 'join', soundType: 1, size: 10000 },
  3030: { id: 3030, soundName: 'pick', soundType: 1, size: 10000 },
  3031: { id: 3031, soundName: 'title', soundType: 1, size: 10000 },
  4001: { id: 4001, soundName: 'blade', soundType: 1, size: 10000 },
  4002: { id: 4002, soundName: 'arrow', soundType: 1, size: 10000 },
  4003: { id: 4003, soundName: 'orb', soundType: 1, size: 10000 },
  4011: { id: 4011, soundName: 'slash', soundType: 1, size: 10000 },
  4012: { id: 4012, soundName: 'dash', soundType: 1, size: 10000 },
  4013: { id: 4013, soundName: 'quake', soundType: 1, size: 10000 },
  4021: { id: 4021, soundName: 'arrow', soundType: 1, size: 10000 },
  4022: { id: 4022, soundName: 'arrows', soundType: 1, size: 10000 },
  4023: { id: 4023, soundName: 'fire', soundType: 1, size: 10000 },
  4031: { id: 4031, soundName: 'spell', soundType: 1, size: 10000 },
  4032: { id: 4032, soundName: 'spell', soundType: 1, size: 10000 },
  4033: { id: 4033, soundName: 'storm', soundType: 1, size: 10000 },
  4041: { id: 4041, soundName: 'cure', soundType: 1, size: 10000 },
  4042: { id: 4042, soundName: 'cure', soundType: 1, size: 10000 },
  4043: { id: 4043, soundName: 'bell', soundType: 1, size: 10000 },
  4061: { id: 4061, soundName: 'seal', soundType: 1, size: 10000 },
  4071: { id: 4071, soundName: 'spirit', soundType: 1, size: 10000 },
  4081: { id: 4081, soundName: 'roar', soundType: 1, size: 10000 },
  8013: { id: 8013, soundName: 'roar', soundType: 1, size: 10000 },
}
