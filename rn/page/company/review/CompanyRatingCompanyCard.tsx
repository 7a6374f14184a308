/*
 * Draws a company as a card with logo, name, numbers of members and jobs, and a follow button. The
 * data passes through watchRecord, and the component is an observer, so the card draws from the
 * watched record rather than from the prop directly. A tap first records the click and then opens
 * the company's page. Without a name nothing is drawn, which also covers data that has not been
 * given yet.
 */
import { observer } from 'mobx-react-lite'
import type { StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { watchRecord } from '@/core/store/sharedRecord'
import { logV2 } from '@/core/tracking/pingUrls'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'
import { CompanyFollowButton } from '@/page/network/CompanyFollowButton'

interface Props {
  /**
   * May be left out; an empty record then takes its place, and the card stays blank.
   */
  data?: CompanyCardRecord
  /** Go into the record of a tap. */
  pingParams?: object
  style?: StyleProp<ViewStyle>
}

const { Card, Lines, Name, Facts } = makeParts(tokens => ({
  Card: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 84,
    padding: 16,
    borderRadius: 8,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 16, fontWeight: 'bold', lineHeight: 22, color: tokens['common-primary'] }),
  Facts: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** Whose ratings a list shows; a tap leads to the company. */
export const CompanyRatingCompanyCard = observer(function CompanyRatingCompanyCard({
  data = {},
  pingParams,
  style,
}: Props) {
  // Both counts fall back to 0, so the line of facts never reads undefined.
  const { webcid, cname, logo, user_cnt = 0, job_cnt = 0, concern_status } = watchRecord(data)
  const open = useTapOnce(() => {
    // pingParams are spread last, so a webcid among them would replace the one of the record.
    logV2('', 'company_rating.company_info.company_card.click', { webcid, ...pingParams })
    openNodePage('bizjobs/company', { webcid, fr: 'company_rating_list_page' }, { data: '' })
  })
  // This return has to stay below the hooks, as React needs them called in the same order on each
  // render.
  if (!cname) return null
  return (
    <Card accessibilityRole="none" activeOpacity={0.8} onPress={open} style={style}>
      <Avatar uri={logo} errorUrl={DEFAULT_CLOGO} size={52} shape="square" border resizeMode="contain" />
      <Lines>
        <Name accessibilityRole="link" numberOfLines={1}>
          {cname}
        </Name>
        <Facts numberOfLines={1}>{`${user_cnt}员工在栖栖 · ${job_cnt}职位`}</Facts>
      </Lines>
      <CompanyFollowButton webcid={webcid} defaultValue={concern_status} />
    </Card>
  )
})
