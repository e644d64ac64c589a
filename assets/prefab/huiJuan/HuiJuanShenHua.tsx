/*
 * Lays out a grid of picture cards and, over it, an enlarged card that starts inactive.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, List, Paper, Small, Text, Title } from '#kit'
import { HuiJuanShenHua } from '#modules/huiJuan/HuiJuanShenHua.ts'
import { page } from '#modules/huiJuan/pieces.tsx'

/**
 * Four cards of 288 and three gaps of 8 fill the width of 1176 exactly. In `big` the outer node
 * blocks touches, so its backdrop does not. The text hangs from y -228, and two lines of 32 end at
 * -292, above the hint at -314.
 */
export default (
  <node use={HuiJuanShenHua}>
    {page('神话残图')}
    <List w={1176} h={568} y={-24} flow={{ kind: 'grid', gap: 8, resize: true }}>
      <Paper w={288} h={280} button={{ zoom: 0.97 }}>
        <sprite name="picture" y={20} />
        <Title name="name" size={sizes.large} y={-108} />
        <node name="overlay" y={20}>
          <sprite src="ui/public#img_common_suo" y={24} />
          <Small name="lb" size={sizes.large} y={-20} />
        </node>
      </Paper>
    </List>
    <node name="big" w={2000} h={1000} active={false} blocks>
      <Backdrop blocks={false} />
      <Paper w={1020} h={680} />
      <sprite name="picture" y={76} />
      <Title name="name" size={34} y={-196} />
      <Text name="text" w={900} lineHeight={32} ay={1} y={-228} fit="wrap" align="left" />
      <Small text="点击画面收起" y={-314} />
    </node>
  </node>
)
