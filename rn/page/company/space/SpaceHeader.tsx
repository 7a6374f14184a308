/*
 * Heads a company's space with its logo, name, facts and follow button, and below them a line
 * about its ratings. The company comes from a watched record, so a changed name or follow state
 * can redraw the header; the rating figures come from the billboard that the parent passes in.
 * Taps lead to the list of ratings or to the rating editor.
 */
import { observer } from 'mobx-react-lite'
import { Avatar } from '@/components/avatar/Avatar'
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import type { CompanyCardRecord } from '@/page/company/CompanyCardRecord'
import type { CompanyBillboard } from '@/page/company/data/companyPageRecords'
import { openRatingEditor } from '@/page/company/review/openRatingEditor'
import { SpaceFollowButton } from '@/page/company/space/SpaceFollowButton'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'

interface Props {
  /**
   * Links, following and the editor use this id and not the one in the record, so the header works
   * even if `company` carries none.
   */
  webcid: string
  company: CompanyCardRecord
  billboard: CompanyBillboard
}

/**
 * `Ratings` keeps a height of at least 28, with or without the button for writing a review.
 * `Lines` takes the width left between logo and follow button, so a long name wraps there instead
 * of pushing the button out.
 */
const { Frame, Head, Lines, Name, Facts, Ratings, RatingsLink, RatingsText } = makeParts(tokens => ({
  Frame: view({
    gap: 14,
    paddingTop: 18,
    paddingHorizontal: 16,
    paddingBottom: 14,
    backgroundColor: tokens['bg-card'],
  }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Lines: view({ flex: 1, gap: 4 }),
  Name: text({ fontSize: 18, fontWeight: '600', lineHeight: 25, color: tokens['common-primary'] }),
  Facts: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Ratings: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 28 }),
  RatingsLink: touchable({ flexDirection: 'row', alignItems: 'center', gap: 2 }),
  RatingsText: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** Whose space it is, and how the company is rated. */
export const SpaceHeader = observer(function SpaceHeader({ webcid, company, billboard }: Props) {
  const page = usePageContext()
  const { tokens } = useTheme()
  // An empty `name` falls back to `stdname`. Of `industry`, `stage` and `people` only those with a
  // value are joined, so a missing stage leaves no double dot.
  const { name, stdname, clogo, industry, stage, people, concern_status } = watchRecord(company)
  // `total` is divided by ten for display: 43 with 12 reviews reads 4.3分 · 12条点评, and 40 reads
  // 4.0分 because one decimal is kept. With no reviews the line shows a plain label, not a score of
  // 0.0. Without `can_review` the button for writing is left out.
  const { review_count = 0, total = 0, can_review } = billboard
  // The link works without any review too; only its text depends on the count.
  const openRatings = () => openSchemaThrottle(page, screenRoute('CompanyRatingList', { webcid, fr: 'company_middle' }))
  return (
    <Frame>
      <Head>
        <Avatar uri={clogo} errorUrl={DEFAULT_CLOGO} size={40} shape="square" border resizeMode="contain" />
        <Lines>
          <Name accessibilityRole="header" numberOfLines={2}>
            {name || stdname}
          </Name>
          <Facts numberOfLines={1}>{[industry, stage, people].filter(Boolean).join(' · ')}</Facts>
        </Lines>
        <SpaceFollowButton webcid={webcid} followed={concern_status} />
      </Head>
      <Ratings>
        <RatingsLink accessibilityRole="link" hitSlop={8} onPress={openRatings}>
          <RatingsText>
            {review_count > 0 ? `${(total / 10).toFixed(1)}分 · ${review_count}条点评` : '公司点评'}
          </RatingsText>
          <IconPicture kind="right" size={10} color={tokens['common-secondary']} />
        </RatingsLink>
        {can_review ? (
          <Button
            type="button_xs_fixed_gray_round"
            onClick={() => openRatingEditor(page, { webcid, cname: name }, 'company_middle')}
          >
            写点评
          </Button>
        ) : null}
      </Ratings>
    </Frame>
  )
})
