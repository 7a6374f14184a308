/*
 * Feeds the sample gallery with the picture panel of a post, opened by a button through the
 * reference that `ByButton` hands over. One post is short, the other longer than the screen.
 */
import { ByButton } from '@/components/sample/ByButton'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { FeedShotShare } from '@/page/post/share/FeedShotShare'

const { elite } = people
const text = '面试官问离职原因，怎么答才不扣分？\n\n先说这份工作教会了你什么，再说你下一步想做什么。别抱怨，也别编。'
/**
 * `length` repeats the whole text, so `post(8)` carries eight copies of it and has to scroll.
 */
const post = (length: number) => ({
  id: 51301,
  common: { action_bar: { like_cnt: 41470, comment_cnt: 166 } },
  style1: {
    header: { title: elite.name, icon: elite.avatar, desc: '青柠科技·产品经理' },
    text: text.repeat(length),
    imgs: [{ url: '/api/pictures/post/51301/1.svg', w: 1200, h: 800 }],
  },
})

export default {
  name: 'FeedShotShare',
  alsoCalled: ['PictureSharePanel'],
  inline: true,
  states: {
    动态: <ByButton>{(_visible, _hide, ref) => <FeedShotShare ref={ref} feed={post(1)} />}</ByButton>,
    比屏幕长: <ByButton>{(_visible, _hide, ref) => <FeedShotShare ref={ref} feed={post(8)} />}</ByButton>,
  },
} satisfies Samples
