/*
 * Scenery for the place xianmeng2, without a landmark.
 */
import { Scenery } from '#kit'

export default <Scenery place="xianmeng2" />
