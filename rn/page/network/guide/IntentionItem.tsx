/*
 * Draws one intention as a row that can be ticked, with its icon, title and subtitle. The row
 * holds no state: isActive comes from the parent and a press is only handed back, so the look
 * changes when the parent renders it with a new value.
 */
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import type { Intention } from '@/page/network/guide/intentions'

interface Props {
  intention: Intention
  isActive: boolean
  onPress: () => void
}

/**
 * The border has its width in both states and merely takes the colour of the ground while
 * inactive, so ticking a row does not shift its content.
 */
const { Item, ItemIcon, Words, ItemTitle, ItemSubtitle } = makeParts(tokens => ({
  Item: touchable(
    {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      marginBottom: 12,
      padding: 16,
      borderWidth: 1,
      borderRadius: 12,
      borderColor: tokens['bg-card'],
      backgroundColor: tokens['bg-card'],
    },
    { active: { borderColor: tokens['common-blue'], backgroundColor: tokens['tag-selected-bg'] } },
  ),
  ItemIcon: netImage({ width: 40, height: 40 }),
  Words: view({ flex: 1, gap: 2 }),
  ItemTitle: text(
    { fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-primary'] },
    { active: { color: tokens['common-blue'] } },
  ),
  ItemSubtitle: text(
    { fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] },
    { active: { color: tokens['common-blue'] } },
  ),
}))

/**
 * Without an icon or a subtitle that element is left out, not drawn empty. An activeOpacity of 1
 * keeps the row from fading under the finger.
 */
export const IntentionItem = ({ intention: { icon, title, subtitle }, isActive, onPress }: Props) => (
  <Item accessibilityRole="checkbox" aria-checked={isActive} active={isActive} activeOpacity={1} onPress={onPress}>
    {icon ? <ItemIcon source={{ uri: icon }} resizeMode="contain" /> : null}
    <Words>
      <ItemTitle active={isActive}>{title}</ItemTitle>
      {subtitle ? <ItemSubtitle active={isActive}>{subtitle}</ItemSubtitle> : null}
    </Words>
  </Item>
)
