/*
 * Gives the styled box, pill and label of a row that scrolls sideways, with no state of its own.
 * Pill and label each have an `active` look, so a caller sets it on both, or the ground and the
 * text disagree.
 */
import { ScrollView, type ScrollViewProps } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable } from '@/components/parts/Part'
import { activePillGround, pillGround } from '@/components/tab/pillGround'

// The room around the pills scrolls with them.
const room = { padding: 12, paddingTop: 8 }
/**
 * The caller's properties come last and win. A `contentContainerStyle` among them replaces the
 * room, it is not merged with it.
 */
const Sideways = (props: ScrollViewProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={room} {...props} />
)

/** Pills in a grey box that scrolls sideways. */
export const PillBoxParts = makeParts(tokens => ({
  TabsBoxView: part(Sideways, { backgroundColor: tokens['bg-page'] }),
  TabItem: touchable(
    {
      justifyContent: 'center',
      height: 28,
      marginRight: 8,
      paddingHorizontal: 16,
      paddingVertical: 6,
      borderRadius: 182,
      backgroundColor: pillGround(tokens),
    },
    { active: { backgroundColor: activePillGround(tokens) } },
  ),
  TabText: text({ fontSize: 13, color: tokens['common-primary'] }, { active: { color: tokens['common-blue'] } }),
}))
