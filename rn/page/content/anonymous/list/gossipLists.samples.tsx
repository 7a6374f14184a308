/*
 * Lays out the columns of posts, the choice of orders and one card of a post as samples. The panel
 * gets its posts through getList, which asks the gossip API for one page in the given order, and
 * refresh is the same request for page 0. The order chosen in Orders stays in its own state and
 * reaches no request.
 */
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { CompanyGossipListItem } from '@/page/content/anonymous/list/CompanyGossipListItem'
import { type GossipColumn, GossipColumnPanel } from '@/page/content/anonymous/list/GossipColumnPanel'
import { SortOptions } from '@/page/content/anonymous/list/SortOptions'
import { sorts, sorts2 } from '@/page/content/anonymous/list/sorts'
import { getGossipApi } from '@/page/content/gossip/api/getGossipApi'

const { Header } = makeParts(tokens => ({
  Header: text({ padding: 32, fontSize: 20, color: tokens['common-primary'] }),
}))

/**
 * getList tells the columns apart by their place here: the third, index 2, is the one that stays
 * empty.
 */
const columns: GossipColumn[] = [
  { id: 'all', name: '全部', type: 'gossip', sorts },
  { id: 'help', name: '求助', type: 'gossip', sorts: sorts2 },
  { id: 'none', name: '还没有帖子', type: 'gossip' },
]

const getList = async (page: number, index: number, order = '') => {
  if (index === 2) return {}
  const { data = [], remain } = await getGossipApi({ page, action: order })
  // toReversed copies, so the reply itself keeps its order. Posts 1, 2, 3 become 3, 2, 1 for every
  // order but gossips, the empty default included, which makes a change of order visible.
  return { list: order === 'gossips' ? data : data.toReversed(), remain }
}
const refresh = async (index: number, order?: string) => getList(0, index, order)

function Orders({ isCombinationCircle }: { isCombinationCircle: boolean }) {
  const [activeSort, changeSort] = useState('gossips')
  // The store is a plain object made anew at each render, so changeSort redraws the choice with
  // the new activeSort.
  return <SortOptions rootStore={{ activeSort, isCombinationCircle, changeSort }} />
}

const post = {
  id: 78103,
  egid: 'e78103',
  author_info: { name: '外卖只送到前台', avatar: '/api/pictures/mask/78103.svg' },
  time: '3小时前',
  text: '每次送到六楼，前台都会问一句“吃了没”。送了两年外卖，只有这一家。',
  likes: 1830,
  cmts: 206,
}

export default [
  {
    name: 'GossipColumnPanel',
    alsoCalled: ['GossipTabsView'],
    states: {
      三栏: onStage(
        <GossipColumnPanel
          tabs={columns}
          header={<Header>设计师圈子</Header>}
          getList={getList}
          refresh={refresh}
          canPull
        />,
        640,
      ),
    },
  },
  {
    name: 'SortOptions',
    states: { 公司圈: <Orders isCombinationCircle={false} />, 联合圈: <Orders isCombinationCircle /> },
  },
  {
    name: 'CompanyGossipListItem',
    states: { 有新的圈外评论: <CompanyGossipListItem gossip={post} index={0} hasNewMessage markRead /> },
  },
] satisfies Samples[]
