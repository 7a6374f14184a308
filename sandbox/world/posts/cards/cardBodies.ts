/*
 * Drafts whose `card` function receives the post's own block and returns a `style34` item in its
 * place. The four go from a full card with a note, picture and link down to a header alone, so
 * they cover what such a body may lack.
 */
import { screenRoute } from '@/core/navigation/screenRoute'
import { pictureUrl, signUrl } from '../../../api/pictures/urls'
import type { Topic } from '../Draft'

/**
 * Takes the number of the post too, since these cards borrow pictures from other posts.
 */
const picture = (post: number, number: number) => ({ url: pictureUrl(post, number), w: 1200, h: 900 })

/** Posts whose body is a card that opens something of its own. */
export const cardBodies: Topic = {
  firstId: 53101,
  remarks: ['收藏了。', '这个系列请继续。', '比培训有用。', '转给组里的同事了。'],
  posts: [
    {
      by: 1026,
      text: '一门课从 40 节删到 12 节，删掉的都是什么',
      likes: 214,
      // The post's text becomes the title of the inner card, and picture and link both belong to
      // post 52002.
      card: ({ header, text }) => ({
        style34: {
          header,
          note: { icon: signUrl('fire'), text: '本周收藏最多的文章' },
          card: {
            title: text,
            text: '删掉的第一节叫“课程介绍”。没有人是为了听课程介绍来的。第二节叫“行业背景”，学员比我还熟……',
            imgs: [picture(52002, 1)],
            target: screenRoute('FeedDetailPage', { id: 52002 }),
          },
        },
      }),
    },
    {
      by: 1033,
      text: '38 份品牌手册里，只有 9 份的第一句值得读第二遍',
      likes: 76,
      // No inner card here: title, text and pictures lie beside the header, and the link is under
      // `t`.
      card: ({ header, text }) => ({
        style34: {
          header,
          title: '怎么写好第一句',
          text,
          imgs: [picture(51904, 1), picture(51904, 2), picture(51001, 1)],
          t: screenRoute('FeedDetailPage', { id: 51904 }),
        },
      }),
    },
    {
      by: 1001,
      text: '上线前夜的五条清单，已经有人把它贴在了冰箱上',
      likes: 58,
      card: ({ header, text }) => ({ style34: { header, card: { text } } }),
    },
    { by: 1017, text: '', likes: 0, card: ({ header }) => ({ style34: { header } }) },
  ],
}
