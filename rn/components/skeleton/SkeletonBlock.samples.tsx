/*
 * Shows SkeletonBlock by its defaults, as a title and as a round picture.
 */
import { samplesOf } from '@/components/sample/Samples'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'

export default samplesOf(
  SkeletonBlock,
  { 平常: {}, 标题: { width: 157, height: 20 }, 头像: { width: 59, height: 59, borderRadius: 30 } },
  { alsoCalled: ['SkeletonBar', 'PlaceholderBar'] },
)
