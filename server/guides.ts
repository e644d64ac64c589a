import { handlers } from './handlers.ts'
import { whole } from './refusal.ts'

/** The tutorial goes on behind the last group that was saved. */
export const guides = handlers({
  10401({ info }, { num }) {
    info.baseInfo.guideNum = whole(num)
    return undefined
  },
})
