/*
 * Draws one pressable row that opens the list of all friends with `dtype` set to `company`. It
 * takes no props and keeps no state, so whoever shows it decides only where it stands: FriendsPage
 * draws it for the `companyEntry` entry that friendSearch puts before the first friends.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openAllFriendsPage } from '@/core/navigation/openers/openAllFriendsPage'

const { Row, Title } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 52,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
  Title: text({ flex: 1, fontSize: 15, color: tokens['common-primary'] }),
}))

/** Leads to the friends by their companies. */
export function CompanyEntryRow() {
  const { tokens } = useTheme()
  return (
    <Row activeOpacity={0.6} pressThrottle={500} onPress={() => void openAllFriendsPage({ dtype: 'company' })}>
      <IconPicture kind="building" size={20} color={tokens['common-blue']} />
      <Title>按公司查看好友</Title>
      <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
    </Row>
  )
}
