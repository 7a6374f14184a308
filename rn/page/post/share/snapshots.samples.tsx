/*
 * Shows the parts of shared pictures in sample states, from full content down to none at all. Both
 * snapshot components pass through framed, which puts each state into a CaptureFrame, as ShotShare
 * does with what it draws. The parts for the source of a comment stand without that frame, put
 * together by hand in a single state.
 */
import { CaptureFrame } from '@/components/image/CaptureFrame'
import { Grey } from '@/components/sample/Grey'
import { people } from '@/components/sample/people'
import { type Samples, samplesOf } from '@/components/sample/Samples'
import { CommentSourceCard } from '@/page/post/share/CommentSourceCard'
import { PostSnapshot } from '@/page/post/share/PostSnapshot'
import { quotedOf } from '@/page/post/share/quotedOf'
import { sourceContentParts } from '@/page/post/share/sourceContentParts'

const { elite, vip } = people
const words = '面试官问离职原因，怎么答才不扣分？\n\n先说这份工作教会了你什么，再说你下一步想做什么。别抱怨，也别编。'
const header = { title: elite.name, icon: elite.avatar, desc: '青柠科技·产品经理' }
const { Original, ImageWrap, ImgItem, QuoteCard, QuoteTitle } = sourceContentParts
/**
 * Only two files stand behind all numbers: picture(1) gives 2.svg, picture(2) gives 1.svg,
 * picture(3) gives 2.svg again. Nine pictures therefore alternate between the two.
 */
const picture = (index: number) => ({ url: `/api/pictures/post/51301/${(index % 2) + 1}.svg`, w: 1200, h: 800 })
/**
 * Has no pictures of its own; the full state adds one to a copy, so the other state stays without.
 */
const cmt = { id: 1, t: '还有一句：说完就停，别越描越黑。', u: { ...vip, compos: '独立猎头' } }

/**
 * Wraps the elements but keeps the state names and the other fields as samplesOf returned them.
 */
const framed = ({ states, ...component }: Samples): Samples => ({
  ...component,
  states: Object.fromEntries(
    Object.entries(states).map(([state, element]) => [state, <CaptureFrame key={state}>{element}</CaptureFrame>]),
  ),
})

export default [
  framed(
    samplesOf(PostSnapshot, {
      一张图: { card: { header, text: words, imgs: [picture(1)] }, cmtCnt: 166, likeCnt: 41470 },
      九张图: {
        card: { header, title: '离职原因怎么说', text: words, imgs: [1, 2, 3, 4, 5, 6, 7, 8, 9].map(picture) },
      },
      有引用: { card: { header, text: words, quote_card: { card: { title: '栖栖职场调查', icon: picture(2).url } } } },
      什么都没有: { card: {} },
    }),
  ),
  framed(
    samplesOf(CommentSourceCard, {
      全部: {
        circle_source_text: '来自 求职交流圈',
        text: words,
        pic: [picture(1), picture(2)],
        vote_title: '你会说实话吗',
        quote_card: quotedOf({ quote_card: { text: '年终奖什么时候发', imgs: [picture(3)] } }),
        cmt: { ...cmt, imgs: [picture(3)] },
      },
      没有作者: { text: words, cmt, hide_reply_head: true },
      什么都没有: {},
    }),
  ),
  {
    name: 'sourceContentParts',
    alsoCalled: Object.keys(sourceContentParts),
    states: {
      原文: (
        <Original hasCircle>
          <ImageWrap>
            <ImgItem source={{ uri: picture(1).url }} />
          </ImageWrap>
          <QuoteCard>
            <QuoteTitle>
              <Grey>{words}</Grey>
            </QuoteTitle>
          </QuoteCard>
        </Original>
      ),
    },
  },
]
