/*
 * Opens the survey page with both surveys open, on the second one, or with both answered, by
 * seeding the activity info before the window is shown.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** The main screen asks for the surveys first. */
const openWith = (surveyList: number[]) => async (wait: Wait) => {
  // The listed ids count as answered. `surveyList` comes after the spread, so it replaces the list
  // in the reply.
  Http.send(13201, {}, reply => {
    UserModel.instance.comActivityInfoMap = { ...reply, surveyList }
  })
  // Gives the reply time to fill the model before the window opens.
  await wait()
  UIMgr.show(UIEnums.QUESTUINACTY)
}

export default [
  { name: 'two open', player: { checkpoint: 110 }, open: openWith([]) },
  {
    name: 'the second',
    player: { checkpoint: 110 },
    open: openWith([]),
    async after(root, wait) {
      sendTouch(root.need('btnNext'))
      await wait()
    },
  },
  { name: 'all answered', player: { checkpoint: 110 }, open: openWith([58_431, 58_432]) },
] satisfies Sample[]
