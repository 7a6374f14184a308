/*
 * Lays out a job card from a record and a few slots, and leaves the meaning of a tap, the button
 * and the corner to the card that uses it. The company's line is built once and placed by layout:
 * under the title for 3, otherwise at the bottom beside the button. Texts with search marks take
 * the place of the plain title and company when the record has them. It holds no state of its own,
 * so whoever renders it must watch the record for changes.
 */
import { uniq } from 'es-toolkit'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { MarkedText } from '@/components/richText/MarkedText'
import { GreyTag } from '@/components/tag/GreyTag'
import { NewBadge } from '@/components/tag/NewBadge'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CommonFriendsParts } from '@/page/job/card/CommonFriendsParts'
import { SuperTag } from '@/page/job/card/SuperTag'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { getJobSalaryText } from '@/page/job/salaryTexts'

interface Props {
  job: JobCardRecord
  /** 1 with the company's logo, 2 without, 3 begins with the company. */
  layout?: number
  /** Describes the job, and has a larger logo. */
  isBig?: boolean
  /** At the end of the title. */
  corner?: ReactNode
  /** At the end of the company. */
  button?: ReactNode
  /**
   * Can only be called where a logo is drawn, which takes layout 1 and a job with a cid.
   */
  onLogoError?: () => void
  /**
   * Passed through useTapOnce below, so callers needn't wrap it themselves.
   */
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * Found lets touches pass through, so a tap on marked words still reaches the Card around them.
 * The second argument of a part holds styles that are added when the prop of that name is set,
 * such as seen or narrow.
 */
const { Card, Line, TitleBox, Title, Salary, Facts, Words, Company, CompanyLines, CompanyText, Found, Bottom } =
  makeParts(tokens => ({
    Card: touchable({
      marginHorizontal: 12,
      marginBottom: 8,
      padding: 12,
      borderRadius: 8,
      backgroundColor: tokens['bg-card'],
    }),
    Line: view({ flexDirection: 'row', alignItems: 'center', gap: 12 }),
    TitleBox: view({ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 }),
    Title: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
    Salary: text({ fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-blue'] }),
    Facts: view({ flexDirection: 'row', gap: 6, marginTop: 8 }),
    Words: text({ marginTop: 8, fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
    Company: view({ flexDirection: 'row', alignItems: 'center', gap: 8, flex: 1 }, { first: { marginTop: 6 } }),
    CompanyLines: view({ flexShrink: 1, gap: 2 }, { inRow: { flexDirection: 'row', alignItems: 'center', gap: 8 } }),
    CompanyText: text(
      { flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] },
      { seen: { color: tokens['common-tertiary'] }, narrow: { maxWidth: 190 } },
    ),
    /** The words of a search stand out. */
    Found: view({ flexShrink: 1, pointerEvents: 'none' }),
    Bottom: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12, marginTop: 10 }),
  }))

/**
 * One gold serves the words and the thin line between them, so both change together with the
 * theme.
 */
const { Ranking, RankingText, RankingLine } = makeParts((tokens, isDark) => {
  const gold = isDark ? tokens['vip-text'] : '#AD6500'
  return {
    Ranking: view({ flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 }),
    RankingText: text({ flexShrink: 1, fontSize: 11, lineHeight: 15, color: gold }, { isTitle: { flexShrink: 0 } }),
    RankingLine: view({ width: 0.5, height: 9, backgroundColor: gold }),
  }
})

/**
 * Avatar gets another name here because the company's logo already uses the imported Avatar.
 */
const { CmfView, Avatar: FriendAvatar, CmfContent, CmfTextName } = CommonFriendsParts

/**
 * Fades the logo of a job that has been read; the tags and the plain company text have their own
 * paler look.
 */
const pale = { opacity: 0.3 }
const belowTitle = { marginTop: 8 }

/** What every card of a job shows. It is paler once the member has read the job. */
export function JobCardBody({ job, layout = 1, isBig, corner, button, onLogoError, onPress, style }: Props) {
  const { company, company_stage, company_scale, clogo, billboard_feed_text: ranking, isSeen, rec_user, rec_text } = job
  const { tokens } = useTheme()
  // Layout 3 moves the company above the facts. It also drops the bottom row when there is no
  // button, which would otherwise leave an empty row with its margin of 10.
  const isFirst = layout === 3
  // Empty facts are dropped before joining, so no stray dot appears: a name "A" without a stage
  // and with the scale "100-499" gives "A·100-499".
  const factsOf = (name?: string) => [name, company_stage, company_scale].filter(Boolean).join('·')
  // Layout 2 puts name and ranking in one row and caps the plain name at a width of 190, which
  // leaves room for the ranking. A name with search marks gets neither that cap nor the paler
  // colour of a read job.
  const companyLine = (
    <Company first={isFirst}>
      {layout === 1 && job.cid ? (
        <Avatar
          uri={clogo}
          errorUrl={DEFAULT_CLOGO}
          size={isBig ? 'l' : 's'}
          shape="square"
          resizeMode="contain"
          onError={onLogoError}
          style={isSeen ? pale : undefined}
        />
      ) : null}
      <CompanyLines inRow={layout === 2}>
        {job.render_company ? (
          <Found>
            <MarkedText
              text={factsOf(job.render_company)}
              fontSize={12}
              textColor={tokens['common-secondary']}
              numberOfLines={1}
              isInert
            />
          </Found>
        ) : (
          <CompanyText numberOfLines={1} seen={isSeen} narrow={layout === 2}>
            {factsOf(company)}
          </CompanyText>
        )}
        {ranking ? (
          <Ranking>
            <RankingText isTitle>优企</RankingText>
            <RankingLine />
            <RankingText numberOfLines={1}>{ranking}</RankingText>
          </Ranking>
        ) : null}
      </CompanyLines>
    </Company>
  )
  // useTapOnce is called inside the JSX but is still a hook, so no early return may be put above
  // this line. The facts go through uniq because each one is its own React key: "北京", "全职", "全职"
  // gives two tags, where a repeated key would confuse React.
  return (
    <Card accessibilityRole="none" activeOpacity={0.8} onPress={useTapOnce(onPress)} style={style}>
      <Line>
        <TitleBox>
          {job.render_position ? (
            <Found>
              <MarkedText text={job.render_position} fontSize={16} fontWeight="bold" numberOfLines={1} isInert />
            </Found>
          ) : (
            <Title numberOfLines={1}>{job.position}</Title>
          )}
          {job.is_new_job ? <NewBadge /> : null}
        </TitleBox>
        <Salary>{getJobSalaryText(job)}</Salary>
        {corner}
      </Line>
      {job.golden_tag ? <SuperTag type="GoldPosition" style={belowTitle} /> : null}
      {isFirst ? companyLine : null}
      <Facts>
        {uniq([job.city, job.worktime, job.degree])
          .filter(Boolean)
          .map(fact => (
            <GreyTag key={fact} numberOfLines={1} pale={isSeen}>
              {fact}
            </GreyTag>
          ))}
      </Facts>
      {isBig && job.description ? <Words numberOfLines={2}>{job.description}</Words> : null}
      {rec_user?.avatar && rec_text ? (
        <CmfView>
          <FriendAvatar is_first source={{ uri: rec_user.avatar }} />
          <CmfContent>
            <CmfTextName numberOfLines={1} style={wide}>
              {rec_text}
            </CmfTextName>
          </CmfContent>
        </CmfView>
      ) : null}
      {isFirst && !button ? null : (
        <Bottom>
          {!isFirst && companyLine}
          {button}
        </Bottom>
      )}
    </Card>
  )
}

// No name stands beside these words.
const wide = { maxWidth: '100%' } as const
