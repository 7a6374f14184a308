import { type Ref, useImperativeHandle, useState } from 'react'
import type { ViewProps } from 'react-native'
import { usePageContext } from '@/core/page/PageContext'
import type { Fid } from '@/page/post/actions/feedNews'
import { handleSharePanelChoice } from '@/page/post/actions/handleSharePanelChoice'
import type { PanelEntry } from '@/page/post/actions/panelEntries'
import { getFeedPanelData } from '@/page/post/bar/share/getFeedPanelData'
import type { SharePanelRow, SharePanelRows } from '@/page/post/bar/share/ShareBoard'
import { SharePanel } from '@/page/post/bar/share/SharePanel'
import type { FeedItem } from '@/page/record/feed/FeedItem'

type Rows = SharePanelRows<PanelEntry>

export interface ContentSharePanelHandle {
  isVisible: boolean
  /** With rows of the caller's own or, for those of the post, with fields for their tracking records. */
  show: (given?: Rows | object) => void
  onClose: () => void
}

interface Props {
  ref?: Ref<ContentSharePanelHandle>
  /** The post that is shared. Without it the caller gives the rows and takes the choice. */
  feed?: FeedItem
  /** The theme in which an administrator pins and marks the post. */
  theme_id?: Fid
  /** Takes the choice in the panel's place. */
  onPressItem?: (entry: PanelEntry, row: SharePanelRow) => void
  /** Gets what the host says of a share. */
  onShareFinish?: (shared: unknown) => void
  /** The panel has gone. */
  onDismiss?: () => void
  /** Gets the layout of a layer as large as the screen. */
  onLayoutFrame?: ViewProps['onLayout']
}

const isRows = (given: object): given is Rows => 'share_options' in given || 'function_options' in given

/** The share panel of a page that shows one content. It opens by its reference. */
export function ContentSharePanel({ ref, feed, theme_id, onPressItem, onShareFinish, ...frame }: Props) {
  const context = usePageContext()
  const [isVisible, setVisible] = useState(false)
  const [rows, setRows] = useState<Rows>({})
  const onClose = () => setVisible(false)

  const show = async (given: Rows | object = {}) => {
    setRows(isRows(given) || !feed ? given : await getFeedPanelData(feed, given))
    setVisible(true)
  }
  useImperativeHandle(ref, () => ({ isVisible, show, onClose }))

  const choose = (item: PanelEntry, row: SharePanelRow) => {
    onClose()
    if (onPressItem) onPressItem(item, row)
    else if (feed)
      handleSharePanelChoice({ item, feed, context, theme_id, share_menus_context: context, onShareFinish })
  }
  return <SharePanel {...frame} visible={isVisible} data={rows} onChoose={choose} onClose={onClose} />
}
