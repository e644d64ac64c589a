import { Scenery } from '#kit'

/** The first boss leaps out when this is 500 right of the screen's middle; his wave has to have begun by then. */
const lair = <sprite name="bg-2-zhongjing-1" src="others/yayu_lair" x={120} y={110} />

export default <Scenery place="jiaotu" landmark={lair} />
