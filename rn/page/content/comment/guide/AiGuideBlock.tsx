/*
 * Draws ready-made comments as tappable pills and hands the tapped one to `onSelect` as a draft.
 * `type` alone decides the layout: one sideways-scrolling line among comments, or a wrapping block
 * where there are none. `placement` changes nothing on screen; it only becomes the number in the
 * draft. The block keeps no state, so a tap leaves it as it was.
 */
import { ScrollView } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'
import { type AiGuidePlacement, getAiGuidePosition } from '@/page/content/comment/guide/aiGuidePosition'
import assistant from '@/resource/comment/assistant.png'

export interface AiGuideBlockProps {
  /** Without comments around it the block takes the room that they leave. */
  type: 'hasComment' | 'noComment'
  /**
   * Only 'flow' yields position 1; 'top' and a missing placement both yield 0.
   */
  placement?: AiGuidePlacement
  title?: string
  comments: readonly string[]
  showBottomDivider?: boolean
  /** Gets what the input takes over. */
  onSelect: (draft: { text: string; position: number }) => void
}

/**
 * One line of words gives a guide its least height: 20 + 2 × 7 = 34, and the radius of 17 rounds
 * its ends fully. `Words` may shrink, so a long text is cut inside the guide instead of pushing
 * past its edge.
 */
const { Block, Title, Line, Guide, Sign, Words } = makeParts(tokens => ({
  Block: view(
    { paddingVertical: 12, backgroundColor: tokens['bg-card'] },
    { divided: { borderBottomWidth: 0.5, borderColor: tokens['common-border'] } },
  ),
  Title: text({
    marginHorizontal: 16,
    marginBottom: 8,
    fontSize: 13,
    lineHeight: 18,
    color: tokens['common-secondary'],
  }),
  Line: view({ flexDirection: 'row', gap: 8, paddingHorizontal: 16 }, { wraps: { flexWrap: 'wrap' } }),
  Guide: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      maxWidth: '100%',
      minHeight: 34,
      paddingVertical: 7,
      paddingHorizontal: 12,
      borderRadius: 17,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { short: { maxWidth: 320 } },
  ),
  Sign: image({ width: 14, height: 14, marginRight: 6 }),
  Words: text({ flexShrink: 1, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/** Ready-made comments: a tap takes one into the input. */
export function AiGuideBlock({ type, placement, title, comments, showBottomDivider, onSelect }: AiGuideBlockProps) {
  // An empty list takes the title, the padding and the divider away too.
  if (comments.length === 0) return null
  const isShort = type === 'hasComment'
  const guides = (
    <Line wraps={!isShort}>
      {comments.map((comment, index) => (
        <Guide
          // biome-ignore lint/suspicious/noArrayIndexKey: the server may offer a text twice
          key={index}
          short={isShort}
          onPress={() => onSelect({ text: comment, position: getAiGuidePosition(placement) })}
        >
          <Sign source={assistant} />
          <Words numberOfLines={isShort ? 1 : 2}>{comment}</Words>
        </Guide>
      ))}
    </Line>
  )
  // While the keyboard is up, "handled" lets the first tap reach a guide instead of merely closing
  // the keyboard.
  return (
    <Block divided={showBottomDivider}>
      {title ? <Title>{title}</Title> : null}
      {isShort ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
          {guides}
        </ScrollView>
      ) : (
        guides
      )}
    </Block>
  )
}
