import { handlers } from './handlers.ts'

/** No poster hangs here. */
export const posters = handlers({ 12812: () => ({ id: 0, url: '', startTime: 0, endTime: 0 }) })
