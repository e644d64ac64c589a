/*
 * Makes one row per daily dungeon, with consecutive ids from FIRST_DUNGEON_WAY and dungeon numbers
 * from 1.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { place } from '../../itemWays.ts'
import { dungeons } from './dungeons.ts'
import { FIRST_DUNGEON_WAY } from './tasks.ts'

export const rows = [
  ...dungeons.map(({ name, feature }, index) =>
    place(FIRST_DUNGEON_WAY + index, `历练·${name}`, feature, UIEnums.DAILYCOPY, index + 1),
  ),
]
