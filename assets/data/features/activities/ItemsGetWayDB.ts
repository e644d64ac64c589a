import { UIEnums } from '#enums/UIEnums.ts'
import { place } from '../../itemWays.ts'
import { dungeons } from './dungeons.ts'
import { Way } from './tasks.ts'

export const rows = [
  ...dungeons.map(({ name, feature }, index) =>
    place(Way.DUNGEON + index + 1, `历练·${name}`, feature, UIEnums.DAILYCOPY, index + 1),
  ),
]
