import { sendTouch } from '#engine'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'new', player: { checkpoint: 610 } },
  { name: 'grown', player: { grown: true } },
  { name: 'beasts', player: { grown: true }, after: root => sendTouch(root.need('tabs/item4')) },
  {
    name: 'full',
    player: { grown: true },
    after(root) {
      UserModel.instance.raceLvMap[6] = 20
      sendTouch(root.need('tabs/item6'))
    },
  },
] satisfies Sample[]
