/*
 * Draws the achievements on a member's profile: badges first, then a block for each kind that has
 * entries or that the owner may be asked to fill. The data hooks feed one array of kinds, which is
 * filtered and mapped to `AchievementBlock`, so a new kind needs just another entry there.
 * Broadcasts keep the fetched lists up to date while the profile is open. Nothing is drawn until
 * the basic data is there.
 */
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useBroadcast } from '@/core/events/useBroadcast'
import { openRNPage } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useContactDetailPing } from '@/page/person/contact_detail_new_ping'
import { isWikiUser } from '@/page/person/data/ProfileBasicData'
import { useFetchAtlasList } from '@/page/person/data/useFetchAtlasList'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { useFetchCourses } from '@/page/person/data/useFetchCourses'
import { noProjects, useFetchProjects } from '@/page/person/data/useFetchProjects'
import { useFetchQualificationCertificates } from '@/page/person/data/useFetchQualificationCertificates'
import { getUIDInfoFromContext } from '@/page/person/data/viewedMember'
import { AchievementBlock } from '@/page/profile/achievement/AchievementBlock'
import { courseDeleted } from '@/page/profile/achievement/achievementBroadcasts'
import { addWork } from '@/page/profile/achievement/addWork'
import { CourseCard } from '@/page/profile/achievement/CourseCard'
import { InfluenceBadges } from '@/page/profile/achievement/InfluenceBadges'
import { ProfileAchievementType } from '@/page/profile/achievement/ProfileAchievementType'
import { useAnnualInfluenceBadges } from '@/page/profile/achievement/useAnnualInfluenceBadges'
import { useAtlasListSync } from '@/page/profile/achievement/useAtlasListSync'
import { WorkCard } from '@/page/profile/achievement/WorkCard'
import { CertificateRow } from '@/page/profile/edit/achievement/CertificateRow'
import { useCertificateNews } from '@/page/profile/edit/achievement/certificateNews'
import { openEditCertificate, openEditProjectAchieve } from '@/page/profile/edit/achievement/openAchievement'
import { ProjectRow } from '@/page/profile/edit/achievement/ProjectRow'
import { useProjectNews } from '@/page/profile/edit/achievement/projectNews'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'

/**
 * One name for three uses: the event of the pings, the name of the module and the `from` handed to
 * opened pages.
 */
const event_name = 'profile_model_achievement'
/** So many of a kind; the rest stands on its own page. */
const most = 2

/**
 * Made once for the module, so the part keeps its identity between renders.
 */
const { Blocks } = makeParts(() => ({ Blocks: view({ gap: 16 }) }))
const inRow = { gap: 10 }

interface Kind {
  type: ProfileAchievementType
  title: string
  /**
   * Counts what was fetched, not what is drawn: five projects give 5 here and two rows. Zero makes
   * the block an empty one.
   */
  count: number
  /** The owner is asked for the first one. Not before it is certain that there is none. */
  mayAsk?: boolean
  /**
   * Name of the page that a tap on the title opens, with `opened` as its parameters.
   */
  page: string
  /** For the owner. Courses are not made here. */
  add?: () => void
  content: ReactNode
}

/** What the member has made, taught, led and passed. */
export function Achievement() {
  const context = usePageContext()
  const ping = useContactDetailPing({ event_name })
  const { data } = useFetchBasic()
  const { data: atlas } = useFetchAtlasList()
  const { atlas_list: works = [] } = atlas ?? {}
  // The whole result is kept, not just its data, because the broadcast below needs its `mutate`.
  const courseList = useFetchCourses()
  const { data: courses = [] } = courseList.data ?? {}
  const { data: known } = useFetchProjects()
  // While nothing has come yet, `known` is undefined and the shared empty value stands in, so the
  // code below can count and slice. `known` itself is kept for `mayAsk`, which must tell the two
  // states apart.
  const projects = known ?? noProjects
  const { list: certificateList } = useFetchQualificationCertificates().data ?? {}
  const certificates = certificateList ?? []
  const badges = useAnnualInfluenceBadges()
  useAtlasListSync()
  // Asks for the courses again once one was deleted elsewhere.
  useBroadcast(courseDeleted, () => void courseList.mutate())
  useProjectNews()
  useCertificateNews()

  // False as long as the basic data is missing, so an owner is not asked for anything too early.
  const isMe = Boolean(data?.isMe)
  const { dstu, self_uid } = getUIDInfoFromContext(context)
  // The list pages are told whose entries to show: the viewer's own id on their own profile,
  // otherwise that of the member looked at.
  const opened = { uid: isMe ? self_uid : dstu, from: event_name }
  const row = { isMe, from: event_name }
  // The order here is the order on the screen. Works scroll sideways and are not cut at `most`;
  // the other kinds are. Courses have no `mayAsk`, so without entries their block stays away for
  // the owner too.
  const kinds: Kind[] = [
    {
      type: ProfileAchievementType.Atlas,
      title: '作品',
      count: works.length,
      mayAsk: Boolean(atlas),
      page: 'WorkListPage',
      add: addWork,
      content: (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={inRow}>
          {works.map(work => (
            <WorkCard key={work.uuid} work={work} width={140} />
          ))}
        </ScrollView>
      ),
    },
    {
      type: ProfileAchievementType.ProjectAchieve,
      title: '项目成就',
      count: projects.length,
      mayAsk: Boolean(known) && known !== noProjects,
      page: 'ProjectListPage',
      add: () => openEditProjectAchieve(opened),
      content: projects.slice(0, most).map(project => <ProjectRow key={project.id} project={project} {...row} />),
    },
    {
      type: ProfileAchievementType.QualificationCertificates,
      title: '资质证书',
      count: certificates.length,
      mayAsk: Boolean(certificateList),
      page: 'CertificateListPage',
      add: () => openEditCertificate(opened),
      content: certificates
        .slice(0, most)
        .map(certificate => <CertificateRow key={certificate.id} certificate={certificate} {...row} />),
    },
    {
      type: ProfileAchievementType.Courses,
      title: '学习成长',
      count: courses.length,
      page: 'CourseListPage',
      content: courses.slice(0, most).map(course => <CourseCard key={course.course_id} item={course} padding={0} />),
    },
  ]
  // A visitor sees a kind with entries and no empty ones. An owner also sees an empty kind once
  // `mayAsk` holds: with 0 certificates and a fetched list the block shows, with 0 and no list yet
  // it does not.
  const shown = kinds.filter(({ count, mayAsk }) => count > 0 || (isMe && mayAsk))
  // This return must stay below the hooks, which have to run in the same order on every render.
  // Badges alone are enough to keep the module.
  if (!data || isWikiUser(data) || (shown.length === 0 && badges.length === 0)) return null

  return (
    <ProfileModule name={event_name}>
      <Blocks>
        <InfluenceBadges badges={badges} />
        {shown.map(({ type, title, count, page, add, content }) => (
          <AchievementBlock
            key={type}
            title={title}
            isEmpty={count === 0}
            onOpen={() => {
              // The ping goes out before the page opens and carries the kind, since the blocks
              // share one event name.
              ping({ ping_type: 'click_all', type })
              openRNPage(context, page, opened)
            }}
            onAdd={() => {
              ping({ ping_type: 'click_add', type })
              add?.()
            }}
          >
            {content}
          </AchievementBlock>
        ))}
      </Blocks>
    </ProfileModule>
  )
}
