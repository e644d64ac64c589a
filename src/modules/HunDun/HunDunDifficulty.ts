/*
 * Shows the stages of one area and type as tabs, with the chosen stage's guardian, star
 * conditions, rewards and cost, and starts a fight or a quick clear. The model holds the place of
 * the chosen tab; from it showStage derives the stage and the boss, which the other parts then
 * read, so it has to run before them. A tap on a tab only changes that place and emits an event,
 * and the window redraws itself on hearing it. Fresh server data takes the same path. After a
 * fight the window opens on the same stage and lights the stars that are new.
 */
import { smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, RichText, ScrollView, Skeleton, Sprite, tween } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { int, num } from '#utils/num.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { Bestiary } from './Bestiary.ts'
import { enterFight } from './enterFight.ts'
import { HunDunCiTiao } from './HunDunCiTiao.ts'
import { HunDunModel as Model } from './HunDunModel.ts'
import { playReveal } from './reveal.ts'
import { ALL_STARS, type AreaStage, beatenStages, canQuickClear, nextReward, starsOf } from './rules.ts'

/** The name of each type's race. */
const RACE_NAMES = { 1: 1437, 2: 1436, 3: 1438, 4: 1439, 5: 1435 } as const
const [ENOUGH, SHORT] = ['#629b19', '#c24f4f']
/**
 * Width of the full bar: 3 of 12 beaten stages fill 24 of it.
 */
const REWARD_BAR = 96
/** Stars that the last fight has earned light up one after the other. */
const [FIRST_STAR_SECONDS, STAR_STEP_SECONDS] = [0.5, 0.3]

/** The stages of one race in an area: who guards them today, what they give, and the fight. */
export class HunDunDifficulty extends UIBase {
  private readonly main = this.need('main')
  private readonly panel = this.need('main/right')
  /**
   * The stage is asked for at the touch, so the tap goes by what the tab is bound to then.
   */
  private readonly tabs = new BoundRows<AreaStage>(this.need('main/tabs/view/content'), (tab, stage) =>
    tab.on('touchend', () => this.chooseStage(stage())),
  )
  private readonly bestiary = new Bestiary(this.need('main/bestiary'))
  private stages: AreaStage[] = []
  private stage!: AreaStage
  private boss: Row<'SecretareaMonsterDB'> | undefined

