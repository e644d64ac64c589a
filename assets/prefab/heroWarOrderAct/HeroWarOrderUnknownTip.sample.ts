/*
 * Opens the unknown-shard tip beside a reward at two places on the screen, to show how it is
 * positioned.
 */
import { Node, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/**
 * Returns an opener. The bare node takes the place of the touched reward: the payload needs just a
 * currentTarget.
 */
const beside = (x: number, y: number) => (wait: Wait) => {
  const currentTarget = stage.canvas.add(new Node('reward'))
  currentTarget.place(x, y)
  UIMgr.dispatch(UIEnums.HEROWARORDERUNKNOWNTIP, 'HEROWARORDERUNKNOWNTIP', { currentTarget })
  return wait(0.5)
}

export default [
  { name: 'left', open: beside(-200, 100) },
  { name: 'lower right', open: beside(400, -340) },
] satisfies Sample[]
