/*
 * Puts a small icon button on a post and, once it has been pressed, mounts the management sheet
 * for that post. The only state is a count of presses: at zero the sheet is not mounted, and each
 * higher number is handed down as the signal to show it again. The sheet hides by itself and does
 * not report back, so nothing here knows whether it is open.
 */
import { useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { pt } from '@/components/scale/base375'
import { useTheme } from '@/components/theme/useTheme'
import { HostManageSheet } from '@/page/content/topic/detail/HostManageSheet'
import { tipShadow } from '@/page/content/topic/detail/tipShadow'
import { TipGuide } from '@/page/content/topic/piece/TipGuide'
import { hostManageGuideManager } from '@/page/content/topic/piece/TipGuideManager'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { GlobalTopicHeaderData } from '@/page/record/topic/GlobalTopicHeaderData'

interface Props {
  item: FeedItem
  headerData: GlobalTopicHeaderData
  /** The first one says what it is for. */
  isFirst?: boolean
}

const { Place, Button } = makeParts(() => ({
  Place: view({ zIndex: 1 }),
  Button: touchable({ padding: 6 }),
}))

// What follows the author would lie over it.
const beforeIcon = { top: -4, right: 34, width: pt(170), ...tipShadow }
const noArrow = { display: 'none' } as const

/** Where the host of a topic looks after one of its posts. */
export function HostManageEntrance({ item, headerData, isFirst }: Props) {
  const { tokens } = useTheme()
  // A count and not a boolean: press, close and press again gives 0, 1, 2, and the sheet's effect
  // runs on each change. A boolean would still be true after the first closing, and the second
  // press would change nothing.
  const [opening, setOpening] = useState(0)
  return (
    <Place>
      <Button accessibilityLabel="管理这条内容" hitSlop={6} onPress={() => setOpening(opening + 1)}>
        <IconPicture kind="more-1" size={18} color={tokens['common-blue']} />
      </Button>
      {isFirst ? (
        <TipGuide
          manager={hostManageGuideManager}
          title="在这里置顶或移出内容"
          style={beforeIcon}
          arrowStyle={noArrow}
        />
      ) : null}
      {opening > 0 ? <HostManageSheet item={item} topicId={headerData.id} opening={opening} /> : null}
    </Place>
  )
}
