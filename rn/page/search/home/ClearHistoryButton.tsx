/*
 * A bin button that asks before it clears the history. Tapping it only opens the dialog; the
 * actual clearing happens in send, after the member confirms, and is left to the onClear of the
 * owner.
 */
import { useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { useSending } from '@/core/form/useSending'

const { Clear } = makeParts(() => ({ Clear: touchable({}) }))

/**
 * Kept outside the component so that each render passes the same object.
 */
const words = { type: 1 }

/** Empties the history, once the member has said so. */
export function ClearHistoryButton({ onClear }: { onClear?: () => unknown }) {
  const { tokens } = useTheme()
  const [isAsking, setAsking] = useState(false)
  // The dialog closes before the work starts, so it does not stay open during a slow request.
  // Awaiting onClear keeps the sending going until a returned promise settles; a plain value or a
  // missing handler ends it at once.
  const { send } = useSending(async () => {
    setAsking(false)
    await onClear?.()
  })
  return (
    <>
      <ExposureTracker event="search_history_del" extra={words}>
        <Clear accessibilityLabel="清空历史记录" hitSlop={10} onPress={() => setAsking(true)}>
          <IconPicture kind="bin" size={18} color={tokens['common-tertiary']} />
        </Clear>
      </ExposureTracker>
      <ConfirmDialog
        visible={isAsking}
        contentText="确定清空全部历史记录？"
        okText="清空"
        onOk={send}
        onRequestClose={() => setAsking(false)}
      />
    </>
  )
}
