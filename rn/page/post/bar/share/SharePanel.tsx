import { type ReactNode, useEffect } from 'react'
import type { StyleProp, ViewProps, ViewStyle } from 'react-native'
import { getPanelHeight } from '@/components/overlay/getPanelHeight'
import { ModalPanel } from '@/components/overlay/ModalPanel'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { ShareBoard, type ShareOption, type SharePanelRow, type SharePanelRows } from '@/page/post/bar/share/ShareBoard'

interface Props<Option extends ShareOption> {
  visible: boolean
  data: SharePanelRows<Option>
  title?: string
  /** Gets the row of the option too. */
  onChoose: (option: Option, row: SharePanelRow) => void
  /** Cancelled: by its button, the mask or the back button. */
  onClose: () => void
  /** The panel has gone. */
  onDismiss?: () => void
  /** Gets the layout of a layer as large as the screen. */
  onLayoutFrame?: ViewProps['onLayout']
  maskStyle?: StyleProp<ViewStyle>
  /** What is shared, above the sheet. */
  children?: ReactNode
}

const { Preview, ShareContent, Below } = makeParts((tokens, isDark) => {
  const ground = tokens[isDark ? 'bg-card' : 'bg-page']
  return {
    ShareContent: view(
      {
        paddingTop: scaleSize(32),
        borderTopLeftRadius: 16,
        borderTopRightRadius: 16,
        backgroundColor: ground,
      },
      { height: (height: number) => ({ height }) },
    ),
    Preview: scrollView({ flexShrink: 1, paddingHorizontal: 32, paddingBottom: 24 }),
    // Where a panel that springs would show a gap.
    Below: view({ position: 'absolute', top: '100%', left: 0, right: 0, height: 60, backgroundColor: ground }),
  }
})

/** Where to share, in a row, and below it what else can be done. */
export function SharePanel<Entry extends ShareOption>({
  visible,
  data,
  title,
  onChoose,
  onClose,
  onDismiss,
  onLayoutFrame,
  maskStyle,
  children,
}: Props<Entry>) {
  const page = usePageContext()
  const { show_pings, cancel_pings } = data
  useEffect(() => {
    if (visible) logSchema(page, show_pings)
  }, [visible, page, show_pings])

  const cancel = () => {
    logSchema(page, cancel_pings)
    onClose()
  }

  return (
    <ModalPanel
      visible={visible}
      onClose={cancel}
      onDismiss={onDismiss}
      onLayoutFrame={onLayoutFrame}
      maskStyle={maskStyle}
      hasCloser
    >
      <Below />
      {children ? <Preview showsVerticalScrollIndicator={false}>{children}</Preview> : null}
      <ShareContent height={getPanelHeight(data)}>
        <ShareBoard data={data} title={title} onChoose={onChoose} onCancel={cancel} />
      </ShareContent>
    </ModalPanel>
  )
}
