/*
 * Gives FeedNoticeView example notices to be looked at without a server. The helper notice fills
 * in a plain comment by one sender, and each sample replaces only what it is about: folded
 * notices, several senders, missing parts or very long words.
 */
import { faces, people } from '@/components/sample/people'
import { samplesOf } from '@/components/sample/Samples'
import type { FeedNotice } from '@/page/content/notice/feed/FeedNotice'
import { FeedNoticeView } from '@/page/content/notice/feed/FeedNoticeView'

const nothing = () => {}
const content = { text: '上线前夜的清单', pic: '/api/pictures/post/51113/1.svg' }

/**
 * The fields are spread last, so an explicit undefined takes a default away; that is how the
 * anonymous sample loses its picture and post.
 */
const notice = (fields: FeedNotice) => ({
  data: {
    ...{
      notice_type: 1,
      name: people.vip.name,
      avatar: faces[0],
      text: '评论了你的动态',
      time_str: '3分钟前',
      content,
    },
    ...fields,
  },
  ...{ onPress: nothing, onPressAvatar: nothing, onUnfold: nothing },
})

export default samplesOf(FeedNoticeView, {
  评论: notice({ comment: '第六样：值班的人吃饭了没有。' }),
  后面还有折叠的: notice({ comment: '[微笑]收藏了。', sub_notis_text: '还有2条评论' }),
  几个人: notice({
    ...{ notice_type: 2, name: '杜若、唐小满等5人', text: '赞了你的动态' },
    notice_extra_info: { avatars: faces.slice(0, 5) },
  }),
  几个人里有人没有头像: notice({
    ...{ notice_type: 2, name: '杜若、唐小满', text: '赞了你的动态' },
    notice_extra_info: { avatars: ['', ...faces.slice(0, 1)] },
  }),
  没有头像和帖子: notice({
    name: '匿名用户',
    avatar: undefined,
    is_anony: 1,
    comment: '谢谢你说出来。',
    content: undefined,
  }),
  什么都很长: notice({
    name: people.longName.name.repeat(2),
    text: '在你三年前发布并且已经折叠的那条动态的评论里提到了你',
    comment: '清单长到什么时候应该停下来？'.repeat(12),
    content: { text: '做了六年产品，上线前夜我只看五样东西。'.repeat(5) },
    sub_notis_text: '还有128条评论',
  }),
})
