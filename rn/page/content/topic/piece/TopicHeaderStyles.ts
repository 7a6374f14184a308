/*
 * Names the styled parts of a topic's header, from the title row down to the circle and the
 * related topics. Text colours come from theme tokens, except that moreData takes a fixed colour
 * in the light. The shared row is spread first, so that a part can add to it or override it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, netImage, text, touchable, view } from '@/components/parts/Part'

const row = { flexDirection: 'row', alignItems: 'center' } as const

/** What stands above the posts of a topic. */
export const TopicHeaderStyles = makeParts((tokens, isDark) => ({
  headerContent: view({ paddingHorizontal: 16, paddingBottom: 12 }),
  content: view({ ...row, justifyContent: 'space-between' }),
  titleWrapper: view({ ...row, flexShrink: 1 }),
  topicIcon: image({ width: 18, height: 18, marginRight: 4 }),
  title: text({ flexShrink: 1, fontSize: 21, fontWeight: 'bold', lineHeight: 30, color: tokens['common-primary'] }),
  dataRow: view({ ...row, marginTop: 4 }),
  counts: text({ fontSize: 12, color: tokens['common-primary'], opacity: 0.4 }),
  moreData: text({ marginLeft: 8, fontSize: 12, color: isDark ? tokens['common-link'] : '#1641B9' }),
  richTextWrapper: view({ marginTop: 8 }),
  circleBox: touchable({ ...row, marginTop: 12 }),
  circleIcon: netImage({ width: 20, height: 20, marginRight: 4, borderRadius: 4 }),
  relateTopic: view({ marginTop: 12 }),
}))
