import type { StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'
import { CompanyFollowButton } from '@/page/network/CompanyFollowButton'

interface Props {
  company: CompanyCardRecord
  /** Its name with the words of a search marked. */
  markedName?: string
  logoImg?: string
  /** Under the name. */
  bottomText?: string
  clickCompanyCallback: () => void
  /** Whether the member follows it. Without it there is no follow button. */
  concernStatus?: boolean | number
  /** Asks for the other state and answers the one that holds then, where the list has a request of its own. */
  clickConcernCallback?: (isFollowed: boolean) => Promise<boolean | number | undefined>
  style?: StyleProp<ViewStyle>
}

const { Card, Lines, Name, MarkedName, Bottom } = makeParts(tokens => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 14,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1, gap: 2 }),
  Name: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  // The marked text would take the taps.
  MarkedName: view({ pointerEvents: 'none' }),
  Bottom: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** A company in a list. */
export function CompanyCard({ company, clickCompanyCallback, concernStatus, clickConcernCallback, ...card }: Props) {
  const { webcid, name, cname, title, stdname, clogo, logo, icon_url } = company
  const { logoImg = clogo || logo || icon_url, markedName, bottomText, style } = card
  return (
    <Card accessibilityRole="none" activeOpacity={0.8} onPress={useTapOnce(clickCompanyCallback)} style={style}>
      <Avatar uri={logoImg} errorUrl={DEFAULT_CLOGO} size={44} shape="square" border resizeMode="contain" />
      <Lines>
        {markedName ? (
          <MarkedName accessibilityRole="link">
            <MarkedText text={markedName} fontSize={16} fontWeight="600" lineHeight={22} numberOfLines={1} isInert />
          </MarkedName>
        ) : (
          <Name accessibilityRole="link" numberOfLines={1}>
            {name || cname || title || stdname}
          </Name>
        )}
        {bottomText ? <Bottom numberOfLines={1}>{bottomText}</Bottom> : null}
      </Lines>
      {concernStatus === undefined ? null : clickConcernCallback ? (
        <FollowButtonView followed={concernStatus} fetchFollow={clickConcernCallback} />
      ) : (
        <CompanyFollowButton webcid={webcid} defaultValue={concernStatus} />
      )}
    </Card>
  )
}
