/*
 * Styled parts for a row of rounded filter tabs; Tab and TabText each have a chosen variant, so a
 * selected tab needs it set on both to change background and text together.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

export const { Row, Tab, TabText } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', gap: 8, height: 44, paddingHorizontal: 12 }),
  Tab: touchable(
    { justifyContent: 'center', height: 28, paddingHorizontal: 12, borderRadius: 14 },
    { chosen: { backgroundColor: tokens['tag-selected-bg'] } },
  ),
  TabText: text(
    { fontSize: 13, color: tokens['common-secondary'] },
    { chosen: { fontWeight: '500', color: tokens['common-blue'] } },
  ),
}))
