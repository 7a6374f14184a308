/*
 * Draws one card with the logo, name and a short text of a company, and a link to its positions if
 * there are any. It keeps no state: the data comes from the company's info, and a tap on the link
 * goes to onShowAll.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { KPCompanyInfo } from '@/page/network/keyPerson/companyKpApi'

interface Props extends Pick<KPCompanyInfo, 'company' | 'kp_summary'> {
  /** Shows of which positions there are how many. */
  onShowAll: () => void
}

/**
 * Lines takes the free width, so a long name or text is cut there and does not push the link out
 * of the card.
 */
const { Card, Logo, Lines, Name, Words, More, MoreText } = makeParts(tokens => ({
  Card: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Logo: netImage({ width: 48, height: 48, borderRadius: 8 }),
  Lines: view({ flex: 1, gap: 2 }),
  Name: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Words: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  More: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2 }),
  MoreText: text({ fontSize: 13, color: tokens['common-secondary'] }),
}))

/** The company, and what is known of those who decide there. */
export function CompanyKPSummary({ company, kp_summary = {}, onShowAll }: Props) {
  // Has to stay above the early return, as React needs the same hooks in each render.
  const { tokens } = useTheme()
  if (!company) return null
  const { logo, name, desc } = company
  // With || an empty summary gives way to the description too, which ?? would not do.
  const words = kp_summary.text || desc
  return (
    <Card>
      {logo ? <Logo source={{ uri: logo }} /> : null}
      <Lines>
        <Name numberOfLines={1}>{name}</Name>
        {words ? <Words numberOfLines={2}>{words}</Words> : null}
      </Lines>
      {kp_summary.positions?.length ? (
        <More hitSlop={12} onPress={onShowAll}>
          <MoreText>查看全部</MoreText>
          <IconPicture kind="right" size={12} color={tokens['common-tertiary']} />
        </More>
      ) : null}
    </Card>
  )
}
