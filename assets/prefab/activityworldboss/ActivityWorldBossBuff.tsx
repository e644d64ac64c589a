/*
 * Draws the popup for choosing one of three daily buffs. The cards differ only in name and place,
 * and a single frame outside them marks the selection.
 */
import { text } from '#art/style.ts'
import { Btn, Popup, Row, Small, Text } from '#kit'
import { ActivityWorldBossBuff } from '#modules/activityworldboss/ActivityWorldBossBuff.ts'

const CARD = { w: 200, h: 240 } as const

/**
 * Places -1, 0 and 1 become option1 to option3 at -220, 0 and 220, which leaves 20 between cards
 * 200 wide. The frame is not a child of options, so to sit on a card it has to allow for that
 * node's y of 10.
 */
export default (
  <Popup use={ActivityWorldBossBuff} title="今日增益" w={760} h={480}>
    <Small text="每天任选一项，0点更换" x={-110} y={166} />
    <Text name="time" bold color={text.titleOnPaper} x={130} y={166} />
    <node name="options" y={10}>
      {[-1, 0, 1].map(place => (
        <Row name={`option${place + 2}`} x={220 * place} {...CARD} button={{ zoom: 0.98 }}>
          <sprite name="icon" y={46} />
          <Text name="desc" y={-52} w={176} h={64} fit="wrap" align="center" />
          <sprite name="inForce" src="ui/ActivityWorldBoss#bq_yslx_shengxiao" y={-96} active={false} />
        </Row>
      ))}
    </node>
    <sprite
      name="frame"
      src="ui/ActivityWorldBoss#dk_yslx_xuanzhong"
      mode="sliced"
      w={CARD.w + 16}
      h={CARD.h + 56}
      active={false}
    />
    <Btn name="btnDefine" text="确定" y={-190} />
  </Popup>
)
