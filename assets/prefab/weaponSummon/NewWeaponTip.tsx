import { give } from '#engine'
import { Gain } from '#kit'
import { NewGain } from '#modules/tips/NewGain.ts'

export default <Gain use={give(NewGain, { event: 'NEWWEAPONTIP' })} title="新神兵" />
