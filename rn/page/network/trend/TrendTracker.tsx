import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { TrendCardItem } from '@/page/network/trend/TrendCardItem'

export interface TrendCardProps {
  item: TrendCardItem
  /** Its place in the row, from 0. */
  position: number
  /** Where the page was opened from. */
  from?: string
  event_name?: string
  /** Further tracking fields. They win over those of the card. */
  ping_extra?: object
}

interface Props extends TrendCardProps {
  /** Stands for the opening of the card's address. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Records that a trend is seen and tapped, and opens what it leads to. */
export function TrendTracker({ item, position, from, event_name, ping_extra, onPress, style, children }: Props) {
  const page = usePageContext()
  return (
    <ExposureTracker
      event={event_name || 'network_tag_list.trend.cards'}
      extra={{ from, card_type: position, show_type: item.type, ...ping_extra }}
    >
      <KTTouchableOpacity
        accessibilityRole="link"
        activeOpacity={0.8}
        pressThrottle={500}
        onPress={onPress ?? (() => openSchemaThrottle(page, item.url))}
        style={style}
      >
        {children}
      </KTTouchableOpacity>
    </ExposureTracker>
  )
}
