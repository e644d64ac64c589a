/*
 * Lays out the boss trial: facts and bonuses on the left, the harm ranking on the right, and a
 * track of reward tiers along the bottom. The left and right columns are built apart and placed in
 * the root, between the boss and the track. NewHeroActyTrial drives the page through the node
 * names.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, FILL, Knob, Num, PageTitle, Plate, Rich, Slate, Small, Text, TierSlot } from '#kit'
import { NewHeroActyTrial } from '#modules/NewHeroActy/NewHeroActyTrial.ts'

const art = (frame: string) => `ui/newHeroActyTrial#${frame}`
/**
 * The left end, height and length of the harm track, which runs from -424 to 326. The plate, bar,
 * tiers and harm text are placed from it, so moving the track needs a change here alone.
 */
const TRACK = { x: -424, y: -298, w: 750 } as const

/**
 * The three tags start hidden and have no names, so they can be reached by order alone. Their row
 * resizes and centres, which keeps one or two tags in the middle. The bonus lines go down by 27
 * from 16: 16, -11 and -38.
 */
const left = (
  <node name="left" x={-470}>
    <sprite name="nameImg" y={246} />
    <node name="tagGroup" y={196} h={32} layout={{ kind: 'row', gap: 6, resize: true, align: 'center' }}>
      {[1, 2, 3].map(() => (
        <sprite src={art('dk_biaoqian')} w={98} h={30} active={false}>
          <label name="label" size={sizes.small} color={text.onInk} w={86} h={26} fit="shrink" />
        </sprite>
      ))}
    </node>
    <Small on="ink" text="活动时间：" ax={1} x={-10} y={160} />
    <Num name="timeLbl" size={sizes.small} ax={0} x={-8} y={160} />
    <sprite name="attGroup" src={art('dk_jiacheng')} x={0} y={66} button={{ zoom: 0.98 }}>
      <Text on="ink" text="兵主在队伍中时" bold color={text.titleOnInk} ax={0} x={-126} y={46} />
      {[0, 1, 2].map(index => (
        <Rich on="ink" name={`attLbl${index}`} size={sizes.small} ax={0} x={-126} y={16 - 27 * index} />
      ))}
    </sprite>
    <Btn name="btnRecord" text="挑战记录" tone="blue" w={150} h={50} x={-64} y={-40} size={sizes.body} />
  </node>
)

/**
 * Builds one line of the ranking. The index is both the rank shown and the suffix of the node
 * names, so it has to start at 1.
 */
const place = (index: number) => {
  // Rank 1 stands at 64 and rank 4 at -50, clear of the player's own line at -108.
  const y = 102 - 38 * index
  // The hidden empty text starts at the same x as the name, so it can take the name's place when a
  // rank has no holder.
  return [
    <Text on="ink" text={`${index}`} bold color={text.titleOnInk} x={-126} y={y} />,
    <Text on="ink" name={`nameLbl${index}`} ax={0} x={-100} y={y} w={130} h={28} align="left" fit="shrink" />,
    <Num name={`hurtLbl${index}`} size={sizes.body} ax={1} x={134} y={y} />,
    <Small on="ink" name={`empty${index}`} text="虚位以待" ax={0} x={-100} y={y} active={false} />,
  ]
}

/**
 * map hands place the values 1 to 4, not the positions from 0. The player's own line repeats the
 * columns of the ranks, but its names have no number: nameLbl, hurtLbl and empty.
 */
const right = (
  <node name="right" x={470}>
    <Slate name="rank" w={300} h={268} y={168} button={{ zoom: 0.98 }}>
      <Text on="ink" text="伤害排行" bold color={text.titleOnInk} y={106} />
      {[1, 2, 3, 4].map(place)}
      <Plate w={280} h={40} y={-108} />
      <Num name="rankLbl" size={sizes.body} color={text.goodOnInk} x={-122} y={-108} />
      <Text on="ink" name="nameLbl" ax={0} x={-100} y={-108} w={130} h={28} align="left" fit="shrink" />
      <Num name="hurtLbl" size={sizes.body} ax={1} x={134} y={-108} />
      <Small on="ink" name="empty" text="自己 暂无伤害" y={-108} active={false} />
    </Slate>
    <Knob name="btnGo" src="ui/public#dk_slot" x={90} y={-40}>
      <sprite name="icon" w={76} h={76} />
      <Num text="召唤兵主" size={sizes.body} y={-54} />
    </Knob>
  </node>
)

/**
 * barImg starts at width 0 with its anchor on the left, so it grows to the right along the track.
 * rewardGroup has the same origin and length, so an x of 375 inside it is the middle of the track.
 * Its single TierSlot is the pattern for the tiers.
 */
export default (
  <node widget={FILL} use={NewHeroActyTrial}>
    <sprite name="bg" src="imgs/newhero_trial" blocks />
    <spine name="boss" x={-60} y={-190} scale={1.15} />
    {left}
    {right}
    <Slate name="track" w={896} h={146} x={TRACK.x + TRACK.w / 2 - 46} y={-280} />
    <Small on="ink" text="最高伤害" x={TRACK.x - 52} y={TRACK.y + 12} />
    <Num name="harmLbl" size={sizes.body} color={text.titleOnInk} x={TRACK.x - 52} y={TRACK.y - 12} />
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={TRACK.x - 3} y={TRACK.y} w={TRACK.w} h={18} />
    <sprite
      name="barImg"
      src="ui/public#dk_common_jsxthuang"
      mode="sliced"
      ax={0}
      x={TRACK.x}
      y={TRACK.y}
      w={0}
      h={12}
    />
    <node name="rewardGroup" w={TRACK.w} h={30} ax={0} x={TRACK.x} y={TRACK.y}>
      <TierSlot names={['wupin', 'dian', 'targetLbl']} cellScale={0.72} />
    </node>
    <Btn name="btnChallenge" text="挑战" w={200} h={70} x={500} y={-262} size={sizes.title} />
    <Small on="ink" text="奖励重置剩余时间:" ax={1} x={510} y={-322} />
    <Num name="resetLbl" ax={0} x={514} y={-322} />
    <PageTitle text="兵主试炼" />
  </node>
)
