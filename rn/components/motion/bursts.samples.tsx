/*
 * Collects examples of the motion components and exports them as one list of names and states.
 * Examples that need a ref, a state or a hook are small components of their own, which the list
 * then uses; the others are written straight into it. Most are built from the same few parts, a
 * round key with a word in it.
 */
import { type ComponentRef, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { BurstLines } from '@/components/motion/BurstLines'
import { FrameAnimation } from '@/components/motion/FrameAnimation'
import { OnceAnimation } from '@/components/motion/OnceAnimation'
import type { BurstHandle } from '@/components/motion/PlayStatus'
import { RemoteAnimationIcon } from '@/components/motion/RemoteAnimationIcon'
import { RollingNumber } from '@/components/motion/RollingNumber'
import { SpringSlideIn } from '@/components/motion/SpringSlideIn'
import { usePressAnimation } from '@/components/motion/usePressAnimation'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { eggFrames } from '@/components/sample/eggFrames'
import type { Samples } from '@/components/sample/Samples'
import { getResourceUri } from '@/core/share/getResourceUri'
import alumni from '@/resource/kit/badge/alumni.png'
import refresh from '@/resource/kit/icon/refresh.png'

/**
 * Place holds room in the layout for FrameAnimation, which is positioned absolutely and takes up
 * none itself. The frames of 130 by 98 reach a little over its 96 by 96.
 */
const { Key, Word, Place, Mark } = makeParts(tokens => ({
  Key: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Word: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Place: view({ width: 96, height: 96 }),
  Mark: image({ width: 41, height: 16 }),
}))

/**
 * RemoteAnimationIcon takes an address and not an imported picture, so the import is turned into
 * one here.
 */
const uriOf = (url: typeof refresh) => getResourceUri({ url })

/**
 * The burst is stretched over the whole key, yet the press still reaches the key because
 * BurstLines lets touches through.
 */
function Burst() {
  const lines = useRef<BurstHandle>(null)
  return (
    <Key onPress={() => lines.current?.play()}>
      <Word>放一次</Word>
      <BurstLines ref={lines} style={StyleSheet.absoluteFill} />
    </Key>
  )
}

/**
 * The hook gives both the icons and the function that starts them, so the icons must be drawn here
 * for a press to show anything. No `icons` option is passed.
 */
function Firework() {
  const { animatedIcons, play } = usePressAnimation('firework')
  return (
    <Key onPress={play} style={{ marginVertical: 60, marginHorizontal: 80 }}>
      <Word>点一下</Word>
      {animatedIcons}
    </Key>
  )
}

/**
 * The topic moves on when the turn has finished, not at the press. A second press during a turn
 * sets the value back and so cuts the first turn short, which does not count as finished: two
 * quick presses move the topic on by one.
 */
function ChangeButton() {
  const icon = useRef<ComponentRef<typeof RemoteAnimationIcon>>(null)
  const [topic, setTopic] = useState(1)
  return (
    <Key onPress={() => icon.current?.startAnimation()}>
      <RemoteAnimationIcon
        ref={icon}
        loadUrl={uriOf(refresh)}
        imageStyle={{ width: 12, height: 12, tintColor: '#8A8D99' }}
        onAnimationEnd={() => setTopic(topic + 1)}
      />
      <Word>换一换，第 {topic} 个</Word>
    </Key>
  )
}

/**
 * Rolls from 0 to 1286 at first; each press then switches between 1286 and 998, which shows both
 * directions and a change from four digits to three.
 */
function Counter() {
  const [count, setCount] = useState(1286)
  return (
    <Key onPress={() => setCount(count === 1286 ? 998 : 1286)}>
      <RollingNumber initialValue={0} targetValue={count} textStyle={{ fontSize: 24, fontWeight: '600' }} />
      <Word>人看过你</Word>
    </Key>
  )
}

/**
 * Both OnceAnimation states share a storage key. The second does not ask to animate, so it shows
 * the bare word in any case, and the first does the same once it has played. The FrameAnimation
 * that plays once is given no duration and takes its default of 80 milliseconds for each frame.
 */
const samples: Samples[] = [
  { name: 'BurstLines', alsoCalled: ['BurstLinesView', 'useBackgroundAnimation'], states: { 平常: <Burst /> } },
  { name: 'usePressAnimation', alsoCalled: ['useFireWorkAnimation'], states: { 放烟花: <Firework /> } },
  {
    name: 'RemoteAnimationIcon',
    alsoCalled: ['FrameAnimationIcon'],
    states: {
      点了才转: <ChangeButton />,
      一直转: (
        <RemoteAnimationIcon
          loop
          duration={1200}
          loadUrl={uriOf(refresh)}
          imageStyle={{ width: 24, height: 24, tintColor: '#8A8D99' }}
        />
      ),
    },
  },
  {
    name: 'FrameAnimation',
    states: {
      循环: (
        <Place>
          <FrameAnimation frames={eggFrames} duration={2000} style={{ width: 130, height: 98 }} />
        </Place>
      ),
      放一次: (
        <Place>
          <FrameAnimation frames={eggFrames} loop={false} style={{ width: 130, height: 98 }} />
        </Place>
      ),
    },
  },
  { name: 'RollingNumber', states: { 点了就变: <Counter /> } },
  {
    name: 'OnceAnimation',
    inline: true,
    states: {
      只放一次: (
        <OnceAnimation storageKey="kit_once_animation" shouldAnimate animatedChildren={<Mark source={alumni} />}>
          <Word>谁看过我</Word>
        </OnceAnimation>
      ),
      不放: (
        <OnceAnimation storageKey="kit_once_animation">
          <Word>谁看过我</Word>
        </OnceAnimation>
      ),
    },
  },
  {
    name: 'SpringSlideIn',
    states: {
      平常: (
        <SpringSlideIn>
          <Key>
            <Word>从屏幕下面弹上来</Word>
          </Key>
        </SpringSlideIn>
      ),
    },
  },
]
export default samples
