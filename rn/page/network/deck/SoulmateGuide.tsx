/*
 * Shows a row with the member's avatar, a hint and a link, and opens the editor of the member's
 * own card when tapped anywhere. Both props may come late or not at all: without an avatar the
 * picture is left out, and a missing or empty guide gives way to a fixed sentence.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useTapOnce } from '@/core/util/useTapOnce'
import { DarkCardPageStyles } from '@/styles/profile/DarkCardPageStyles'

/**
 * `Words` takes the width that the others leave, so a long guide wraps beside `Way`.
 */
const { Row, Words, Way } = makeParts(() => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 10, marginHorizontal: 36 }),
  Words: text({ flex: 1, fontSize: 13, lineHeight: 18, color: 'rgba(255, 255, 255, 0.7)' }),
  Way: text({ fontSize: 13, lineHeight: 18, fontWeight: '600', color: '#FFFFFF' }),
}))

/** Leads to what the member tells the people of the deck, with a word on how to write it. */
export function SoulmateGuide({ avatar, guide }: { avatar?: string; guide?: string }) {
  const context = usePageContext()
  const editOwnCard = useTapOnce(() => openRNPage(context, 'EditSoulmateInfo'))
  return (
    <Row activeOpacity={0.7} onPress={editOwnCard}>
      {avatar ? <DarkCardPageStyles.Avatar source={{ uri: getResourceUri({ url: avatar }) }} /> : null}
      <Words numberOfLines={2}>{guide || '让对方多了解你一点'}</Words>
      <Way>我的名片</Way>
    </Row>
  )
}
