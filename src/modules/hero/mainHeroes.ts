import { Http } from '#koru/net/Http.ts'
import type { ReplyData } from '#koru/net/protocol.ts'
import { UserModel } from '#model/UserModel.ts'

declare module '#types' {
  interface Events {
    /** Opens the list of the heroes who are no main heroes; the callback gets the chosen one. */
    SETMAINHERO: [chosen: (hero: number) => void]
  }
}

/** Makes a hero a main hero, in the place of another one or in a free place. */
export function requestMainHero(heroId: number, oldHeroId: number | undefined, done: () => void): void {
  const store = ({ dataChange, mainHeroList }: ReplyData & { mainHeroList?: number[] }) => {
    const user = UserModel.instance
    if (mainHeroList?.length) user.mainHeroList = mainHeroList
    user.saveChangeData(dataChange)
    user.updateHeroList()
    done()
  }
  if (oldHeroId) Http.send(10217, { heroId, oldHeroId }, store)
  else Http.send(10216, { heroId }, store)
}
