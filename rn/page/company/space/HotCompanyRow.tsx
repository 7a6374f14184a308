/*
 * Draws one company as a row that reports when it is shown, opens on a tap and offers following on
 * a long press. The row keeps no state: it asks the store whether the company is followed and
 * hands the choice back to it.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { InView } from '@/core/exposure/InView'
import { showActionSheet } from '@/core/message/showActionSheet'
import { usePageContext } from '@/core/page/PageContext'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import { keyOfCompany } from '@/page/company/space/companyList'
import type { HotCompanyStore } from '@/page/company/space/HotCompanyStore'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'

interface Props {
  company: CompanyCardRecord
  /**
   * Two methods are enough here, so a row cannot reach the paging or the chosen category.
   */
  store: Pick<HotCompanyStore, 'isFollowed' | 'clickConcernCompany'>
  onShow: () => void
  onOpen: (company: CompanyCardRecord) => void
}

const { Row, Lines, Name, Facts } = makeParts(tokens => ({
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    paddingVertical: 14,
    backgroundColor: tokens['bg-card'],
  }),
  Lines: view({ flex: 1, gap: 4, marginHorizontal: 8 }),
  Name: text({ fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Facts: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** A company to discover. A long press offers to follow it. */
export function HotCompanyRow({ company, store, onShow, onOpen }: Props) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  // The counts default to 0 because they are added: 3 questions and no `review_count` give 3,
  // where undefined would give NaN. `job_count` is only printed, so an empty text will do.
  const { webcid = '', title, icon_url, asking_count = 0, review_count = 0, job_count = '' } = company
  const offerToFollow = () => {
    // Read when the press comes, not when the row is drawn, so news heard in between counts. The
    // same value picks the label and goes to the store, which sends its opposite; the two
    // therefore agree even if the state changes while the sheet is open.
    const status = store.isFollowed(company)
    showActionSheet(react_id, [status ? '取消关注' : '关注'], index => {
      // The sheet has one entry, at index 0. Another index changes nothing.
      if (index === 0) store.clickConcernCompany({ webcid, status })
    })
  }
  return (
    <InView inviewKey={keyOfCompany(company)} onShow={onShow}>
      <Row accessibilityRole="link" onPress={() => onOpen(company)} onLongPress={offerToFollow}>
        <Avatar uri={icon_url} errorUrl={DEFAULT_CLOGO} size="l" shape="square" border resizeMode="contain" />
        <Lines>
          <Name numberOfLines={1}>{title}</Name>
          <Facts numberOfLines={1}>{`${asking_count + review_count}点评问答 · ${job_count}岗位招聘`}</Facts>
        </Lines>
        <IconPicture kind="right" width={5} height={6} color={tokens['common-tertiary']} />
      </Row>
    </InView>
  )
}
