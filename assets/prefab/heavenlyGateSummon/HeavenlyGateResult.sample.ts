/*
 * Samples of the result screen after a single and a tenfold draw. Each makes a real draw through
 * the model and passes the reward on with the event, then waits for the animation before the
 * button's cost is read.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HeavenlyGateSummonModel } from '#modules/heavenlyGateSummon/HeavenlyGateSummonModel.ts'
import type { GateKind } from '#modules/heavenlyGateSummon/rules.ts'
import { reading, type Sample } from '#src/dev/sample.ts'

const drawn = (callState: GateKind): Sample => ({
  name: callState,
  player: { grown: true },
  async open(wait) {
    HeavenlyGateSummonModel.requestDetailData()
    await wait()
    // The same `callState` goes into the draw and the event, so the screen's layout matches the
    // rewards it receives.
    HeavenlyGateSummonModel.draw(callState, rewardData =>
      UIMgr.dispatch(UIEnums.HEAVENLYGATERESULT, 'HEAVENLYGATERESULT', { callState, rewardData }),
    )
  },
  after: (_, wait) => wait(3),
})

export default [
  reading({ 'btnOne/cost/num': '1' }, drawn('one')),
  reading({ 'btnTen/cost/num': '10' }, drawn('ten')),
] satisfies Sample[]
