/*
 * Turns `packs.chosen` into a dialog that either confirms the spending or, when `left` is exactly
 * 0, only says that there are no packs. While `left` is unknown it still asks.
 */
import { observer } from 'mobx-react-lite'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import type { TrafficPacks } from '@/page/content/creator/spread/TrafficPacks'

interface Props {
  packs: TrafficPacks
  /** How many the member has, once that is known. */
  left?: number
}

/** Asks before a traffic pack is spent. */
export const SpreadQuestion = observer(function SpreadQuestion({ packs, left }: Props) {
  const { chosen, choose, spend } = packs
  const close = () => choose()
  // `chosen` was read at render, so closing first does not lose the post to spend on.
  const use = () => {
    close()
    if (chosen) spend(chosen)
  }
  const none = { singleBtn: true, contentText: '现在没有可用的流量包。每周会按等级发放，用过的内容会得到更多曝光。' }
  const question = { okText: '使用', onOk: use, contentText: '给这条内容使用 1 个流量包？使用后不能撤回。' }
  return (
    <ConfirmDialog
      visible={chosen !== undefined}
      title="使用流量包"
      onRequestClose={close}
      {...(left === 0 ? none : question)}
    />
  )
})
