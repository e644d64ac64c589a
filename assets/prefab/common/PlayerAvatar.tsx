/*
 * Offers the kit's avatar with its default settings as a prefab.
 */
import { Avatar } from '#kit'

export default <Avatar />
