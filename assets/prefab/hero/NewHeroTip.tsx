import { give } from '#engine'
import { Gain } from '#kit'
import { NewGain } from '#modules/tips/NewGain.ts'

export default <Gain use={give(NewGain, { event: 'NEWHEROTIP' })} title="新英雄" />
