import type { AnimationObject } from 'lottie-react-native'
import { AnimationPlayer } from '@/components/motion/AnimationPlayer'
import { samplesOf } from '@/components/sample/Samples'

const still = (k: number | number[]) => ({ a: 0, k })

/** A dot on its way round, once a second. */
const source: AnimationObject = {
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: 60,
  w: 48,
  h: 48,
  assets: [],
  layers: [
    {
      ty: 4,
      ip: 0,
      op: 60,
      st: 0,
      ks: {
        o: still(100),
        p: still([24, 24, 0]),
        a: still([0, 0, 0]),
        s: still([100, 100, 100]),
        r: {
          a: 1,
          k: [
            { t: 0, s: [0], i: { x: [1], y: [1] }, o: { x: [0], y: [0] } },
            { t: 60, s: [360] },
          ],
        },
      },
      shapes: [
        { ty: 'el', p: still([0, -16]), s: still([10, 10]) },
        { ty: 'fl', c: still([0, 0.32, 1, 1]), o: still(100) },
      ],
    },
  ],
}
const style = { width: 48, height: 48 }

export default samplesOf(AnimationPlayer, {
  循环: { source, style, autoPlay: true, loop: true },
  一次: { source, style, autoPlay: true },
  没有开始: { source, style },
})
