import type { StyleProp, ViewStyle } from 'react-native'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { QuoteBox } from '@/page/post/blocks/text/QuoteBox'
import type { PostBlock } from '@/page/record/feed/PostBlock'
import quote from '@/resource/feed/mark/quote.png'

interface Props {
  data?: PostBlock['link_card']
  /** Goes with the records that it was seen and tapped. */
  pingParams: Record<string, unknown>
  style?: StyleProp<ViewStyle>
}

/** Leads to the circle of a profession, under a post that names one. */
export function MajorCircleCard({ data: { name, icon, desc, target } = {}, pingParams, style }: Props) {
  const context = usePageContext()
  if (!name) return null
  return (
    <ExposureTracker event="content.post.major_circle" once extra={pingParams}>
      <QuoteBox
        picture={icon ? { uri: icon } : quote}
        title={name}
        subtitle={desc}
        onPress={target ? () => openSchemaThrottle(context, target) : undefined}
        style={style}
      />
    </ExposureTracker>
  )
}
