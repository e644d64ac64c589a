import { sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'

const task = (configId: number) => ({ id: 1, configId, startTime: 0, heroIdList: [], exclude: [] })

export default [
  { name: 'easy', event: 'PAIQIANDETAILS', payload: task(11) },
  {
    name: 'chosen',
    event: 'PAIQIANDETAILS',
    payload: task(61),
    player: { grown: true },
    after(root) {
      for (const path of ['btn_one', 'filter/mero']) sendTouch(root.need(`panel/${path}`))
    },
  },
] satisfies Sample[]
