/*
 * Draws one post and, below it, a bar that tells its traffic pack state and offers the step that
 * fits it. The state comes from `packs.stateOf`; the buttons only call back into `packs`, and a
 * change there draws the row again. Choosing a post spends nothing yet: it sets `packs.chosen`,
 * and spending is a separate call.
 */
import { observer } from 'mobx-react-lite'
import type { Ref } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { SpreadCardMap } from '@/page/content/creator/spread/SpreadCardMap'
import type { SpreadItem, TrafficPacks } from '@/page/content/creator/spread/TrafficPacks'
import { FeedCell, type FeedCellHandle } from '@/page/content/feed/cards/host/FeedCell'
import { cardInset } from '@/page/post/cardInset'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'

interface Props {
  post: SpreadItem
  index: number
  packs: TrafficPacks
  /** Given by the list. */
  ref?: Ref<FeedCellHandle>
  extraFeedInfo?: ExtraFeedInfo
}

const { Bar, Note } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: cardInset,
    borderTopWidth: 1,
    borderTopColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
  Note: text({ flexShrink: 1, marginRight: 12, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/**
 * Needs a text for each state that `stateOf` can return. `sending` repeats the text of `free`, so
 * during a request only the button changes.
 */
const notes = {
  free: '可以使用流量包',
  sending: '可以使用流量包',
  spent: '已使用流量包',
  tooOld: '发布超过24小时，不能使用流量包',
  unsure: '网络中断，还不知道流量包是否已使用',
}

/** A post of the member, with what a traffic pack can do for it. */
export const SpreadRow = observer(function SpreadRow({ post, index, packs, ref, extraFeedInfo }: Props) {
  // Read while rendering inside `observer`, so a change to this post's entry in the observable map
  // redraws the row without new props from the list.
  const state = packs.stateOf(post)
  return (
    <>
      <FeedCell ref={ref} feedData={post} index={index} feedCardMap={SpreadCardMap} extraFeedInfo={extraFeedInfo} />
      <Bar>
        <Note>{notes[state]}</Note>
        {state === 'free' || state === 'sending' ? (
          <Button type="button_s_exact_blue_round" sending={state === 'sending'} onClick={() => packs.choose(post)}>
            使用流量包
          </Button>
        ) : null}
        {state === 'unsure' ? (
          <Button type="button_s_exact_gray_round" onClick={() => packs.check(post)}>
            查看结果
          </Button>
        ) : null}
      </Bar>
    </>
  )
})
