import { give } from '#engine'
import { Gain } from '#kit'
import { NewGain } from '../../../src/modules/tips/NewGain.ts'

export default <Gain use={give(NewGain, { event: 'GETGUBAOTIP' })} title="新古宝" />
