import type { ComponentType } from 'react'
import { Achievement } from '@/page/profile/achievement/Achievement'
import { WikiIntroduction } from '@/page/profile/achievement/WikiIntroduction'
import { ProfileExperienceSection } from '@/page/profile/experience/ProfileExperienceSection'
import { GiftWallSection } from '@/page/profile/gift/GiftWallSection'
import { ProfileImpressions } from '@/page/profile/impression/ProfileImpressions'
import { whenNear } from '@/page/profile/page/whenNear'
import { ProfileProgress } from '@/page/profile/progress/ProfileProgress'
import { ExposureEntry } from '@/page/profile/promotion/ExposureEntry'
import { LeadInsight } from '@/page/profile/relation/LeadInsight'
import { ProfileReviews } from '@/page/profile/review/ProfileReviews'
import { ProfileShowcaseStrip } from '@/page/profile/showcase/ProfileShowcaseStrip'
import { ProfessionLabel } from '@/page/profile/tag/ProfessionLabel'

/**
 * What a profile shows below its header. Each module asks for its data itself, and draws nothing without. From above:
 * what the owner has yet to add, leads, showcases, exposure, labels, experience, achievements or the encyclopedia's
 * introduction, impressions, reviews, gifts, posts, jobs, people to know, banner. Those from the posts on are loaded when
 * they come near: `whenNear(() => import('…'))`.
 */
export const modules: readonly ComponentType[] = [
  ProfileProgress,
  LeadInsight,
  ProfileShowcaseStrip,
  ExposureEntry,
  ProfessionLabel,
  ProfileExperienceSection,
  Achievement,
  WikiIntroduction,
  ProfileImpressions,
  ProfileReviews,
  GiftWallSection,
  whenNear(() => import('@/page/profile/posts/ProfilePosts')),
  whenNear(() => import('@/page/profile/promotion/PromotedJobs')),
  whenNear(() => import('@/page/profile/interested/InterestedContacts')),
  whenNear(() => import('@/page/profile/promotion/Banner')),
]
