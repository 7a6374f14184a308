/*
 * Draws one centred link row whose press hands a fixed path to openNodePage.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openNodePage } from '@/core/navigation/openers/openNodePage'

/**
 * The minimum height gives the finger 44 to hit, where the line of text alone is 18 high.
 */
const { Row, Words } = makeParts(tokens => ({
  Row: touchable({ flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4, minHeight: 44 }),
  Words: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

const path = 'jobs/talent_bank_land?fr=5e957f47f4ffb0d8a13da2cf28f4d0d4'

/** Recruiters who need more than a membership talk to an adviser. */
export function RecruiterEntry() {
  // IconPicture takes its colour as a prop, so the token that Words has in its style is read once
  // more here; change both together.
  const color = useTheme().tokens['common-secondary']
  return (
    <Row
      accessibilityRole="link"
      activeOpacity={0.8}
      onPress={() => openNodePage(path, {}, { title: '会员中心', data: '' })}
    >
      <IconPicture kind="building" size={14} color={color} />
      <Words>升级更多权益请联系顾问</Words>
      <IconPicture kind="right" size={12} color={color} />
    </Row>
  )
}