  override init(): void {
    this.popup = Entrance.POP
    this.fullScreen = true
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnRule', () =>
      TipMgr.commonRuleTip(DBMgr.getLang(1570 /* 1.每个区域有五族关卡… */), this.need('btnRule')),
    )
    this.tap('main/btnInfo', () => this.showBossInfo())
    this.tap('main/btnBestiary', () => this.bestiary.toggle(this.stage, this.bossId))
    this.tap('main/btnReward', () => UIMgr.show(UIEnums.HUNDUNREWARD))
    this.tap('main/right/btnChallenge', this.challenge)
    this.tapRequest('main/right/btnQuick', this.quickClear)
    this.hear('HUNDUNDIFFICULTYTABITEM', this.showStage)
    this.hear('UPDATEHUNDUNREWARD', this.showReward)
    // The tabs move left and the panel right, both from where they stand, so running this twice
    // would shift them twice.
    this.need('main/tabs').x -= edgeShift()
    this.panel.x += edgeShift()
    this.open()
  }

  /** Each day has other keepers, and free attempts again. */
  override flushData(): void {
    Model.rqstInfoData(
      this.whileOpen(({ sTypeMap }) => {
        // The request stores the other fields in the model but not this one. It has to be set
        // before showStage, which looks up the boss in it.
        Model.randomBossMap = sTypeMap
        this.showStage()
        this.showBoss()
        this.showReward()
      }),
    )
  }

  private open(): void {
    const isBack = Model.backState === 'fightEnd'
    this.stages = DBMgr.secretareaGroup[Model.secretareaId]?.[Model.secretareaType] ?? []
    // After a fight the former place is kept. Otherwise the last unlocked stage is chosen: with
    // the first three of five open that is place 2. If none is open, findLastIndex gives -1, which
    // becomes 0.
    if (!isBack)
      Model.difficultySelectMap = Math.max(
        0,
        this.stages.findLastIndex(({ ID }) => Model.isUnlockGuanKa(ID)),
      )
    this.showTitle()
    this.showStage()
    this.showBoss()
    this.showReward()
    if (isBack) this.lightNewStars()
    else if (Model.isFirst) playReveal(this, this.boss)
    // Both flags count for one opening only, and are cleared once the lines above have read them.
    Model.isFirst = false
    Model.backState = ''
    this.scheduleOnce(() =>
      this.need('main/tabs', ScrollView).scrollTo(Model.difficultySelectMap > 3 ? 'bottom' : 'top'),
    )
  }

  private showTitle(): void {
    const race = DBMgr.getLang(raceName(Model.secretareaType))
    this.need('main/race/lb1', Label).text = race.slice(0, 1)
    // The first character stands in a label of its own and the next two in this one: ABC gives A
    // and BC.
    this.need('main/race/lb2', Label).text = race.slice(1, 3)
    this.need('main/btnBestiary/lb', Label).text = DBMgr.getLang(1595 /* …族图鉴 */, race.slice(0, 1))
    this.need('bg', Sprite).src = `imgs/hdmk_mijing${Model.secretareaId}`
  }

  private showTabs(): void {
    this.tabs.fill(this.stages, (tab, { ID, pointName }) => {
      const isOpen = Model.isUnlockGuanKa(ID)
      tab.need('lb', Label).text = pointName
      tab.need('lock').active = !isOpen
      tab.need('cleared').active = isOpen && starsOf(Model.secretareaMap, ID).length === ALL_STARS
      tab.need('selected').active = ID === this.stages[Model.difficultySelectMap]?.ID
    })
  }

  private chooseStage(stage: AreaStage): void {
    if (!Model.isUnlockGuanKa(stage.ID)) return void TipMgr.langTip(1572 /* 前一重达到两星后开启 */)
    // The tabs are filled from this same array, so indexOf finds the very object. The place has to
    // be set before the event, because showStage reads it.
    Model.difficultySelectMap = this.stages.indexOf(stage)
    MsgMgr.emit('HUNDUNDIFFICULTYTABITEM')
  }

  private showStage(): void {
    const stage = this.stages[Model.difficultySelectMap]
    if (!stage) return
    // Falls back to 0 while the map has no entry for this group and type; the boss may then be
    // undefined, which the methods below allow for.
    const group = Model.randomBossMap[stage.group]?.[stage.type]?.randomGId ?? 0
    this.stage = stage
    this.boss = Model.getMonsterDataTable(group, stage.ID)
    this.showTabs()
    this.showConditions()
    this.showRewards()
    this.showCost()
    this.panel.need('power', Label).text = stage.BattlePower
    this.showButtons(canQuickClear(Model.secretareaMap[stage.ID]))
    this.bestiary.update(stage, this.bossId)
  }

  /** Alone, the challenge stands in the middle. */
  private showButtons(hasQuickClear: boolean): void {
    this.panel.need('btnQuick').active = hasQuickClear
    // Mirrors the other button: with that one at 110, this one goes to -110.
    this.panel.need('btnChallenge').x = hasQuickClear ? -this.panel.need('btnQuick').x : 0
  }

  private get bossId(): number {
    return int(this.boss?.MonsterinFormation[0]?.[0])
  }

  private showBoss(): void {
    const role = DBMgr.data.RoleDB[this.bossId]
    const figure = this.need('main/boss', Skeleton)
    this.need('main/bossName', Label).text = role?.name ?? ''
    if (!role || !this.boss) return
    // The table counts in ten-thousandths, so 12000 gives a scale of 1.2.
    figure.node.scale = this.boss.proportion * 0.0001
    // Comes after the scale, which it reads back: 1.2 becomes -1.2 across and the height stays.
    if (this.boss.flip) figure.node.scaleX = -figure.node.scale
    ResMgr.loadSpine(`role/${role.actorID}`, figure, () => figure.setAnimation(0, 'wait', true))
  }

  private showBossInfo(): void {
    const [id = 0, lv = 1] = this.boss?.MonsterinFormation[0] ?? []
    TipMgr.MonsterInfoTip({ id, lv })
  }

  private starAt(star: number): Node {
    return this.panel.need(`conditions/row${star}/star`)
  }

  private showConditions(): void {
    const earned = starsOf(Model.secretareaMap, this.stage.ID)
    // The parts belong to the stars by their order: in a|b|c, b is the text of star 2 and goes to
    // row2.
    for (const [index, words] of this.stage.precondition2.split('|').entries()) {
      const star = index + 1
      this.panel.need(`conditions/row${star}/lb`, Label).text = words
      lightStar(this.starAt(star), earned.includes(star))
    }
  }

  private showRewards(): void {
    const { dropshow, dropshow1 } = this.stage
    const holder = this.panel.need('rewards')
    holder.clear()
    for (const [id, count] of [...dropshow, ...dropshow1]) {
      // Rare is whatever dropshow1 names, even if dropshow lists it as well. Such an item gets the
      // special tag and a number of 0 in place of its count.
      const isRare = dropshow1.some(([rare]) => rare === id)
      Object.assign(holder.add(ItemView.create()), { id, num: isRare ? 0 : count, showSpecialTag: isRare })
    }
  }

  private showCost(): void {
    const [item = 0, count = 0] = this.stage.expenditem[0] ?? []
    const held = UserModel.instance.getItemNum(item)
    const isFree = Model.freeNum > 0
    this.panel.need('cost/icon').active = !isFree
    this.panel.need('cost/icon', Sprite).src = smallIconOf(item)
    // Free attempts go before the item. Without any, 3 held at a cost of 5 reads 3/5, with the 3
    // in the colour for too few.
    this.panel.need('cost/num', RichText).text = isFree
      ? DBMgr.getLang(1424 /* 免费次数：… */, Model.freeNum)
      : `<color=${held >= num(count) ? ENOUGH : SHORT}>${held}</color>/${count}`
  }

  private showReward(): void {
    const { secretareaMap, rewardIdList, secretareaId } = Model
    const target = nextReward(secretareaId, secretareaMap, rewardIdList)
    const button = this.need('main/btnReward')
    button.active = target !== undefined
    if (!target) return
    // Capped at the goal: 7 beaten stages at a par of 5 read 5/5 and fill the bar, not more.
    const reached = Math.min(beatenStages(secretareaMap), target.par)
    const isClaimable = reached === target.par
    const [id, count] = target.Reward[0] ?? []
    Object.assign(ItemView.in(button.need('item')), { id, num: count, showtip: false, canGetEffect: isClaimable })
    button.need('lb', Label).text = `${reached}/${target.par}`
    button.need('bar').width = (REWARD_BAR * reached) / target.par
    button.need('red').active = isClaimable
  }

  private lightNewStars(): void {
    const { ID } = this.stage
    const [before, now] = [starsOf(Model.saveOldSecretareaMap, ID), starsOf(Model.secretareaMap, ID)]
    // With star 1 before and 1, 2 and 3 now, stars 2 and 3 are new; they light up after 0.5 and
    // 0.8 seconds.
    const earned = now.filter(star => !before.includes(star))
    for (const [index, number] of earned.entries()) {
      const star = this.starAt(number)
      // showConditions has already drawn this star as lit, so it is darkened until its turn comes.
      lightStar(star, false)
      tween(star)
        .delay(FIRST_STAR_SECONDS + STAR_STEP_SECONDS * index)
        .call(() => lightStar(star, true))
        .to(0.12, { scale: 1.8 })
        .to(0.18, { scale: 1 })
        .start()
    }
    // Needs a new star too, so winning again with all stars already earned does not bring the
    // message back.
    if (earned.length && now.length === ALL_STARS) TipMgr.langTip(1590 /* 三星通关！下一重已经… */)
  }

  private challenge(): void {
    const [item = 0, count = 0] = this.stage.expenditem[0] ?? []
    // With a free attempt left, the item is not checked at all.
    if (this.boss && (Model.freeNum > 0 || TipMgr.checkItem(item, count))) enterFight(this.stage, this.boss)
  }

  private quickClear(): void {
    const redraw = this.whileOpen(this.showCost)
    Http.send(12306, { id: this.stage.ID }, ({ freeChallengeNum, rewardItemMap, shareResult }) => {
      // Has to be stored before the redraw, since the free attempts shown are worked out from it.
      Model.freeChallengeNum = freeChallengeNum
      TipMgr.modifyRewardDataTip(rewardItemMap, shareResult)
      redraw()
    })
  }

  /** The affixes of the stage that is shown. */
  openCiTiaoUI(): void {
    // Set before the window opens, as its save sends this id along with the affixes.
    HunDunCiTiao.stageId = this.stage.ID
    UIMgr.show(UIEnums.HUNDUNCITIAO)
  }

  /** What the reveal hides until the boss has been seen. */
  get mainView(): Node {
    return this.main
  }
}

/**
 * A type without an entry, such as 9, gets the name of type 1.
 */
const raceName = (type: number) => RACE_NAMES[type as keyof typeof RACE_NAMES] ?? RACE_NAMES[1]

function lightStar(star: Node, isLit: boolean): void {
  star.need('', Sprite).src = isLit ? 'ui/public#img_common_starda' : 'ui/public2#icon_common_xinxinkong'
}
