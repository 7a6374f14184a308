/*
 * Sample states of the two-column list, each fed by a function that stands in for the server.
 * SampleList makes one SampleStore per mount, and that store sends every page request to the given
 * function instead of the network. The states differ just in how that function answers: with
 * pages, never, with a rejection, with nothing, or with a first page whose successor fails.
 */
import { useState } from 'react'
import { allOnStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { getColumnWidth } from '@/page/content/feed/pages/waterfall/columnSizes'
import { WaterfallFeedList } from '@/page/content/feed/pages/waterfall/WaterfallFeedList'
import { WaterfallFeedListStore } from '@/page/content/feed/pages/waterfall/WaterfallFeedListStore'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const sizes = [
  [1200, 1600],
  [1600, 900],
  [1000, 1000],
  [900, 2400],
  [0, 0],
]
const titles = ['四百行报销单，三分钟', '它替我开了会，也替我走了神', '午饭吃什么']

const posts = (from: number) =>
  Array.from({ length: 20 }, (_, index) => {
    const id = from + index
    // Sizes go round by number: post 1 is 1600 by 900, post 4 has 0 by 0 and so shows a picture of
    // unknown size, post 5 starts over with 1200 by 1600.
    const [tx, ty] = sizes[id % sizes.length] ?? []
    const url = `/api/pictures/gossip/${74005 + (id % 4)}/1.svg`
    return {
      id,
      egid: `e${id}`,
      title: titles[id % 3],
      likes: id * 37,
      author_info: { name: '表格守门员' },
      pics: [{ url, tx, ty }],
    }
  }) as FeedItem[]

class SampleStore extends WaterfallFeedListStore {
  constructor(private readonly answer: (page: number) => Promise<FeedEnvelope>) {
    super()
    // The parameter property is assigned right after super(), so the answer function is there when
    // initData asks for page 0. The width has to come before the load too, as heights are worked
    // out from it.
    this.setCardWidth(getColumnWidth())
    this.initData('first_load')
  }

  protected override askPage(page: number) {
    return this.answer(page)
  }
}

function SampleList({ answer }: { answer: (page: number) => Promise<FeedEnvelope> }) {
  const [listStore] = useState(() => new SampleStore(answer))
  return <WaterfallFeedList listStore={listStore} extraFeedInfo={{ tab: 'sample' }} />
}

/**
 * Page 0 of the first state holds posts 1 to 20 and page 1 holds 21 to 40, so numbers don't
 * repeat. In the last state page 0 is falsy and brings two posts, and any later page is rejected.
 */
export default [
  {
    name: 'WaterfallFeedList',
    states: allOnStage(
      {
        平常: <SampleList answer={async page => ({ feeds: posts(page * 20 + 1), remain: 100 - page, page })} />,
        加载中: <SampleList answer={() => new Promise(() => {})} />,
        失败: <SampleList answer={() => Promise.reject({ msg: '服务繁忙' })} />,
        没有数据: <SampleList answer={async () => ({ feeds: [] })} />,
        下一页失败: (
          <SampleList
            answer={async page =>
              page ? Promise.reject({ msg: '服务繁忙' }) : { feeds: posts(1).slice(0, 2), remain: 1 }
            }
          />
        ),
      },
      500,
    ),
  },
] satisfies Samples[]
