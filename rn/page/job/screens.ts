/*
 * Maps screen names to functions that import the module behind each. An import starts only when
 * its function is called, so listing a screen here loads none of its code. Key and module name may
 * differ: JobDetailSlideList, for one, loads JobListRootPage.
 */
import type { Screens } from '@/core/page/registerScreens'

/**
 * Links carry these keys, as in component=JobDetailMain, so renaming one breaks the links that use
 * it.
 */
export const screens: Screens = {
  ApplyJobManagement: () => import('@/page/job/record/ApplyJobManagement'),
  CanTalkCollection: () => import('@/page/job/resume/CanTalkCollection'),
  DeliveryGuidePopup: () => import('@/page/job/record/DeliveryGuidePopup'),
  DeliveryProcessDetail: () => import('@/page/job/record/DeliveryProcessDetail'),
  JobDetailMain: () => import('@/page/job/slide/JobDetailMain'),
  JobDetailSlideList: () => import('@/page/job/slide/JobListRootPage'),
  JobFeedbackInput: () => import('@/page/job/feedback/JobFeedbackInput'),
  JobHuntingStatus: () => import('@/page/job/hunting/JobHuntingStatus'),
  JobIntentionGuidePage: () => import('@/page/job/preference/JobIntentionGuidePage'),
  JobRecentCommunicated: () => import('@/page/job/contact/RecentCommunicationPage'),
  JobRecordPage: () => import('@/page/job/record/JobRecordPage'),
  PositionTypeChooser: () => import('@/page/job/choose/PositionTypeChooser'),
  // Loads the same module as CanTalkCollection, so a change to that page shows under both names.
  ProfileCollectionPage: () => import('@/page/job/resume/CanTalkCollection'),
  PublishJobIndustry: () => import('@/page/job/industry/PublishJobIndustry'),
  SafeJobHuntPage: () => import('@/page/job/privacy/SafeJobHuntPage'),
  SeekerJobIndex: () => import('@/page/job/home/SeekerJobIndex'),
  SetHunting: () => import('@/page/job/preference/SetHunting'),
  ShareView: () => import('@/page/job/share/ShareView'),
  TagChoosePage: () => import('@/page/job/choose/TagChoosePage'),
  VirtualPhonePrivacyPage: () => import('@/page/job/privacy/VirtualPhonePrivacyPage'),
}
