/*
 * Shows a small icon whose tap asks the host for a panel of reasons and hands the chosen one to
 * the parent. The tap is reported first, then the icon is measured, then the panel is fetched with
 * that place in the window, and the answer comes back as JSON in a callback.
 */
import { type ComponentRef, useRef } from 'react'
import { Image, View } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { readJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import { fetchUnwillPannel, unwillControl } from '@/page/content/feed/actions/feedPrompts'
import { BLACK_ICON, WHITE_ICON } from '@/page/content/feed/icons/feedActionIcons'
import type { UnwillEntry } from '@/page/content/feed/model/UnwillEntry'

interface Props {
  items: UnwillEntry[]
  onPress?: () => void
  /** Takes the reason, and the words that thank for it. */
  onChoose: (item: UnwillEntry, toast?: string) => void
}

const icon = { width: 16, height: 16 }

/** Opens the reasons for which a member may not want to see a card, in the host's panel beside it. */
export function UnwillControl({ items, onPress, onChoose }: Props) {
  const context = usePageContext()
  const { isDark } = useTheme()
  const view = useRef<ComponentRef<typeof View>>(null)

  const open = () => {
    onPress?.()
    view.current?.measureInWindow((pageX, pageY, width, height) =>
      fetchUnwillPannel({
        unwills: items,
        ...{ pageX, pageY, width, height, context },
        callback(answer) {
          // An answer that can't be read, or holds no entry, ends here, and `onChoose` isn't
          // called.
          const item = readJson<UnwillEntry | null>(answer, null)
          if (item) onChoose(item, item.toast)
        },
      }),
    )
  }
  // Android may drop a view that only wraps others; `collapsable` off keeps it there to be
  // measured.
  return (
    <View ref={view} collapsable={false}>
      <KTTouchableOpacity accessibilityLabel="不感兴趣" onPress={open} style={unwillControl.unwillsArea}>
        <Image source={{ uri: (isDark ? WHITE_ICON : BLACK_ICON).unwill }} style={icon} />
      </KTTouchableOpacity>
    </View>
  )
}
