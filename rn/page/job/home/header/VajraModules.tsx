/*
 * Draws two cards and a row that replace the counts in the applicant card. Their tags come from
 * the states that vajraStates derives from the gallery entrances, and from the number of pushed
 * jobs. Each tap goes through one handler, which gives openVajraModule the module's name together
 * with those same states, so that what opens and what is shown rest on the same data. The two
 * small components at the end just draw what they are given.
 */
import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { EntryArrow } from '@/components/layout/EntryArrow'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { LabelTag } from '@/components/tag/LabelTag'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useGetVariables } from '@/core/variables/useGetVariables'
import type { GalleryEntranceData } from '@/page/job/home/GalleryEntrance'
import type { UpdateEntrance } from '@/page/job/home/header/openEntrance'
import { openVajraModule, type VajraModule } from '@/page/job/home/header/openVajraModule'
import { type StatusTag, vajraStates } from '@/page/job/home/header/vajraStates'
import { JOB_SUBSCRIBE, JOBS_HUNTING_UPDATES, RESUME_AND_PRIVACY } from '@/page/job/hunting/menuTitles'

interface Props {
  galleryEntrances: GalleryEntranceData
  /** New jobs that were pushed for the subscription. */
  push_state_count: number
  updateGalleryEntrance: UpdateEntrance
}

/**
 * Both cards take an equal share of the width. The minimum height of Content keeps the place for
 * the tags, so a card without a visible tag does not become lower than its neighbour.
 */
const { Cards, Card, Head, Title, Content, Row, Tags } = makeParts(tokens => ({
  Cards: view({ flexDirection: 'row', paddingBottom: 12 }),
  Card: touchable({
    flex: 1,
    paddingHorizontal: 12,
    borderRightWidth: 1,
    borderRightColor: tokens['common-border'],
  }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 2 }),
  Title: text({ flexShrink: 1, fontSize: 14, fontWeight: '600', lineHeight: 20, color: tokens['common-primary'] }),
  Content: view({ flexDirection: 'row', alignItems: 'center', minHeight: 22, marginTop: 4, gap: 4 }),
  Row: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 12,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: tokens['common-border'],
  }),
  Tags: view({ flexDirection: 'row', alignItems: 'center', gap: 4 }),
}))

/**
 * Serves as the key both for asking for the variable and for reading it from the answer, so the
 * two cannot drift apart.
 */
const tabbedChats = 'recent_communication_optimization2.0'

/** Cards that say how the resume, the applications and the subscription stand. */
export function VajraModules({ galleryEntrances, push_state_count, updateGalleryEntrance }: Props) {
  const page = usePageContext()
  // Derived anew at each render and not kept in state, so entrances that change through
  // updateGalleryEntrance alter the tags as soon as they come back as props.
  const states = vajraStates(galleryEntrances)
  const { resumeTag, needsPrivacy, hasFeedback, hasChats } = states
  const { data: variables } = useGetVariables({ [tabbedChats]: '' })
  // Gives 1 for exactly the string '1' and 0 for anything else. An answer that has not arrived
  // therefore counts as 0, and a tap need not wait for it.
  const recentCommunicationOpt = Number(variables?.[tabbedChats] === '1')
  const tap = useTapOnce((module: VajraModule) =>
    openVajraModule(module, { page, states, push_state_count, recentCommunicationOpt, updateGalleryEntrance }),
  )

  // The privacy tag comes in addition to the resume tag. Feedback and chats may show side by side,
  // and a neutral tag fills the card when there is neither. A push_state_count of 0 draws no tag
  // in the row, while 3 draws "3个新职位".
  return (
    <>
      <Cards>
        <ModuleCard title={RESUME_AND_PRIVACY} onPress={() => tap('resume')}>
          <ModuleTag tag={resumeTag} />
          {needsPrivacy ? <ModuleTag tag={{ text: '隐私待确认', highlighted: true }} /> : null}
        </ModuleCard>
        <ModuleCard title={JOBS_HUNTING_UPDATES} onPress={() => tap('applyJob')}>
          {hasFeedback ? <ModuleTag tag={{ text: '新反馈', highlighted: true }} /> : null}
          {hasChats ? <ModuleTag tag={{ text: '新沟通', highlighted: true }} /> : null}
          {hasFeedback || hasChats ? null : <ModuleTag tag={{ text: '查看进度' }} />}
        </ModuleCard>
      </Cards>
      <Row activeOpacity={0.8} onPress={() => tap('subscribe')}>
        <Title>{JOB_SUBSCRIBE}</Title>
        <Tags>
          {push_state_count > 0 ? <ModuleTag tag={{ text: `${push_state_count}个新职位`, highlighted: true }} /> : null}
          <EntryArrow />
        </Tags>
      </Row>
    </>
  )
}

interface CardProps {
  title: string
  onPress: () => void
  children: ReactNode
}

/**
 * useTheme is called inside the markup, but at each render and under no condition, as hooks
 * require. It must not move into a branch.
 */
const ModuleCard = ({ title, onPress, children }: CardProps) => (
  <Card activeOpacity={0.8} onPress={onPress}>
    <Head>
      <Title numberOfLines={1}>{title}</Title>
      <IconPicture kind="right" size={12} color={useTheme().tokens['common-tertiary']} />
    </Head>
    <Content>{children}</Content>
  </Card>
)

/**
 * A missing tag is allowed: it takes the gray colours and passes an undefined label on. Only a tag
 * with `highlighted` set gets the blue pair, so text and ground change together.
 */
function ModuleTag({ tag }: { tag?: StatusTag }) {
  const { tokens } = useTheme()
  const [color, ground] = tag?.highlighted
    ? [tokens['common-blue'], tokens['common-blue-bg']]
    : [tokens['common-secondary'], tokens['tag-gray-bg']]
  return <LabelTag label={tag?.text} color={color} backgroundColor={ground} />
}
