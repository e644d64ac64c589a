/*
 * Fills the places before the boss with players and lets them talk in turn. _refreshPlayer decides
 * who stands where and creates the avatars one shortly after the other; on a first visit they walk
 * in from the left, otherwise they stand there at once. The talk runs on its own: initTalk
 * schedules the first line, and the end of each bubble's animation calls Talk for the next, until
 * stopTalk cuts the chain.
 */
import { Label, type Node, Skeleton, stopTweens, tween } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Setting } from '#managers/db/settings.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { num } from '#utils/num.ts'
import type { Bystander } from './messages.ts'

/** Where the players stand, and by which column each walks in: its number and its size. */
const PLACES = [
  [-181, 47, 0, 1],
  [-284, 42, 1, 3],
  [-391, 35, 1, 3],
  [-33, -138, 1, 3],
  [-134, -113, 2, 3],
  [-192, -160, 2, 3],
  [-267, -113, 2, 3],
  [-335, -160, 3, 4],
  [-407, -113, 3, 4],
  [-484, -160, 3, 4],
  [-561, -113, 3, 4],
] as const

/**
 * An avatar of column 1 and size 3 waits 0.1 * (1 + 0 to 3) seconds, so it sets off between 0.1
 * and 0.4 seconds after it is created. Later columns start later, and the random part keeps a
 * column from moving in step.
 */
const WALK = { distance: 900, seconds: 2, delayPerColumn: 0.1 }
const SECONDS_BETWEEN_PLAYERS = 0.01
const TALK = { pause: 5, grow: 0.5, stay: 3, shrink: 0.2, x: 40, y: 123 }
const OWN_COLOR = '#8aff66'
const NameType = { FAMILY: 1, GIVEN: 2 } as const
const MAX_DRAWS = 1000

const oneOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(Math.random() * list.length)]

/** The players who stand before the boss, and what they say. */
export abstract class WorldBossCrowd extends UIBase {
  protected readonly crowd = this.need('scene/players')
  private readonly bubble = this.need('scene/talk')
  private lines: string[] = []
  private lineIndex = 0
  /** The player has not seen this stage of the event yet: everybody makes an entrance. */
  protected isFirstVisit = false

  getPlayerInitGrid(slot: number): { column: number; size: number } {
    const [, , column = 0, size = 1] = PLACES[slot] ?? []
    return { column, size }
  }

  /** Listed players come first, then the player himself, and made-up ones fill the rest. */
  _refreshPlayer(heroList: readonly Bystander[]): void {
    const user = UserModel.instance
    // Holds the names in use and grows as places are filled, so that made-up players repeat
    // neither the listed ones nor each other.
    const names = new Set(heroList.map(({ userName }) => userName))
    const models = Object.values(DBMgr.data.HeadsModelDB).map(({ id }) => id)
    const players = PLACES.map((_, slot): Bystander => {
      const listed = heroList[slot]
      if (listed) return listed
      // With three listed players, none of them the user, slot 3 finds his name free and takes it;
      // from slot 4 on it is taken, and names are made up. If he is listed, all the free slots get
      // made-up players, and a full list leaves no room to add him.
      const isPresent = names.has(user.name)
      const userName = isPresent ? this._createPlayerName(names) : user.name
      names.add(userName)
      return { userName, modelId: isPresent ? (oneOf(models) ?? 0) : num(user.headModel) }
    })
    fillRows(this.crowd, players, avatar => {
      // Hidden until its own turn in the schedule below, so that no avatar shows the place or the
      // name of an earlier crowd.
      avatar.active = false
    })
    for (const [slot, player] of players.entries()) {
      this.scheduleOnce(() => this._createPlayer(player, slot), SECONDS_BETWEEN_PLAYERS * slot)
    }
  }

  _createPlayerName(taken: ReadonlySet<string>): string {
    const part = (type: number) => oneOf(DBMgr.names[type] ?? [])?.name1 ?? ''
    const draw = () => part(NameType.FAMILY) + part(NameType.GIVEN)
    let name = draw()
    // Counting starts at 1 because one name is drawn already. After 1000 draws the last name is
    // returned even if it is taken, which keeps a short name table from looping forever.
    for (let draws = 1; taken.has(name) && draws < MAX_DRAWS; draws++) name = draw()
    return name
  }

  _createPlayer({ userName, modelId }: Bystander, slot: number): void {
    const [avatar, [x, y]] = [this.crowd.children[slot], PLACES[slot] ?? [0, 0]]
    if (!avatar) return
    const [name, figure] = [avatar.need('name', Label), avatar.need('figure', Skeleton)]
    avatar.active = true
    avatar.place(x, y)
    name.text = userName
    name.node.color = userName === UserModel.instance.name ? OWN_COLOR : '#ffffff'
    const walksIn = this.isFirstVisit
    ResMgr.loadSpine(UserModel.instance.heroSetQForm(modelId), figure, () =>
      figure.setAnimation(0, walksIn ? 'move' : 'wait', true),
    )
    if (!walksIn) return
    const { column, size } = this.getPlayerInitGrid(slot)
    // The avatar has its final place already; x alone is moved back, and the tween returns it to
    // the same spot.
    avatar.x = x - WALK.distance
    tween(avatar)
      .delay(WALK.delayPerColumn * (column + Math.random() * size))
      .to(WALK.seconds, { x }, 'quadOut')
      .call(() => figure.setAnimation(0, 'wait', true))
      .start()
  }

  /** Changes the lines to those of a scene status, and begins anew after a pause. */
  initTalk(status: number): void {
    const key: Setting = status === 1 ? 'Q_LINE_1' : status === 2 ? 'Q_LINE_2' : 'Q_LINE_3'
    this.lines = DBMgr.setting(key).split('|').filter(Boolean)
    // Stops the pending timer and the running bubble first, otherwise two chains of talk would
    // share one bubble.
    this.stopTalk()
    if (this.lines.length) this.schedule(this.Talk, TALK.pause, 1)
  }

  /** The last line belongs to the last one of the crowd. */
  readonly Talk = (): void => {
    const speakers = this.crowd.children
    if (this.lineIndex >= this.lines.length) this.lineIndex = 0
    const isLast = this.lineIndex === this.lines.length - 1
    // The other lines go to a random one of the crowd except the last two: of 11 players, the
    // first nine.
    const speaker = isLast ? speakers.at(-1) : oneOf(speakers.slice(0, -2))
    if (speaker) this.playerAniTalk(speaker, this.lines[this.lineIndex] ?? '')
    this.lineIndex++
  }

  playerAniTalk(speaker: Node, line: string): void {
    const { bubble } = this
    // The setting holds the ids of texts in the language table, not the texts themselves.
    bubble.need('lb', Label).text = DBMgr.getLang(num(line))
    // The bubble is not a child of the crowd, so the crowd's own position is added. With the crowd
    // at 0, 0 and a speaker at -181, 47 it appears at -141, 170.
    bubble.place(this.crowd.x + speaker.x + TALK.x, this.crowd.y + speaker.y + TALK.y)
    bubble.active = true
    bubble.scale = 0
    tween(bubble)
      .to(TALK.grow, { scale: 1 })
      .delay(TALK.stay)
      .to(TALK.shrink, { scale: 0 })
      .delay(TALK.pause)
      .call(this.Talk)
      .start()
  }

  stopTalk(): void {
    this.unschedule(this.Talk)
    stopTweens(this.bubble)
    this.bubble.active = false
  }
}
