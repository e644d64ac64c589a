import { claimButtons, HALL_BODY, HallFrame, Paper, Progress, RewardStrip, TierSlot } from '#kit'

/** The pieces of pages that pay rewards, in the frame of the activity hall. The sample data fills them. */
export default (
  <HallFrame bg="tiandao/bg">
    <Paper name="sheet" x={HALL_BODY.x} y={-30} w={HALL_BODY.w} h={560}>
      <Progress w={800} y={140} share={0.6} />
      <node name="track" x={-400} y={140}>
        <TierSlot />
      </node>
      <RewardStrip name="few" x={-240} y={-20} />
      <RewardStrip name="many" x={240} y={-20} />
      {[-1, 0, 1].map(place => (
        <node name="row" x={place * 200} y={-180}>
          {claimButtons({ names: ['go', 'get', 'geted'] })}
        </node>
      ))}
    </Paper>
  </HallFrame>
)
