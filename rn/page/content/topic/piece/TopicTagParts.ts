/*
 * Builds the parts for topics that wrap onto further lines, in two looks of pill. Both spread one
 * shape, whose radius of 12 is half its height of 24, and then add margin, padding and ground. The
 * gap between lines is the top margin of the pills, so the first line has it too.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

const pill = { flexDirection: 'row', alignItems: 'center', height: 24, marginRight: 8, borderRadius: 12 } as const

/** Topics in a row, each in its pill: the older look, and the newer one. */
export const TopicTagParts = makeParts((tokens, isDark) => ({
  GlobalTopicWrap: view({ flexDirection: 'row', flexWrap: 'wrap', minHeight: 24 }),
  GlobalTopicItem: touchable({
    ...pill,
    marginTop: 10,
    paddingHorizontal: 8,
    backgroundColor: isDark ? tokens['common-blue-bg'] : 'rgba(0, 82, 255, 0.04)',
  }),
  TopicIcon: image({ width: 14, height: 14, marginRight: 4 }),
  TopicImage: image({ width: 74, height: 11 }),
  TopicName: text({ fontSize: 12, fontWeight: 'bold', color: tokens['common-blue'], opacity: 0.5 }),
  NewGlobalTopicItem: touchable({
    ...pill,
    marginTop: 12,
    paddingHorizontal: 10,
    backgroundColor: tokens['common-blue-bg'],
  }),
  NewTopicName: text({ fontSize: 13, fontWeight: 'bold', color: tokens['common-blue'] }),
}))
