/*
 * Opens the tag tip by dispatching its event with a node as the payload.
 */
import { marks, Node, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'trait',
    open() {
      const tag = stage.canvas.add(new Node('tag0'))
      // The text travels on the node itself, so it is set before the dispatch.
      marks(tag).desc = '对最近的敌人造成150%攻击力的法术伤害，并使其沉默2秒。'
      UIMgr.dispatch(UIEnums.CHAOSLABYRINTHTAGTIP, 'CHAOSLABYRINTHTAGTIP', tag)
    },
  },
] satisfies Sample[]
