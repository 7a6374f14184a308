/*
 * Shows `RootDialog` in two states, opened by a button through its reference, since it takes its
 * texts as arguments of `show` and not as props.
 */
import { useRef } from 'react'
import { Button } from '@/components/button/Button'
import type { Samples } from '@/components/sample/Samples'
import { RootDialog } from '@/core/message/RootDialog'

/**
 * The arguments of `show` as a tuple, so that a sample can be stored and spread into the call, and
 * stops compiling when the signature changes.
 */
type Shown = Parameters<RootDialog['show']>

function ByReference({ shown }: { shown: Shown }) {
  const dialog = useRef<RootDialog>(null)
  return (
    <>
      <Button type="button_s_exact_gray_round" onClick={() => dialog.current?.show(...shown)}>
        打开
      </Button>
      <RootDialog ref={dialog} />
    </>
  )
}

const leave: Shown = [
  '离开这个页面？',
  '写了一半的内容不会保存。',
  [{ text: '留下' }, { text: '离开' }],
  { isUseOriginalModal: true, hideClose: true },
]
const news: Shown = ['有新版本', '支持在标题里写话题。', [{ text: '知道了' }], { isUseOriginalModal: true }]

export default {
  name: 'RootDialog',
  alsoCalled: ['KitDialog', 'KitDialogHost'],
  inline: true,
  states: { 两个按钮: <ByReference shown={leave} />, 可以关闭: <ByReference shown={news} /> },
} satisfies Samples
