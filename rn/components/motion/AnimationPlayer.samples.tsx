/*
 * Shows the animation files at the sizes of their uses: loaders that loop, a like that plays once,
 * and the same like left unstarted. The page loader takes its proportions from its file, so it
 * fills any width undistorted.
 */
import { AnimationPlayer } from '@/components/motion/AnimationPlayer'
import { samplesOf } from '@/components/sample/Samples'
import like from '@/resource/kit/animation/like.json'
import list from '@/resource/kit/animation/list.json'
import loader from '@/resource/kit/animation/loader.json'
import page from '@/resource/kit/animation/page.json'

const square = (side: number) => ({ width: side, height: side })

export default samplesOf(AnimationPlayer, {
  小的加载: { source: loader, style: square(32), autoPlay: true, loop: true },
  列表加载: { source: list, style: square(90), autoPlay: true, loop: true },
  整页加载: { source: page, style: { width: '100%', aspectRatio: page.w / page.h }, autoPlay: true, loop: true },
  '点赞，放一次': { source: like, style: square(48), autoPlay: true },
  没有开始: { source: like, style: square(48) },
})
