/*
 * Draws the member's ratings page from plain props: hints about work experience first, then
 * companies open to a rating, then ratings already written. When there is nothing to list, a
 * single centred message takes the place of all sections. Taps go back to the caller; only
 * deleting asks for confirmation here first.
 */
import type { ReactNode } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { showDialog } from '@/core/message/showDialog'
import { useTapOnce } from '@/core/util/useTapOnce'
import { MyRatingItem } from '@/page/company/review/MyRatingItem'
import type { CompanyToRate } from '@/page/company/review/myRatingsRequests'
import { ReviewListParts } from '@/page/company/review/ReviewListParts'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  reviewedList: readonly FeedItem[]
  needReviewList: readonly CompanyToRate[]
  needJudgeExp: boolean
  WorkExpEmpty: boolean
  onRate: (company: CompanyToRate) => void
  onDelete: (id: number | string) => Promise<unknown>
  onAddWork: () => void
}

/**
 * Shared parts; Heading and Company below are built on Title and Card and add only their own
 * spacing and layout.
 */
const { ListWrapper, EmptyWrapper, ReviewCardEmptyWrapper, Title, Card, Button } = ReviewListParts

const { Heading, Company, Lines, Name, Note, Middle, ButtonText, Delete, DeleteText } = makeParts(tokens => ({
  Heading: part(Title, { marginTop: 16, marginBottom: 8 }),
  Company: part(Card, { flexDirection: 'row', alignItems: 'center', gap: 12 }),
  Lines: view({ flex: 1, gap: 2 }),
  Name: text({ fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Note: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Middle: view({ alignItems: 'center', gap: 16 }),
  ButtonText: text({ fontSize: 14, fontWeight: '500', lineHeight: 20, color: tokens['common-text-white'] }),
  Delete: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderTopWidth: 0.5,
    borderTopColor: tokens['common-border'],
  }),
  DeleteText: text({ fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** What the member has rated, and what they may rate. */
export function MyRatingsView({ reviewedList, needReviewList, needJudgeExp, WorkExpEmpty, ...taps }: Props) {
  // Both lists have to be empty: a single company waiting for a rating is enough for the sections.
  const hasNone = reviewedList.length === 0 && needReviewList.length === 0
  // A pending verification keeps the sections even with both lists empty, because its notice is
  // drawn only there. With no ratings, no companies and needJudgeExp true, the member sees that
  // notice and the text for no written ratings.
  if (hasNone && !needJudgeExp) {
    return (
      <EmptyWrapper>
        {WorkExpEmpty ? <AddWork onPress={taps.onAddWork} /> : <Centred>还没有可以点评的公司</Centred>}
      </EmptyWrapper>
    )
  }
  return (
    <ListWrapper>
      {needJudgeExp ? <Heading>有一段工作经历还在认证中，认证后就能点评那家公司</Heading> : null}
      {WorkExpEmpty ? (
        <ReviewCardEmptyWrapper>
          <AddWork onPress={taps.onAddWork} />
        </ReviewCardEmptyWrapper>
      ) : null}
      {needReviewList.length > 0 ? <Heading accessibilityRole="header">可以点评的公司</Heading> : null}
      {needReviewList.map(company => (
        <CompanyRow key={company.webcid} company={company} onRate={taps.onRate} />
      ))}
      <Heading accessibilityRole="header">写过的点评</Heading>
      {reviewedList.length === 0 ? (
        <ReviewCardEmptyWrapper>
          <Centred>还没有写过点评</Centred>
        </ReviewCardEmptyWrapper>
      ) : null}
      {reviewedList.map((item, index) => (
        <OwnRating key={item.uuid ?? item.id} item={item} index={index} onDelete={taps.onDelete} />
      ))}
    </ListWrapper>
  )
}

const Centred = ({ children }: { children: ReactNode }) => (
  <Middle>
    <Note>{children}</Note>
  </Middle>
)

/**
 * Used both as the whole page and as one section, so it brings no ground or padding of its own.
 */
const AddWork = ({ onPress }: { onPress: () => void }) => (
  <Middle>
    <Note>填写工作经历后，就能点评工作过的公司</Note>
    <Button onPress={useTapOnce(onPress)}>
      <ButtonText>添加工作经历</ButtonText>
    </Button>
  </Middle>
)

/**
 * The note needs a total other than 0, so a company without a score shows its name alone. The
 * number is printed as it stands and must already be in stars: an entry made from a removed rating
 * of 45 tenths arrives as 4.5.
 */
const CompanyRow = ({ company, onRate }: { company: CompanyToRate; onRate: Props['onRate'] }) => (
  <Company>
    <Avatar uri={company.logo} errorUrl={DEFAULT_CLOGO} size={44} shape="square" border resizeMode="contain" />
    <Lines>
      <Name numberOfLines={1}>{company.cname}</Name>
      {company.scores?.total ? <Note>{`你打过 ${company.scores.total} 星`}</Note> : null}
    </Lines>
    <Button accessibilityLabel={`去点评${company.cname ?? ''}`} onPress={() => onRate(company)}>
      <ButtonText>去点评</ButtonText>
    </Button>
  </Company>
)

interface OwnRatingProps {
  item: FeedItem
  index: number
  onDelete: Props['onDelete']
}

/**
 * A component of its own because useSending is a hook and cannot be called inside the map above;
 * this also gives each rating its own sending state.
 */
function OwnRating({ item, index, onDelete }: OwnRatingProps) {
  const { id } = item
  const { isSending, send } = useSending(onDelete)
  // Only the second button sends anything. The check for undefined repeats the one below for the
  // type's sake, while an id of 0 would still pass.
  const ask = () =>
    showDialog('', '删除后，其他人就看不到这条点评了，确定删除吗？', [
      { text: '取消' },
      { text: '删除', onPress: () => id !== undefined && send(id) },
    ])
  // The delete row is a child of the card, so it disappears along with a rating that MyRatingItem
  // does not draw. Without an id there is nothing to delete by, and the card stands alone.
  return (
    <MyRatingItem data={item} index={index}>
      {id === undefined ? null : (
        <Delete aria-busy={isSending} onPress={ask}>
          <DeleteText>{isSending ? '删除中' : '删除'}</DeleteText>
        </Delete>
      )}
    </MyRatingItem>
  )
}
