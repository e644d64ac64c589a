/*
 * Opens the ship tip on a ship taken from the server's reply, once with robberies left and once
 * with none.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Escort } from '#modules/escort/Escort.ts'
import type { Sample } from '#src/dev/sample.ts'

const captain = (name: string, surplusRobNum: number, reads: Sample['reads']): Sample => ({
  name,
  reads,
  player: { grown: true },
  async open(wait) {
    // Set before the request, because the tip is dispatched from inside the reply.
    Escort.surplusRobNum = surplusRobNum
    Http.send(14001, {}, ({ shipRobotMap }) => {
      // Takes the first ship of the map; a missing or empty map gives undefined, and then no tip
      // is opened.
      const [ship] = Object.values(shipRobotMap ?? {})
      if (ship) UIMgr.dispatch(UIEnums.ESCORTSHIPINFOTIP, 'ESCORTSHIPINFOTIP', ship)
    })
    await wait(1)
  },
})

export default [
  captain('captain', 5, { robLbl: '0/3', btnGray: '' }),
  captain('used up', 0, { robLbl: '0/3', btnRob: '' }),
] satisfies Sample[]
