/*
 * Lists samples of things that move, with a header for two people among them. Most states are
 * fixed elements made when the module loads. The button that plays its animation is a component
 * instead, because it needs a ref, and a hook can only be called while a component renders.
 */
import { useRef } from 'react'
import type { AnimationHandle } from '@/components/motion/AnimationPlayer'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { square } from '@/components/scale/square'
import icons from '@/resource/feed/action.json'
import { AnimatedIconButton } from '@/styles/fragment/AnimatedIconButton'
import { PageLoopAnimation } from '@/styles/fragment/PageLoopAnimation'
import { SenderRecipientHeader } from '@/styles/fragment/SenderRecipientHeader'
import { WigglingIcon } from '@/styles/fragment/WigglingIcon'

const { Place, Line, Words, Warm } = makeParts(tokens => ({
  Place: view({ ...square(px2dpBy393(50)), marginHorizontal: 12, marginVertical: 16 }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 6 }),
  Words: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Warm: view({ paddingBottom: 20, backgroundColor: '#FCEBCB' }),
}))

/**
 * The button fills the ref with a handle on its animation, and a press plays it through that
 * handle. Until the ref is filled, current is null and a press does nothing.
 */
function TalkButton() {
  const animation = useRef<AnimationHandle>(null)
  return <AnimatedIconButton lottieViewRef={animation} onPress={() => animation.current?.play()} />
}

/**
 * Puts the header on a warm ground with 20 of space below it, the same for both pairs of people.
 */
const header = (sender: object, recipient: object) =>
  onStage(
    <Warm>
      <SenderRecipientHeader sender={sender} recipient={recipient} />
    </Warm>,
  )

/**
 * AnimatedIconButton is shown in its two forms: with a ref for its animation, and with iconUri for
 * a still picture. The second pair of people joins a long name with someone who has no picture.
 */
const samples: Samples[] = [
  { name: 'PageLoopAnimation', states: { 平常: onStage(<PageLoopAnimation />, 400) } },
  {
    name: 'AnimatedIconButton',
    states: {
      '动画，点了就放': (
        <Place>
          <TalkButton />
        </Place>
      ),
      图标: (
        <Place>
          <AnimatedIconButton iconUri={icons.white_share} />
        </Place>
      ),
    },
  },
  {
    name: 'WigglingIcon',
    states: {
      一行字之前: (
        <Line>
          <WigglingIcon />
          <Words>你关注的职位有 3 条新动态</Words>
        </Line>
      ),
    },
  },
  {
    name: 'SenderRecipientHeader',
    states: {
      两位同行: header(people.elite, people.vip),
      长名字: header(people.longName, people.faceless),
    },
  },
]
export default samples
