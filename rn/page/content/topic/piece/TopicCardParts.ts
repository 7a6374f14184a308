/*
 * Builds the named parts of a topic card that stands on the gradient of TopicGradient. The factory
 * takes no theme tokens: its colours come from the fixed palette, just as the gradient's own
 * colours are fixed. Softer lines use the same white at a lower opacity. The label for joining
 * takes its shape from joinButton and adds only its two colours.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import { joinButton } from '@/page/content/topic/piece/joinButton'
import { TopicGradient } from '@/page/content/topic/piece/TopicGradient'

/**
 * Without as const the two values would widen to string and no longer fit React Native's style
 * types when spread.
 */
const row = { flexDirection: 'row', alignItems: 'center' } as const
const white = color.gray_000

/** A card on a coloured ground, which is the same in the dark. */
export const TopicCardParts = makeParts(() => ({
  wrapper: part(TopicGradient, { marginBottom: 12, padding: 16, borderRadius: 8 }),
  titleWrapper: view(row),
  textTitle: text({ flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: white }),
  titleIcon: image({ width: 17, height: 17, marginRight: 4 }),
  commonRow: view(row),
  downWrapper: view({ ...row, marginTop: 12 }),
  leftWrapper: view({ flex: 1, marginRight: 16 }),
  textTopicName: text({ flexShrink: 1, fontSize: 15, fontWeight: 'bold', lineHeight: 21, color: white }),
  textInfo: text({ marginTop: 4, fontSize: 13, lineHeight: 18, color: white, opacity: 0.8 }),
  logo: image({ alignSelf: 'flex-start', width: 14, height: 14, marginTop: 3.5, marginRight: 4 }),
  arrow: image({ width: 12, height: 12 }),
  textDidNotJoin: text({ ...joinButton, color: color.gray_900, backgroundColor: color.gray_100 }),
  textJoined: text({ fontSize: 12, color: white }),
  spLine: view({ width: '100%', height: 0.5, marginTop: 12, backgroundColor: white, opacity: 0.4 }),
  textUpdateDesc: text({ marginTop: 12, fontSize: 13, textAlign: 'center', color: white, opacity: 0.8 }),
}))
