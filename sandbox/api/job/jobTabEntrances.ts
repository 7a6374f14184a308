/*
 * Builds the row of entrances on the job tab and the entrance to new opportunities. Numbers for
 * resumes, chats and sent applications are counted from the world on each request, while badges,
 * tags and opportunities depend on fixed member ids. Nothing here changes the world.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { GalleryEntrance } from '@/page/job/home/GalleryEntrance'
import { serverPaths } from '@/page/job/serverPaths'
import { resumeFiles } from '../../world/attachedResumes'
import { jobChats } from '../../world/jobChats'
import { sentResumes } from '../../world/sentResumes'
import type { ApiEnv } from '../ApiEnv'
import { avatarUrl, companyUrl } from '../pictures/urls'
import { ok } from '../reply'

const moreSettings: GalleryEntrance = {
  title: '求职设置',
  url: `${AppConfig.node}jobs/c/settings?from=job_tab`,
  dot: 1,
}

/** The ways to a member's own, with a number, a dot or a tag where something is new. */
function entrancesOf({ var: { world, member } }: Context<ApiEnv>): GalleryEntrance[] {
  // The newcomer gets no badge on chats and no tag on applications.
  const isNewcomer = member.id === 1002
  // The keys look like "1001 job-62019". The space after the id belongs to the prefix; without it,
  // member 1001 would also count the keys of a member 10012.
  const sent = [...sentResumes(world)].filter(key => key.startsWith(`${member.id} `)).length
  // For the attached resume, cnt and dot are opposites: with a file they are 1 and 0, without one
  // 0 and 1. The two resume entries lead to a url, the other two to a screen of the app by schema.
  return [
    {
      code: 'attachResume',
      title: '附件简历',
      active_title: '待上传',
      cnt: Number(resumeFiles(world).has(member.id)),
      dot: Number(!resumeFiles(world).has(member.id)),
      url: `${AppConfig.node}profile/my_resume_edit`,
    },
    { code: 'onlineResume', title: '在线简历', cnt: 1, url: `${AppConfig.node}profile/my_resume` },
    {
      code: 'recentCommunicated',
      title: '沟通过',
      active_title: '有新进展',
      cnt: jobChats(world).get(member.id)?.length ?? 0,
      badge: isNewcomer ? 0 : 3,
      schema: screenRoute('JobRecentCommunicated'),
      source: 'job_tab',
    },
    {
      code: 'deliveryRecord',
      title: '投递记录',
      cnt: sent,
      tag: isNewcomer ? '' : '新反馈',
      schema: screenRoute('ApplyJobManagement', { tab: 0 }),
    },
  ]
}

export const galleryEntrances = new Hono<ApiEnv>().basePath('/open/job/v3/job_tab')

galleryEntrances.get('/gallery_entrance_data', c =>
  ok(c, {
    galleryEntranceDataPlus: {
      basicInfo: { moreSettings, galleryEntranceSize: 44 },
      galleryEntranceConfig: entrancesOf(c),
    },
  }),
)

// The click is acknowledged, but the dot stays until a resume file exists.
galleryEntrances.get('/click_attach_file', c => ok(c))

/**
 * Three pictures are of companies and one is of a person, although logo_type below says company.
 */
const logos = [companyUrl(301), companyUrl(302), avatarUrl(1005), companyUrl(305)]

/** Opportunities wait for most members; the paying one has seen them all. */
const opportunities = (member: number) =>
  member === 1004
    ? { dot: 0, badge: 0, total_unread: 0, unhandled_logo_list: logos }
    : { dot: Number(member === 1001), badge: member === 1001 ? 0 : 4, total_unread: 4, unhandled_logo_list: logos }

export const opportunityEntrance = new Hono<ApiEnv>().basePath(`/open/${serverPaths.opportunityEntrance}`)
// The member's values are spread last. Member 1001 gets a dot and no badge, 1004 neither, and
// others a badge of 4. The total of 12 is the same for all.
opportunityEntrance.get('/', c =>
  ok(c, {
    mc_entrance_config: {
      title: '机会来了',
      describe: '小栖替你找到 4 个新机会，看看合不合适',
      rightText: '去看看',
      logo_type: 'company',
      total: 12,
      ...opportunities(c.var.member.id),
    },
  }),
)
