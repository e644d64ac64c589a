/*
 * Makes the shared hero cell a prefab under its own controller.
 */
import { newEmbattleItem } from '#modules/embattle/newEmbattleItem.ts'
import { HeroCell } from '#modules/embattle/pieces.tsx'

export default <HeroCell use={newEmbattleItem} />
